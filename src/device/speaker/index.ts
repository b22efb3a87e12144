import {createAudioPlayer, setAudioModeAsync} from 'expo-audio';
import {File, Paths} from 'expo-file-system';
import {Platform} from 'react-native';

import {createWavFile} from '@/utils/voiceSound';

import {randomUuid} from '../crypto/uuid';
import {removeFile} from '../files';
import type {LoadClip} from './types';

export const loadClip: LoadClip = ({buffer, byteOffset, byteLength}, rate, onEnd, isCue) => {
  endListening();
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
  const player = createAudioPlayer(file.uri, {updateInterval: 100, keepAudioSessionActive: isCue});
  const events = player.addListener('playbackStatusUpdate', ({didJustFinish, error}) => {
    if (didJustFinish || error) {
      onEnd();
    }
  });
  loaded += 1;
  let isReleased = false;
  const start = () => isReleased || player.play();
  return {
    play: () => void ready.then(start, start),
    release() {
      isReleased = true;
      loaded -= 1;
      events.remove();
      player.release();
      removeFile(file.uri);
    },
  };
};

/** Of a reply, the next part is loaded while one is heard. */
let loaded = 0;

/** An iPhone that has listened plays near-silent until it gets a mode without options, if only for a moment. */
function endListening() {
  if (Platform.OS === 'ios' && loaded === 0) {
    setAudioModeAsync({}).catch(() => {});
  }
}
