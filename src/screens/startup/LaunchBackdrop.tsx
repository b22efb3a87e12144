import {Movaro} from '@brevant/design-system';
import {type ReactNode, useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {colors} from '@/constants/palette';

const MARK_SIZE = 112;
/** A quick start shows a still picture; only a longer wait needs a sign of life. */
const CALM_MS = 700;
const BREATH_MS = 900;

/** Looks like the launch screen that it follows, so that nothing jumps. */
export function LaunchBackdrop({isWaiting, children}: {isWaiting: boolean; children?: ReactNode}) {
  const breath = useSharedValue(0);
  const isStill = useReducedMotion() || !isWaiting;
  useEffect(() => {
    const inAndOut = withTiming(1, {duration: BREATH_MS, easing: Easing.inOut(Easing.quad)});
    breath.set(isStill ? withTiming(0) : withDelay(CALM_MS, withRepeat(inAndOut, -1, true)));
  }, [breath, isStill]);
  const breathing = useAnimatedStyle(() => ({
    opacity: 1 - breath.get() * 0.25,
    transform: [{scale: 1 - breath.get() * 0.06}],
  }));

  return (
    <View style={styles.page}>
      <FocusedStatusBar barStyle="light-content" />
      <Animated.View style={breathing}>
        <Movaro logoOnly size={MARK_SIZE} color={colors.white} />
      </Animated.View>
      <View style={styles.below}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary,
  },
  below: {position: 'absolute', bottom: 0, start: 0, end: 0, alignItems: 'center'},
});
