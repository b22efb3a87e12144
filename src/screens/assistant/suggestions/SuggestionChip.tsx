import {memo, useEffect} from 'react';
import {Pressable, StyleSheet} from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {Gradient} from '@/components/Gradient';
import {Picture} from '@/components/Picture';
import {colors, PRIMARY, WHITE} from '@/constants/palette';
import {chosen} from '@/device/chosen';
import {haptic} from '@/device/haptics';
import type {Suggestion} from '@/screens/assistant/dock/useComposer';
import {PRESS_IN, PRESS_OUT} from '@/screens/assistant/look/springs';
import {normalize, wp} from '@/utils/sizing';

type Props = {
  card: Suggestion;
  /** In the whole list: the chips come in one after the other. */
  originalIndex: number;
  isSelected: boolean;
  onPress: (card: Suggestion) => void;
};

const STAGGER_MS = 55;
const ENTRANCE_MS = 320;
const RISE = 14;
const SMALLER = 0.96;

/** A question that the customer can ask with one tap. */
export const SuggestionChip = memo(function SuggestionChip({
  card,
  originalIndex,
  isSelected,
  onPress,
}: Props) {
  const shown = useSharedValue(0);
  const scale = useSharedValue(1);
  useEffect(() => {
    const entrance = {duration: ENTRANCE_MS, easing: Easing.out(Easing.cubic)};
    shown.set(withDelay(originalIndex * STAGGER_MS, withTiming(1, entrance)));
    // Each chip comes in once, wherever it moves later.
    // oxlint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  const motion = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{translateY: (1 - shown.get()) * RISE}, {scale: scale.get()}],
  }));
  const {title, image} = card;
  const hasImage = Boolean(image?.trim());
  return (
    <Animated.View style={motion}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title}
        {...chosen(isSelected)}
        onPressIn={() => scale.set(withSpring(SMALLER, PRESS_IN))}
        onPressOut={() => scale.set(withSpring(1, PRESS_OUT))}
        onPress={() => {
          haptic('impactLight');
          onPress(card);
        }}
        style={[styles.chip, !hasImage && styles.plain, isSelected && styles.chosen]}>
        {!isSelected && <Gradient colors={SHEEN} style={styles.sheen} />}
        <CustomText
          type="P2_MEDIUM"
          line={1}
          color={isSelected ? WHITE : colors.TextSelected}
          style={styles.label}>
          {title}
        </CustomText>
        {hasImage && <Picture source={image} resizeMode="contain" style={styles.picture} />}
      </Pressable>
    </Animated.View>
  );
});

const SHEEN = ['rgba(255, 255, 255, 0.55)', 'rgba(255, 255, 255, 0)'] as const;
const RADIUS = 31;

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    height: wp(42),
    paddingStart: wp(16),
    paddingEnd: wp(8),
    borderWidth: 1,
    borderColor: WHITE,
    borderRadius: RADIUS,
    backgroundColor: 'rgba(255, 255, 255, 0.82)',
    boxShadow: '0 2px 8px rgba(60, 20, 120, 0.06)',
  },
  plain: {paddingEnd: wp(16)},
  chosen: {borderColor: PRIMARY, backgroundColor: PRIMARY},
  sheen: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    height: 18,
    borderTopStartRadius: RADIUS,
    borderTopEndRadius: RADIUS,
    overflow: 'hidden',
    opacity: 0.7,
  },
  label: {maxWidth: wp(240)},
  picture: {width: wp(26), height: wp(26), borderRadius: normalize(8)},
});
