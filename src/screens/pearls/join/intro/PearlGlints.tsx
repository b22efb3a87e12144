import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import {TOWARDS_END} from '@/screens/pearls/look/mirrored';
import {PearlsIcons} from '@/screens/pearls/look/PearlsIcons';
import {hp, wp} from '@/utils/sizing';

const {Glint1, Glint2, Glint3, Glint4, Glint5} = PearlsIcons;

/** Each flashes once a round, between `from` and `to`. Later ones lie on top. */
// prettier-ignore
const GLINTS = [
  {id: 'glint-3', Drawing: Glint3, top: 30, start: 168, width: 28, height: 12, turn: 10, from: 0.4, to: 0.75, peak: 0.9, shift: -8},
  {id: 'glint-1', Drawing: Glint1, top: -65, start: 130, width: 30, height: 14, turn: 20, from: 0, to: 0.35, peak: 0.85, shift: 12},
  {id: 'glint-2', Drawing: Glint2, top: -26, start: 225, width: 22, height: 10, turn: -15, from: 0.15, to: 0.5, peak: 0.7, shift: 10},
  {id: 'glint-4', Drawing: Glint4, top: -78, start: 210, width: 16, height: 8, turn: -30, from: 0.05, to: 0.2, peak: 1, shift: 5},
  {id: 'glint-5', Drawing: Glint5, top: 0, start: 115, width: 20, height: 9, turn: 35, from: 0.25, to: 0.65, peak: 0.6, shift: 10},
];

export function PearlGlints() {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withRepeat(withTiming(1, {duration: 2000, easing: Easing.linear}), -1, false));
  }, [progress]);
  return (
    <View style={StyleSheet.absoluteFill}>
      {GLINTS.map(glint => (
        <Glint key={glint.id} glint={glint} progress={progress} />
      ))}
    </View>
  );
}

function Glint({glint, progress}: {glint: (typeof GLINTS)[number]; progress: SharedValue<number>}) {
  const {Drawing, top, start, width, height, turn, from, to, peak, shift} = glint;
  const flash = useAnimatedStyle(() => ({
    opacity: interpolate(progress.get(), [from, (from + to) / 2, to], [0, peak, 0], 'clamp'),
    transform: [{translateX: progress.get() * shift * TOWARDS_END}, {rotate: `${turn}deg`}],
  }));
  return (
    <Animated.View style={[styles.glint, {top: hp(top), start: wp(start)}, flash]}>
      <Drawing width={wp(width)} height={hp(height)} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({glint: {position: 'absolute'}});
