import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import {PRIMARY} from '@/constants/palette';
import {hp} from '@/utils/sizing';

/** One segment of a meter; `progress` is in percent. */
export function ProgressLine({progress = 0, animate}: {progress?: number; animate?: boolean}) {
  const fill = useSharedValue(0);
  useEffect(() => {
    fill.set(animate ? withTiming(progress, {duration: 600, easing: Easing.linear}) : progress);
  }, [fill, progress, animate]);
  const filled = useAnimatedStyle(() => ({width: `${fill.get()}%`}));
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.fill, filled]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    flex: 1,
    height: hp(4),
    borderRadius: 8,
    backgroundColor: '#AFBACF40',
    overflow: 'hidden',
  },
  fill: {height: '100%', borderRadius: 8, backgroundColor: PRIMARY},
});
