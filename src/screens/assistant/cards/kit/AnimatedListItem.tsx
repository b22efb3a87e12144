import {memo, type ReactNode, useEffect} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

/** After these, the rest of a long row would seem not to come at all. */
const LAST_STAGGERED = 3;
const BETWEEN_MS = 500;
const SMOOTH = Easing.inOut(Easing.sin);

type Props = {
  /** Its place among its neighbours. */
  index: number;
  /** Where it moves in from: "horizontal", or else from below. */
  direction?: 'horizontal' | 'vertical';
  staggerDelay?: number;
  style?: StyleProp<ViewStyle>;
  /** It has been shown before. */
  skipAnimation?: boolean;
  children: ReactNode;
};

/** One result card: the cards of an answer appear one after another. */
export const AnimatedListItem = memo(function AnimatedListItem({
  index,
  direction = 'horizontal',
  staggerDelay = 50,
  style,
  skipAnimation = false,
  children,
}: Props) {
  const opacity = useSharedValue(skipAnimation ? 1 : 0);
  const offset = useSharedValue(skipAnimation ? 0 : 20);
  const scale = useSharedValue(skipAnimation ? 1 : 0.9);

  useEffect(() => {
    if (skipAnimation) {
      return;
    }
    const delay = Math.min(index, LAST_STAGGERED) * (staggerDelay + BETWEEN_MS);
    opacity.set(withDelay(delay, withTiming(1, {duration: 450, easing: SMOOTH})));
    offset.set(withDelay(delay, withTiming(0, {duration: 550, easing: SMOOTH})));
    scale.set(
      withDelay(
        delay,
        withSequence(
          withTiming(1.05, {duration: 300, easing: Easing.out(Easing.sin)}),
          withTiming(1, {duration: 280, easing: SMOOTH}),
        ),
      ),
    );
  }, [index, staggerDelay, skipAnimation, opacity, offset, scale]);

  const entering = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [
      {scale: scale.get()},
      direction === 'horizontal' ? {translateX: offset.get()} : {translateY: offset.get()},
    ],
  }));
  return <Animated.View style={[style, entering]}>{children}</Animated.View>;
});
