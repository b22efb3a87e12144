import {useEffect} from 'react';
import Animated, {
  Easing,
  ReduceMotion,
  type SharedValue,
  useAnimatedProps,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import Svg, {Path} from 'react-native-svg';

import type {Circle} from '../base/arc';
import {SEGMENT_SHARES, spinnerPath} from './spinnerPath';

const AnimatedPath = Animated.createAnimatedComponent(Path);

const TURN_MS = 1400;

type SegmentProps = {
  progress: SharedValue<number>;
  share: number;
  circle: Circle;
  color: string;
  strokeWidth: number;
  strokeOpacity: number;
};

function Segment({progress, share, circle, ...stroke}: SegmentProps) {
  const animatedProps = useAnimatedProps(() => ({d: spinnerPath(progress.get(), share, circle)}));
  const {color, ...paint} = stroke;
  return (
    <AnimatedPath animatedProps={animatedProps} stroke={color} strokeLinecap="round" {...paint} />
  );
}

/** A turning arc whose tail thins out. */
export function Spinner({size, color}: {size: number; color: string}) {
  const progress = useSharedValue(0);

  useEffect(() => {
    // Someone who asked for less motion still has to see that the app is busy.
    const reduceMotion = ReduceMotion.Never;
    const turn = withTiming(1, {duration: TURN_MS, easing: Easing.linear, reduceMotion});
    progress.set(withRepeat(turn, -1, false, undefined, reduceMotion));
  }, [progress]);

  const rotation = useAnimatedStyle(() => ({
    transform: [{rotate: `${progress.get() * 360}deg`}],
  }));

  const strokeWidth = size / 8;
  const circle = {cx: size / 2, cy: size / 2, r: (size - strokeWidth) / 2};
  return (
    <Animated.View style={[{width: size, height: size}, rotation]}>
      <Svg width={size} height={size} fill="none">
        {SEGMENT_SHARES.map((share, index) => (
          <Segment
            key={share}
            progress={progress}
            share={share}
            circle={circle}
            color={color}
            strokeWidth={strokeWidth}
            // Laid over one another, these add up to an even fall from full colour to none.
            strokeOpacity={1 / (index + 1)}
          />
        ))}
      </Svg>
    </Animated.View>
  );
}
