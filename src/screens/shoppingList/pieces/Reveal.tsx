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

const STAGGER = 140;
const ENTRANCE = {duration: 600, easing: Easing.bezier(0.35, 0.45, 0, 1)};
const RISE = 10;

type Props = {
  /** Its turn among the pieces that appear one after the other. */
  index?: number;
  fadeOnly?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Fades its content in and lets it rise into place. */
export function Reveal({index = 0, fadeOnly = false, style, children}: Props) {
  const shown = useSharedValue(0);
  useEffect(() => {
    shown.set(withDelay(index * STAGGER, withTiming(1, ENTRANCE)));
  }, [index, shown]);
  const entrance = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{translateY: fadeOnly ? 0 : interpolate(shown.get(), [0, 1], [RISE, 0], 'clamp')}],
  }));
  return <Animated.View style={[style, entrance]}>{children}</Animated.View>;
}
