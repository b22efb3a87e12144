import {act, renderHook} from '@testing-library/react-native';
import {Platform} from 'react-native';

import type * as Sound from '@test/iphoneSound';
import {iphone} from '@test/iphoneSound';

import {useAudio} from '../useAudio';

jest.unmock('@/device/speaker').unmock('@/device/microphone');
jest.mock('expo-file-system', () => ({File: class {}, Paths: {}}));
jest.mock('expo-audio', () => ({
  requestRecordingPermissionsAsync: async () => ({granted: true}),
  setAudioModeAsync: async () => {},
  createAudioPlayer(_: string, {keepAudioSessionActive = false}) {
    let tell = (_status: object) => {};
    return {
      addListener(_event: string, listener: typeof tell) {
        tell = listener;
        return {remove() {}};
      },
      play() {
        setTimeout(() => tell({didJustFinish: true}), 200);
        if (!keepAudioSessionActive) {
          // The one session of an iPhone ends a moment after its sound.
          const {iphone: phone} = jest.requireActual<typeof Sound>('@test/iphoneSound');
          setTimeout(() => (phone.isHearing = false), 300);
        }
      },
      release() {},
    };
  },
  AudioModule: {AudioStream: jest.requireActual<typeof Sound>('@test/iphoneSound').AudioStream},
}));

it('hears on an iPhone what the customer says after the beep', async () => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'ios');
  const {result} = renderHook(() => useAudio());
  act(() => result.current.beepAndStartRecording());
  await act(() => jest.advanceTimersByTimeAsync(600));
  expect(iphone.isHearing).toBe(true);
});
