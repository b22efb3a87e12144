import {useEffect, useEffectEvent, useRef} from 'react';
import {
  cancelAnimation,
  Easing,
  type SharedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

/**
 * How much of a page's time has passed, from 0 to 1. It stands still while the clock does not run, and
 * goes on from there.
 */
export function useStoryClock(
  /** Another number with each turn of the page. */
  visit: number,
  pageMs: number,
  isRunning: boolean,
  onEnd: () => void,
): SharedValue<number> {
  const progress = useSharedValue(0);
  // The animated value reaches this thread late.
  const passed = useRef(0);
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    passed.current = 0;
    progress.set(0);
  }, [visit, progress]);

  useEffect(() => {
    if (!isRunning) {
      return undefined;
    }
    const startedAt = Date.now();
    const duration = pageMs - passed.current;
    const timer = setTimeout(() => end(), duration);
    progress.set(withTiming(1, {duration, easing: Easing.linear}));
    return () => {
      clearTimeout(timer);
      cancelAnimation(progress);
      passed.current += Date.now() - startedAt;
    };
  }, [visit, pageMs, isRunning, progress]);

  return progress;
}
