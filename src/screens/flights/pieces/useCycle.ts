import {useEffect} from 'react';
import {
  cancelAnimation,
  Easing,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

/** Runs from 0 to 1 again and again. Paused, it stays where it is, and goes on from there. */
export function useCycle(duration: number, paused = false) {
  const progress = useSharedValue(0);
  const isStill = useReducedMotion() || paused;
  useEffect(() => {
    if (!isStill) {
      const round = (part: number) =>
        withTiming(1, {duration: duration * part, easing: Easing.linear});
      const start = withTiming(0, {duration: 0});
      progress.set(
        withSequence(round(1 - progress.get()), withRepeat(withSequence(start, round(1)), -1)),
      );
    }
    return () => cancelAnimation(progress);
  }, [progress, duration, isStill]);
  return progress;
}
