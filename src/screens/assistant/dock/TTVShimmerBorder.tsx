import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {
  Easing,
  useAnimatedProps,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import Svg, {LinearGradient, Path, Stop} from 'react-native-svg';

import {getPathLength, getRoundedRectPath} from './outline';

const AnimatedPath = Animated.createAnimatedComponent(Path);

const GLOW = 5;
const INSET = GLOW / 2;
const LIT = 0.55;
const NARROWEST = 50;
/** One lap, in legs of different pace: up to which part of the outline, and for how long. */
const LEGS: [share: number, duration: number][] = [
  [0.25, 1150],
  [0.55, 1350],
  [0.78, 1220],
  [1, 1280],
];

const VIOLET = '#783CF1';
const PINK = '#E879F9';
type Stops = [color: string, opacity: number][];
const GLOW_STOPS: Stops = [0, 0.15, 0.05, 0.15, 0].map(opacity => [VIOLET, opacity]);
const LINE_STOPS: Stops = [
  [PINK, 0],
  [VIOLET, 0.5],
  [PINK, 0.15],
  [VIOLET, 0.5],
  [PINK, 0],
];

const Across = ({id, stops}: {id: string; stops: Stops}) => (
  <LinearGradient id={id} x1="0" y1="0" x2="1" y2="0">
    {stops.map(([color, opacity], index) => (
      <Stop key={index} offset={index / 4} stopColor={color} stopOpacity={opacity} />
    ))}
  </LinearGradient>
);

type Props = {width: number; height: number};

/** A light that travels along the outline of the composer. */
export function TTVShimmerBorder({width, height}: Props) {
  return width >= NARROWEST && height > 0 ? <Light width={width} height={height} /> : null;
}

function Light({width, height}: Props) {
  const inner = {width: width - GLOW, height: height - GLOW};
  const r = Math.min(35, inner.width / 2, inner.height / 2);
  const length = getPathLength(inner.width, inner.height, r);

  const offset = useSharedValue(0);
  useEffect(() => {
    const legs = LEGS.map(([share, duration]) =>
      withTiming(share * length, {duration, easing: Easing.linear}),
    );
    offset.set(0);
    offset.set(withRepeat(withSequence(...legs), -1));
  }, [offset, length]);
  const motion = useAnimatedProps(() => ({strokeDashoffset: offset.get()}));

  const stroke = {
    d: getRoundedRectPath(INSET, INSET, inner.width, inner.height, r),
    fill: 'none',
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
    strokeDasharray: [LIT * length, (1 - LIT) * length],
    animatedProps: motion,
  } as const;
  return (
    <Svg width={width} height={height} style={[styles.drawing]}>
      <Across id="composerGlow" stops={GLOW_STOPS} />
      <Across id="composerLine" stops={LINE_STOPS} />
      <AnimatedPath {...stroke} stroke="url(#composerGlow)" strokeWidth={GLOW} />
      <AnimatedPath {...stroke} stroke="url(#composerLine)" strokeWidth={1} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  drawing: {position: 'absolute', top: 0, start: 0, overflow: 'visible', pointerEvents: 'none'},
});
