import {createAudioPlayer, setAudioModeAsync} from 'expo-audio';

import {conversation} from '../voiceRoute/conversation';
import type {PlaySound} from './types';

export const playSound: PlaySound = (source, repeat) => {
  const player = createAudioPlayer(source);
  player.loop = repeat;
  let isStopped = false;
  const ready = conversation.isUnderWay
    ? Promise.resolve()
    : setAudioModeAsync({
        allowsRecording: false,
        shouldRouteThroughEarpiece: false,
        playsInSilentMode: false,
        shouldPlayInBackground: false,
        interruptionMode: 'mixWithOthers',
      });
  ready.then(() => isStopped || player.play()).catch(() => {});
  return () => {
    isStopped = true;
    player.pause();
    player.release();
  };
};
