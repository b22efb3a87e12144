import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withSpring} from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {BG_DEFAULT, colors, PRIMARY, WHITE} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import type {PastOrder} from '@/records/home';
import {hp, wp} from '@/utils/sizing';

export const CARD_WIDTH = wp(216);
const MARK = {side: wp(30), icon: wp(16), ground: WHITE};

type Props = {
  order: PastOrder;
  onReorder: (order: PastOrder) => void;
  /** Of the refresh mark: its side, its icon's, and its ground. */
  mark?: {side: number; icon: number; ground: string};
  style?: StyleProp<ViewStyle>;
};

/** A past order; a tap orders the same again. */
export function OrderAgainCard({order, onReorder, mark = MARK, style}: Props) {
  const {side, icon, ground} = mark;
  const angle = useSharedValue(0);
  const turning = useAnimatedStyle(() => ({transform: [{rotate: `${angle.get()}deg`}]}));

  function press() {
    angle.set(withSpring(360, undefined, isDone => isDone && angle.set(0)));
    haptic('impactLight');
    onReorder(order);
  }

  return (
    <Pressable accessibilityRole="button" onPress={press} style={[styles.card, style]}>
      <Picture source={order.image} style={styles.picture} />
      <View style={styles.texts}>
        <CustomText type="P3_BOLD" line={1} style={styles.words}>
          {order.title}
        </CustomText>
        <CustomText type="P4" color={colors.secondary.text} line={1} style={styles.words}>
          {order.sub_title}
        </CustomText>
      </View>
      {order.reorder_btn_enabled && (
        <Animated.View
          style={[styles.badge, {width: side, height: side, backgroundColor: ground}, turning]}>
          <Icon name="restart" size={icon} color={PRIMARY} />
        </Animated.View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(8),
    width: CARD_WIDTH,
    height: hp(70),
    paddingHorizontal: wp(10),
    borderRadius: wp(24),
    backgroundColor: BG_DEFAULT,
  },
  picture: {width: wp(48), height: wp(48), borderRadius: wp(16), backgroundColor: WHITE},
  texts: {flex: 1, gap: 2},
  words: {textTransform: 'capitalize'},
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: wp(20),
  },
});
