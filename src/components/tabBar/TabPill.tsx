import {BlurFill} from '@brevant/design-system';
import {type ReactNode, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';

import {WHITE} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {hp, wp} from '@/utils/sizing';

const SIDE = wp(16);
const GAP = wp(6);
const ROUND = 999;

type Props = {
  /** How many tabs the children are, and which of them is open. */
  count: number;
  focusedIndex: number;
  compact?: boolean;
  hasShadow?: boolean;
  children: ReactNode;
};

/** The round bar that the tabs float in, with a light that slides to the open one. */
export function TabPill({count, focusedIndex, compact = false, hasShadow = true, children}: Props) {
  const [width, setWidth] = useState(0);
  const slot = (width - 2 * SIDE - GAP * (count - 1)) / count;
  const shift = focusedIndex * (slot + GAP) * (isRTL() ? -1 : 1);

  const offset = useSharedValue(0);
  useEffect(() => {
    offset.set(withTiming(shift, {duration: 220}));
  }, [offset, shift]);
  const sliding = useAnimatedStyle(() => ({transform: [{translateX: offset.get()}]}));

  return (
    <View
      accessibilityRole="tablist"
      style={[styles.pill, hasShadow && styles.shadow]}
      onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}>
      <BlurFill
        type="light"
        tint="rgba(255, 255, 255, 0.6)"
        plainColor="rgba(255, 255, 255, 0.95)"
        radius={ROUND}
      />
      {width > 0 && (
        <Animated.View
          style={[styles.light, {width: Math.max(slot, wp(compact ? 70 : 90))}, sliding]}
        />
      )}
      <View style={styles.items}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {flex: 1, borderRadius: ROUND},
  shadow: {boxShadow: '0 6px 24px rgba(23, 32, 50, 0.16)'},
  light: {
    position: 'absolute',
    start: wp(8),
    top: hp(6),
    bottom: hp(6),
    borderRadius: ROUND,
    backgroundColor: WHITE,
  },
  items: {
    flexDirection: 'row',
    gap: GAP,
    paddingHorizontal: SIDE,
    paddingVertical: hp(6),
  },
});
