import {StyleSheet, View} from 'react-native';
import Animated, {
  Easing,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import {WHITE} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {hp} from '@/utils/sizing';

import {useAnimationContext} from './AnimationProvider';

type Props = {index: number; count: number; interval: number; width?: number};

const TOWARDS_START = isRTL() ? 1 : -1;

/** One dot of the hero: full once its banner has passed, filling while it shows. */
export function Pagination({index, count, interval, width = 20}: Props) {
  const {progress} = useAnimationContext();
  const fill = useSharedValue(0);
  useAnimatedReaction(
    () => {
      const current = progress.get() > count - 1 ? -1 : Math.floor(progress.get());
      return index === current ? 'showing' : index < current ? 'passed' : 'waiting';
    },
    (now, before) => {
      if (now !== before) {
        fill.set(now === 'passed' ? 1 : 0);
        if (now === 'showing') {
          fill.set(withTiming(1, {duration: interval, easing: Easing.linear}));
        }
      }
    },
  );
  const filled = useAnimatedStyle(() => ({
    transform: [{translateX: TOWARDS_START * width * (1 - fill.get())}],
  }));
  return (
    <View style={[styles.track, {width}]}>
      <Animated.View style={[styles.fill, filled]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    height: hp(3),
    borderRadius: 10,
    backgroundColor: 'rgba(255, 255, 255, .40)',
    overflow: 'hidden',
  },
  fill: {flex: 1, borderRadius: 10, backgroundColor: WHITE},
});
