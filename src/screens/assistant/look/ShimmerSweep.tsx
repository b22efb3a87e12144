/*
 * Slides a five-stop gradient, as large as its parent, from left to right without end. One shared
 * value runs from 0 to 1 at even speed and starts over with a jump, which stays unseen when
 * `travel` is at least the parent's width.
 */
import {memo, useEffect} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import {Gradient} from '@/components/Gradient';

type Props = {
  colors?: readonly [string, string, string, string, string];
  /** How far it goes to either side, in points. */
  travel?: number;
  /** How much it leans. */
  tiltY?: number;
  /**
   * A `transform` in here is overridden by the sweep.
   */
  style?: StyleProp<ViewStyle>;
};

const white = (opacity: number) => `rgba(255, 255, 255, ${opacity})`;
const WHITE_LIGHT = [white(0), white(0.2), white(0.85), white(0.2), white(0)] as const;
/**
 * One for each colour: the two lists must stay equally long.
 */
const STOPS = [0, 0.36, 0.5, 0.64, 1] as const;
const SWEEP_MS = 1200;

/** A band of light that sweeps over its parent, which clips it. */
export const ShimmerSweep = memo(function ShimmerSweep({
  colors = WHITE_LIGHT,
  travel = 260,
  tiltY = 0.1,
  style,
}: Props) {
  const way = useSharedValue(0);
  useEffect(() => {
    way.set(withRepeat(withTiming(1, {duration: SWEEP_MS, easing: Easing.linear}), -1));
  }, [way]);
  // With `travel` at 260, 0 gives -260, 0.5 gives 0 and 1 gives 260.
  const sweep = useAnimatedStyle(() => ({
    transform: [{translateX: travel * (2 * way.get() - 1)}],
  }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.band, style, sweep]}>
      <Gradient
        colors={colors}
        locations={STOPS}
        start={{x: 0, y: 0.5 - tiltY}}
        end={{x: 1, y: 0.5 + tiltY}}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
});

const styles = StyleSheet.create({band: {pointerEvents: 'none'}});
