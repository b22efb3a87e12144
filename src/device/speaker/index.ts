import {createAudioPlayer, setAudioModeAsync} from 'expo-audio';
import {File, Paths} from 'expo-file-system';

import {createWavFile} from '@/utils/voiceSound';

import {randomUuid} from '../crypto/uuid';
import {removeFile} from '../files';
import type {LoadClip} from './types';

export const loadClip: LoadClip = ({buffer, byteOffset, byteLength}, rate, onEnd) => {
  // An iPhone that has recorded goes on recording, and would play into the earpiece.
  const ready = setAudioModeAsync({
    allowsRecording: false,
    shouldRouteThroughEarpiece: false,
    playsInSilentMode: true,
    shouldPlayInBackground: false,
    interruptionMode: 'duckOthers',
  });
  const file = new File(Paths.cache, `speech_${randomUuid()}.wav`);
  try {
    file.write(createWavFile(new Uint8Array(buffer, byteOffset, byteLength), rate));
  } catch {
    // The phone is full: the player tells that there is nothing to play.
  }
  const player = createAudioPlayer(file.uri, {updateInterval: 100});
  const events = player.addListener('playbackStatusUpdate', ({didJustFinish, error}) => {
    if (didJustFinish || error) {
      onEnd();
    }
  });
  let isReleased = false;
  const start = () => isReleased || player.play();
  return {
    play: () => void ready.then(start, start),
    release() {
      isReleased = true;
      events.remove();
      player.release();
      removeFile(file.uri);
    },
  };
};
