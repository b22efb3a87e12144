import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import {colors} from '@/constants/palette';

import {PAGE_MS} from './useAdverts';

function Filling() {
  const filled = useSharedValue(0);
  useEffect(() => filled.set(withTiming(1, {duration: PAGE_MS, easing: Easing.linear})), [filled]);
  const width = useAnimatedStyle(() => ({width: `${filled.get() * 100}%`}));
  return <Animated.View style={[styles.filled, width]} />;
}

/** How many adverts there are, and how long the current one stays. */
export function AdvertProgress({count, index}: {count: number; index: number}) {
  return (
    <View aria-hidden style={styles.row}>
      {Array.from({length: count}, (_, page) => (
        <View key={page} style={styles.track}>
          {page < index && <View style={[styles.filled, styles.whole]} />}
          {page === index && <Filling />}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 4, flex: 1},
  track: {flex: 1, height: 3, borderRadius: 2, overflow: 'hidden', backgroundColor: '#1C1C1C1F'},
  filled: {height: 3, borderRadius: 2, backgroundColor: colors.primary},
  whole: {width: '100%'},
});
