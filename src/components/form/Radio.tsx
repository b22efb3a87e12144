import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';

import {colors} from '@/constants/palette';
import {wp} from '@/utils/sizing';

const GLASS = 'rgba(255, 255, 255, 0.2)';
/** An empty disc is seen on white too. */
const RING = 'rgba(0, 0, 0, 0.2)';

const VARIANTS = {
  // The membership's colour comes with the start-up data: it is read at each drawing.
  pro: {off: colors.background, on: () => colors.app.pro.main},
  primary: {off: colors.background, on: () => colors.primary},
  tertiary: {off: colors.background, on: () => colors.tertiary},
  transparent: {off: colors.white, on: () => GLASS},
  prime: {off: colors.app.prime.container, on: () => GLASS},
};
const SIZES = {medium: {disc: wp(24), dot: wp(8)}};
const SPRING = {damping: 8, mass: 0.5, stiffness: 120};

type Props = {isChecked: boolean; variant?: keyof typeof VARIANTS; size?: keyof typeof SIZES};

/** Only shows the state: its row takes the tap. */
export function Radio({isChecked, variant = 'pro', size = 'medium'}: Props) {
  const {off, on} = VARIANTS[variant];
  const fill = on();
  const {disc, dot} = SIZES[size];

  const target = isChecked ? 1 : 0;
  const progress = useSharedValue(target);
  useEffect(() => progress.set(withSpring(target, SPRING)), [progress, target]);

  const discStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [off, fill]),
    borderColor: interpolateColor(progress.get(), [0, 1], [RING, fill]),
  }));
  const dotStyle = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{scale: progress.get()}],
  }));
  return (
    <Animated.View style={[styles.disc, {width: disc, height: disc}, discStyle]}>
      <Animated.View style={[styles.dot, {width: dot, height: dot}, dotStyle]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  disc: {alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 999},
  dot: {borderRadius: 999, backgroundColor: colors.white},
});
