import {useEffect} from 'react';
import {
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

const RISE_MS = 2200;

/** Lets a piece of an illustration hover. Pieces with different delays move apart. */
export function useFloat(distance: number, delayMs = 0) {
  const height = useSharedValue(0);
  const isStill = useReducedMotion();
  useEffect(() => {
    if (!isStill) {
      const rise = withTiming(1, {duration: RISE_MS, easing: Easing.inOut(Easing.sin)});
      height.set(withDelay(delayMs, withRepeat(rise, -1, true)));
    }
  }, [height, delayMs, isStill]);
  return useAnimatedStyle(() => ({transform: [{translateY: -distance * height.get()}]}));
}
