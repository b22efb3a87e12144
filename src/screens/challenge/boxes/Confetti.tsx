import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import {colors, ORANGE, PRIMARY} from '@/constants/palette';
import {LIME} from '@/screens/challenge/shared/challengeFacts';
import {SCREEN_HEIGHT, SCREEN_WIDTH} from '@/utils/sizing';

const COLORS = [LIME, PRIMARY, ORANGE, colors.warning, colors.primary_light];
const PIECES = 48;

/** Spreads the pieces evenly between 0 and 1, in another order for each irrational step. */
const scatter = (index: number, step: number) => (index * step) % 1;

function Piece({index, time}: {index: number; time: SharedValue<number>}) {
  const drift = (scatter(index, Math.SQRT2) - 0.5) * SCREEN_WIDTH * 1.2;
  const lift = (0.4 + scatter(index, Math.E)) * SCREEN_HEIGHT;
  const spin = (scatter(index, Math.PI) - 0.5) * 2000;
  const flight = useAnimatedStyle(() => {
    const t = time.get();
    return {
      opacity: Math.min(1, 5 * (1 - t)),
      transform: [
        {translateX: drift * Math.sqrt(t)},
        {translateY: 1.6 * SCREEN_HEIGHT * t * t - lift * t},
        {rotate: `${spin * t}deg`},
      ],
    };
  });
  return (
    <Animated.View
      style={[styles.piece, {backgroundColor: COLORS[index % COLORS.length]}, flight]}
    />
  );
}

/** One burst from the middle of its parent. */
export function Confetti() {
  const time = useSharedValue(0);
  useEffect(() => time.set(withTiming(1, {duration: 2400, easing: Easing.linear})), [time]);
  return (
    <View aria-hidden style={styles.sky}>
      {Array.from({length: PIECES}, (_, index) => (
        <Piece key={index} index={index} time={time} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  sky: {position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none'},
  piece: {position: 'absolute', top: '40%', start: '50%', width: 8, height: 14, borderRadius: 2},
});
