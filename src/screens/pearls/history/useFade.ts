import {useEffect} from 'react';
import {Easing, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';

/** The style of a view that fades and sinks by `offset` while it is not visible. */
export function useFade(visible: boolean, offset: number) {
  const progress = useSharedValue(visible ? 1 : 0);
  useEffect(() => {
    progress.set(withTiming(visible ? 1 : 0, {duration: 280, easing: Easing.out(Easing.cubic)}));
  }, [visible, progress]);
  return useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{translateY: (1 - progress.get()) * offset}],
  }));
}
