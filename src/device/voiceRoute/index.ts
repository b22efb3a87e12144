import {AudioModule, RecordingPresets} from 'expo-audio';
import {
  DeviceEventEmitter,
  type EmitterSubscription,
  PermissionsAndroid,
  Platform,
} from 'react-native';
import inCall from 'react-native-incall-manager';

import {inTurn} from '../permissions/inTurn';
import {conversation} from './conversation';
import type {VoiceRoute} from './types';

/** How the two systems call microphones that are not the phone's own. */
const EXTERNAL = /bluetooth|headset|wired|usb/i;

/** The package's own hook puts a system's options beside the others; a recorder made by hand needs them so. */
const RECORDING = {...RecordingPresets.LOW_QUALITY, ...RecordingPresets.LOW_QUALITY.ios};

let devices: EmitterSubscription | undefined;
/** Android tells it only when it changes. */
let selected = '';

export const isVoiceAudioAvailable: VoiceRoute['isVoiceAudioAvailable'] = true;

/** Without force the system decides. */
const forceLoudspeaker = (isForced: boolean) =>
  // Against its types, null clears the force; false would force the earpiece.
  inCall.setForceSpeakerphoneOn(isForced || (null as unknown as boolean));

const ANDROID_12 = 31;
let consent: Promise<unknown> | undefined;

export const askForHeadset: VoiceRoute['askForHeadset'] = async () => {
  if (Platform.OS === 'android' && Platform.Version >= ANDROID_12) {
    const {BLUETOOTH_CONNECT} = PermissionsAndroid.PERMISSIONS;
    consent ??= inTurn(() => PermissionsAndroid.request(BLUETOOTH_CONNECT));
    await consent.catch(() => {});
  }
};

export const configureForSpeakerphone: VoiceRoute['configureForSpeakerphone'] = async () => {
  conversation.isUnderWay = true;
  devices ??= DeviceEventEmitter.addListener(
    'onAudioDeviceChanged',
    ({selectedAudioDevice}: {selectedAudioDevice?: string}) => {
      selected = selectedAudioDevice ?? '';
    },
  );
  // Before this, the loudspeaker cannot be forced.
  inCall.start({media: 'audio'});
  await routeAndroidOutput();
  return {applied: true};
};

async function microphoneInUse(): Promise<string> {
  if (Platform.OS === 'android') {
    return selected;
  }
  const recorder = new AudioModule.AudioRecorder(RECORDING);
  try {
    return (await recorder.getCurrentInput()).type;
  } finally {
    recorder.release();
  }
}

export const routeAndroidOutput: VoiceRoute['routeAndroidOutput'] = async () => {
  const hasHeadset = await Promise.all([
    // Also headphones without a microphone.
    inCall.getIsWiredHeadsetPluggedIn(),
    microphoneInUse(),
  ]).then(
    ([{isWiredHeadsetPluggedIn}, type]) => isWiredHeadsetPluggedIn || EXTERNAL.test(type),
    () => true,
  );
  forceLoudspeaker(!hasHeadset);
};

export const currentAudioRoute: VoiceRoute['currentAudioRoute'] = async () => {
  const type = await microphoneInUse();
  return type ? {hasExternalMic: EXTERNAL.test(type), inputs: [{type}]} : null;
};

export const restoreAudioSession: VoiceRoute['restoreAudioSession'] = async () => {
  conversation.isUnderWay = false;
  devices?.remove();
  devices = undefined;
  selected = '';
  forceLoudspeaker(false);
  inCall.stop();
  return {applied: true};
};
