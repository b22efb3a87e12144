import {useEffect, useRef} from 'react';
import Animated, {
  useAnimatedProps,
  useFrameCallback,
  useSharedValue,
} from 'react-native-reanimated';
import Svg, {Path} from 'react-native-svg';

import {colors} from '@/constants/palette';

const AnimatedPath = Animated.createAnimatedComponent(Path);

const WIDTH = 150;
const HEIGHT = 32;
const STEPS = 80;
const WAVES = 5;
const LOUDEST = 255;
const QUIET = 0.02;
const CALM_MS = 50;
const FLAT = `M 0 ${HEIGHT / 2} L ${WIDTH} ${HEIGHT / 2}`;

/** Five waves, as high as the level says, at this moment of their way. */
function wavePath(level: number, phase: number) {
  'worklet';
  if (level <= QUIET) {
    return FLAT;
  }
  let path = '';
  for (let step = 0; step <= STEPS; step += 1) {
    const x = (step * WIDTH) / STEPS;
    const swing = Math.sin((step * WAVES * 2 * Math.PI) / STEPS - phase) * level * 13.6;
    path += `${step === 0 ? 'M' : ' L'} ${x} ${HEIGHT / 2 + swing}`;
  }
  return path;
}

/** A line that swings as loud as the customer speaks. */
export function WaveformLine({frequencies}: {frequencies: number[]}) {
  const target = useSharedValue(0);
  const level = useSharedValue(0);
  const phase = useSharedValue(0);
  const takenAt = useRef(0);
  useEffect(() => {
    // The recorder tells its levels more often than they need to be drawn.
    if (Date.now() - takenAt.current > CALM_MS) {
      takenAt.current = Date.now();
      const sum = frequencies.reduce((total, frequency) => total + frequency, 0);
      target.set(frequencies.length > 0 ? sum / frequencies.length / LOUDEST : 0);
    }
  }, [frequencies, target]);
  useFrameCallback(({timeSincePreviousFrame}) => {
    level.set(level.get() + (target.get() - level.get()) * 0.35);
    phase.set(phase.get() + (3 * (timeSincePreviousFrame ?? 0)) / 1000);
  });
  const wave = useAnimatedProps(() => ({d: wavePath(level.get(), phase.get())}));
  return (
    <Svg width={WIDTH} height={HEIGHT} viewBox={`0 0 ${WIDTH} ${HEIGHT}`}>
      <AnimatedPath
        animatedProps={wave}
        d={FLAT}
        fill="none"
        stroke={colors.button}
        strokeWidth={2.5}
        strokeLinecap="round"
        strokeLinejoin="round"
        opacity={0.9}
      />
    </Svg>
  );
}
