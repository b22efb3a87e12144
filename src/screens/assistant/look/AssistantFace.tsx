import {StyleSheet, View} from 'react-native';
import Animated, {
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  withTiming,
} from 'react-native-reanimated';
import Svg, {Path} from 'react-native-svg';

import {colors} from '@/constants/palette';

import {EyeShapes, GRID, HeadShapes, SPARK} from './headShapes';

const PLAY_MS = 12_000;

/** One play of the face, from 0 to 1. */
export const playFace = (onEnd?: (finished?: boolean) => void) =>
  withTiming(1, {duration: PLAY_MS, easing: Easing.linear}, onEnd);

// What the eyes do at which part of a play: they close for a moment, and look to the sides and up.
const LID_TIMES = [0, 0.16, 0.17, 0.18, 0.47, 0.48, 0.49, 0.5, 0.51, 0.52, 0.84, 0.85, 0.86, 1];
const LIDS = [1, 1, 0.1, 1, 1, 0.1, 1, 1, 0.1, 1, 1, 0.1, 1, 1];
const GLANCE_TIMES = [0, 0.22, 0.25, 0.36, 0.39, 0.6, 0.63, 0.75, 0.78, 1];
const ACROSS = [0, 0, -0.05, -0.05, 0, 0, 0.05, 0.05, 0, 0];
const DOWN = [0, 0, 0, 0, 0, 0, -0.03, -0.03, 0, 0];
const SPARK_TIMES = [0, 0.08, 0.16, 0.4, 0.48, 0.56, 0.8, 0.88, 0.96, 1];
const SPARK_SIZES = [1, 1.3, 1, 1, 1.3, 1, 1, 1.3, 1, 1];

/** The assistant's face, which blinks and looks about as `play` goes from 0 to 1. */
export function AssistantFace({size, play}: {size: number; play: SharedValue<number>}) {
  const eyes = useAnimatedStyle(() => ({
    transform: [
      {translateX: size * interpolate(play.get(), GLANCE_TIMES, ACROSS)},
      {translateY: size * interpolate(play.get(), GLANCE_TIMES, DOWN)},
      {scaleY: interpolate(play.get(), LID_TIMES, LIDS)},
    ],
  }));
  const spark = useAnimatedStyle(() => ({
    transform: [{scale: interpolate(play.get(), SPARK_TIMES, SPARK_SIZES)}],
  }));
  const layer = {width: size, height: size, viewBox: `0 0 ${GRID} ${GRID}`};
  return (
    <View aria-hidden style={{width: size, height: size}}>
      <HeadShapes size={size} look="awake" />
      <Animated.View style={[StyleSheet.absoluteFill, styles.eyes, eyes]}>
        <Svg {...layer}>
          <EyeShapes />
        </Svg>
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, styles.spark, spark]}>
        <Svg {...layer}>
          <Path d={SPARK} fill={colors.yellow.tag} />
        </Svg>
      </Animated.View>
    </View>
  );
}

/** Each layer turns and shrinks about what is drawn on it. */
const styles = StyleSheet.create({
  eyes: {transformOrigin: '50% 52.5%'},
  spark: {transformOrigin: '50% 9%'},
});
