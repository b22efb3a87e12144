import {useEffect} from 'react';
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

const WIDEST = 4;

/** A ring that grows and fades, again and again. Times are milliseconds. */
export function useCustomAnimatedStyle({duration, delay}: {duration: number; delay: number}) {
  const progress = useSharedValue(0);
  useEffect(() => {
    const wave = withTiming(1, {duration, easing: Easing.out(Easing.quad)});
    progress.set(withDelay(delay, withRepeat(wave, -1)));
  }, [delay, duration, progress]);
  return useAnimatedStyle(() => ({
    opacity: progress.get() === 0 ? 0 : 1 - progress.get(),
    transform: [{scale: 1 + (WIDEST - 1) * progress.get()}],
  }));
}
