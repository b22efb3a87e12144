import {StyleSheet, View} from 'react-native';
import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';
import Svg, {G, Path} from 'react-native-svg';

import {Gradient} from '@/components/Gradient';
import {colors} from '@/constants/palette';
import {useCycle} from '@/screens/flights/pieces/useCycle';
import {SCREEN_HEIGHT, SCREEN_WIDTH, wp} from '@/utils/sizing';

import {PlaneShape} from './flightDrawings';

const ROUND_MS = 12_000;

/** Where each cloud passes, by parts of the screen, how wide it is, and when in the round it comes. */
const CLOUDS = [
  {x: 0.05, y: 0.12, width: 170, starts: 0},
  {x: 0.62, y: 0.24, width: 130, starts: 0.35},
  {x: -0.12, y: 0.46, width: 150, starts: 0.6},
  {x: 0.66, y: 0.56, width: 190, starts: 0.15},
  {x: 0.2, y: 0.68, width: 120, starts: 0.8},
];

type CloudProps = (typeof CLOUDS)[number] & {cycle: SharedValue<number>};

/** It swells as it comes nearer, and is gone before it starts again. */
function Cloud({x, y, width, starts, cycle}: CloudProps) {
  const style = useAnimatedStyle(() => {
    const part = (cycle.get() + starts) % 1;
    return {
      opacity: Math.sin(part * Math.PI) * 0.5,
      transform: [{translateY: part * SCREEN_HEIGHT * 0.16}, {scale: 0.53 + part * 0.96}],
    };
  });
  return (
    <Animated.View style={[styles.cloud, {start: x * SCREEN_WIDTH, top: y * SCREEN_HEIGHT}, style]}>
      <Svg width={wp(width)} height={wp(width) / 2} viewBox="0 -4 120 60">
        <Path d="M26 56a20 20 0 0 1-2-40 28 28 0 0 1 52-4 22 22 0 0 1 20 44z" fill={colors.white} />
      </Svg>
    </Animated.View>
  );
}

/** An aeroplane on its way between clouds, seen from above. It fills its parent. */
export function Sky({paused}: {paused: boolean}) {
  const cycle = useCycle(ROUND_MS, paused);
  const flight = useAnimatedStyle(() => {
    const swing = Math.sin(cycle.get() * 2 * Math.PI);
    return {
      transform: [
        {translateY: -swing * 28},
        {rotate: `${swing * 2}deg`},
        {scale: 1 + swing * 0.06},
      ],
    };
  });
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.sky]}>
      <Gradient colors={['#4A1A96', colors.primary, '#B98AF0']} style={StyleSheet.absoluteFill} />
      {CLOUDS.map(cloud => (
        <Cloud key={cloud.y} {...cloud} cycle={cycle} />
      ))}
      <Animated.View style={[styles.plane, flight]}>
        <Svg width={PLANE} height={PLANE} viewBox="-30 -30 60 60">
          <G>
            <PlaneShape color={colors.white} />
          </G>
        </Svg>
      </Animated.View>
    </View>
  );
}

const PLANE = wp(150);

const styles = StyleSheet.create({
  sky: {overflow: 'hidden'},
  cloud: {position: 'absolute'},
  plane: {
    position: 'absolute',
    top: SCREEN_HEIGHT * 0.3,
    start: (SCREEN_WIDTH - PLANE) / 2,
  },
});
