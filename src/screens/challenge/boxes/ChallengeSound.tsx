import {useEffect} from 'react';
import {AppState} from 'react-native';

import {playSound} from '@/device/sound';

export const DRUM_ROLL = require('../../../assets/sounds/drumRoll.mp3') as number;
export const WIN_SOUND = require('../../../assets/sounds/win.mp3') as number;

/** Sounds for as long as it is drawn, or until the app goes to the background. */
export function ChallengeSound({source, repeat = false}: {source: number; repeat?: boolean}) {
  useEffect(() => {
    let stop = AppState.currentState === 'background' ? undefined : playSound(source, repeat);
    const silence = () => {
      stop?.();
      stop = undefined;
    };
    const watching = AppState.addEventListener(
      'change',
      state => state === 'background' && silence(),
    );
    return () => {
      watching.remove();
      silence();
    };
  }, [source, repeat]);
  return null;
}
