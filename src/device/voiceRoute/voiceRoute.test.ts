import {DeviceEventEmitter, Platform} from 'react-native';

import {configureForSpeakerphone, restoreAudioSession, routeAndroidOutput} from '.';

/** As Android chooses: what is forced, then a headset, then what suits the kind of call. */
const mockPhone = {
  isForced: false,
  isVideo: false,
  hasHeadset: false,
  output: () =>
    mockPhone.hasHeadset && !mockPhone.isForced
      ? 'headset'
      : mockPhone.isForced || mockPhone.isVideo
        ? 'loudspeaker'
        : 'earpiece',
};

jest.unmock('@/device/voiceRoute');
jest.mock('expo-audio', () => ({RecordingPresets: {LOW_QUALITY: {}}}));
jest.mock('react-native-incall-manager', () => ({
  start: ({media}: {media: string}) => void (mockPhone.isVideo = media === 'video'),
  stop() {},
  setForceSpeakerphoneOn: (flag?: boolean) => void (mockPhone.isForced = flag === true),
  getIsWiredHeadsetPluggedIn: async () => ({isWiredHeadsetPluggedIn: false}),
}));

/** A Bluetooth headset is found, or gone. */
function connect(hasHeadset: boolean) {
  mockPhone.hasHeadset = hasHeadset;
  DeviceEventEmitter.emit('onAudioDeviceChanged', {
    availableAudioDeviceList: JSON.stringify([
      'SPEAKER_PHONE',
      ...(hasHeadset ? ['BLUETOOTH'] : []),
    ]),
    selectedAudioDevice: 'SPEAKER_PHONE',
  });
}

it('is heard on Android through a headset that is there or comes, or else aloud', async () => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'android');
  for (const foundAfterMs of [100, 1000]) {
    const begun = configureForSpeakerphone();
    await jest.advanceTimersByTimeAsync(foundAfterMs);
    connect(true);
    await jest.advanceTimersByTimeAsync(1000);
    await begun;
    await routeAndroidOutput();
    expect(mockPhone.output()).toBe('headset');
    connect(false);
    expect(mockPhone.output()).toBe('loudspeaker');
    await restoreAudioSession();
  }
});
