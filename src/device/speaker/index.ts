import {createAudioPlayer, setAudioModeAsync} from 'expo-audio';
import {File, Paths} from 'expo-file-system';

import {createWavFile} from '@/utils/voiceSound';

import {randomUuid} from '../crypto/uuid';
import type {LoadClip} from './types';

export const loadClip: LoadClip = (samples, rate, onEnd) => {
  const {buffer, byteOffset, byteLength} = samples;
  const file = new File(Paths.cache, `speech_${randomUuid()}.wav`);
  file.write(createWavFile(new Uint8Array(buffer, byteOffset, byteLength), rate));
  const player = createAudioPlayer(file.uri, {updateInterval: 100});
  const events = player.addListener('playbackStatusUpdate', ({didJustFinish, error}) => {
    if (didJustFinish || error) {
      onEnd();
    }
  });
  let isReleased = false;
  return {
    play() {
      // An iPhone that has recorded goes on recording, and would play into the earpiece.
      setAudioModeAsync({
        allowsRecording: false,
        shouldRouteThroughEarpiece: false,
        playsInSilentMode: true,
        shouldPlayInBackground: false,
        interruptionMode: 'duckOthers',
      })
        .then(() => isReleased || player.play())
        .catch(onEnd);
    },
    release() {
      isReleased = true;
      events.remove();
      player.release();
      file.delete();
    },
  };
};
