import {type ReactNode, useEffect} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

const STEP_MS = 100;
const TIMING = {duration: 600, easing: Easing.bezier(0.35, 0.45, 0, 1)};

type Props = {
  /** Its place among the things that appear one after another. */
  index?: number;
  fadeOnly?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Fades its content in and lifts it into place. */
export function Reveal({index = 0, fadeOnly = false, style, children}: Props) {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withDelay(index * STEP_MS, withTiming(1, TIMING)));
  }, [index, progress]);

  const appearing = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{translateY: fadeOnly ? 0 : interpolate(progress.get(), [0, 1], [10, 0], 'clamp')}],
  }));
  return <Animated.View style={[appearing, style]}>{children}</Animated.View>;
}
