import {useState} from 'react';
import {Animated, Pressable} from 'react-native';

import {nativeDriver} from './nativeDriver';

const PRESSED_SCALE = {control: 0.95, surface: 0.97};

/** A `Pressable` whose style takes animated values. */
export const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** Shrinks what is held down: compact controls a little more than large surfaces. */
export function usePressScale(kind: keyof typeof PRESSED_SCALE = 'control') {
  const [scale] = useState(() => new Animated.Value(1));

  const springTo = (toValue: number, speed: number, bounciness: number) =>
    Animated.spring(scale, {toValue, speed, bounciness, useNativeDriver: nativeDriver}).start();

  return {
    scale,
    onPressIn: () => springTo(PRESSED_SCALE[kind], 50, 0),
    onPressOut: () => springTo(1, 20, 5),
  };
}
