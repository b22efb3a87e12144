import {useEffect} from 'react';
import type {DimensionValue} from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import {colors} from '@/constants/palette';

type Props = {width: DimensionValue; height: number; radius?: number; color?: string};

/** Breathes where a text or a picture will stand. */
export function Bone({width, height, radius, color = colors.border}: Props) {
  const breath = useSharedValue(1);
  useEffect(() => {
    breath.set(withRepeat(withTiming(0.45, {duration: 700}), -1, true));
  }, [breath]);
  const breathing = useAnimatedStyle(() => ({opacity: breath.get()}));
  return (
    <Animated.View
      aria-hidden
      style={[
        {width, height, borderRadius: radius ?? height / 2, backgroundColor: color},
        breathing,
      ]}
    />
  );
}
