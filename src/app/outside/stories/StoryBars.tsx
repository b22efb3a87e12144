import {StyleSheet, View} from 'react-native';
import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';

import {wp} from '@/utils/sizing';

type Props = {count: number; current: number; progress: SharedValue<number>; color: string};

/** One bar a page; the current one fills up. */
export function StoryBars({count, current, progress, color}: Props) {
  const filling = useAnimatedStyle(() => ({width: `${progress.get() * 100}%`}));
  return (
    <View style={styles.row}>
      {Array.from({length: count}, (_, index) => (
        <View key={index} style={styles.bar}>
          <View style={[StyleSheet.absoluteFill, styles.track, {backgroundColor: color}]} />
          <Animated.View
            style={[
              styles.fill,
              {backgroundColor: color},
              index === current ? filling : index < current && styles.full,
            ]}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: wp(4)},
  bar: {flex: 1, height: 3, borderRadius: 2, overflow: 'hidden'},
  track: {opacity: 0.25},
  fill: {width: 0, height: '100%', borderRadius: 2},
  full: {width: '100%'},
});
