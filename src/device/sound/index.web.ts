import {Asset} from 'expo-asset';

import type {PlaySound} from './types';

export const playSound: PlaySound = (source, repeat) => {
  const audio = new Audio(Asset.fromModule(source).uri);
  audio.loop = repeat;
  audio.play().catch(() => {});
  return () => audio.pause();
};
