import {useEffect, useEffectEvent, useRef} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {shadows} from '@/components/theme/shadows';
import {WHITE} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {wp} from '@/utils/sizing';

import {MovaroAICartRings} from './MovaroAICartRings';
import type {CartProgress} from './useCartProgress';

const IN_MS = 280;
const OUT_MS = 240;
const AFTER_RISE_MS = 1700;
const AFTER_TAP_MS = 3000;
const SLIDE = 18;

type Props = {
  progressItem: CartProgress;
  subtotal: number;
  color: string;
  iconQualified: string;
  iconDefault: string;
};

/** A ring that fills with the cart. Its message slides out beside it when the cart has grown, and on a tap. */
export function ProgressToastRow({
  progressItem,
  subtotal,
  color,
  iconQualified,
  iconDefault,
}: Props) {
  const {visible, isAsked = false, text, progress, qualified, image} = progressItem;
  const shown = useSharedValue(0);
  const seen = useRef(subtotal);

  const show = (holdMs: number) =>
    shown.set(
      withSequence(
        withTiming(1, {duration: IN_MS}),
        withDelay(holdMs, withTiming(0, {duration: OUT_MS})),
      ),
    );
  const follow = useEffectEvent(() => {
    if (isAsked) {
      return;
    }
    if (visible && subtotal > seen.current) {
      show(AFTER_RISE_MS);
    }
    seen.current = subtotal;
  });
  useEffect(() => follow(), [subtotal, visible, isAsked]);
  useEffect(() => () => cancelAnimation(shown), [shown]);

  const way = isRTL() ? -SLIDE : SLIDE;
  const sliding = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{translateX: (1 - shown.get()) * way}],
  }));
  if (!visible) {
    return null;
  }
  return (
    <View style={styles.row}>
      <View style={styles.message} aria-hidden>
        <Animated.View style={[styles.pill, sliding]}>
          <View style={[styles.dot, {backgroundColor: color}]} />
          <CustomText type="P3_BOLD" line={1} color="#190C26" style={styles.text}>
            {text}
          </CustomText>
        </Animated.View>
      </View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={text}
        onPress={() => {
          haptic('impactLight');
          show(AFTER_TAP_MS);
        }}
        style={styles.ring}>
        <MovaroAICartRings size={RING} rings={[{progress, color}]} />
        {image ? (
          <Picture source={image} resizeMode="contain" style={styles.picture} />
        ) : (
          <Icon name={qualified ? iconQualified : iconDefault} size={wp(15)} color={color} />
        )}
      </Pressable>
    </View>
  );
}

const RING = wp(34);
const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: wp(8), pointerEvents: 'box-none'},
  message: {
    flex: 1,
    minHeight: RING,
    alignItems: 'flex-end',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(6),
    maxWidth: '100%',
    paddingVertical: wp(6),
    paddingHorizontal: wp(12),
    borderRadius: wp(16),
    backgroundColor: 'rgba(255, 255, 255, 0.97)',
    ...shadows.card,
  },
  dot: {width: wp(7), height: wp(7), borderRadius: wp(4)},
  text: {flexShrink: 1},
  ring: {
    width: RING,
    height: RING,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RING / 2,
    backgroundColor: WHITE,
    ...shadows.card,
  },
  picture: {width: wp(15), height: wp(15)},
});
