import {Pressable, StyleSheet, View} from 'react-native';

import {Icon} from '@/components/Icon';
import {PRIMARY} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

export const STRIP_COLOUR = '#F5ECFE';

/** `share` runs from 0 to 1; more is drawn as full. */
export function ProgressBar({share, color = PRIMARY}: {share: number; color?: string}) {
  const percent = Math.round(Math.min(1, Math.max(0, share)) * 100);
  return (
    <View
      accessibilityRole="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
      style={strip.track}>
      <View style={[strip.fill, {width: `${percent}%`, backgroundColor: color}]} />
    </View>
  );
}

export function InfoButton({onPress}: {onPress: () => void}) {
  const text = useText();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={text('cart_strip_info', 'How it works')}
      hitSlop={12}
      onPress={onPress}>
      <Icon name="information" size={wp(20)} color={PRIMARY} />
    </Pressable>
  );
}

export const strip = StyleSheet.create({
  column: {gap: hp(8)},
  inFooter: {gap: hp(8), marginHorizontal: wp(16)},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
  filling: {flex: 1},
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    height: hp(36),
    paddingHorizontal: wp(16),
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
    backgroundColor: STRIP_COLOUR,
  },
  track: {
    flexDirection: 'row',
    height: 6,
    borderRadius: 3,
    backgroundColor: 'rgba(124, 28, 218, 0.14)',
  },
  fill: {borderRadius: 3},
});
