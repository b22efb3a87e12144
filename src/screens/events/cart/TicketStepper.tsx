import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {EventTicketItem} from '@/records/event';
import {wp} from '@/utils/sizing';

import {isSoldOut} from './ticketRules';
import type {useReserve} from './useReserve';

type Props = {item: EventTicketItem; reserve: ReturnType<typeof useReserve>; disabled?: boolean};

/** How many of a ticket are held. */
export function TicketStepper({item, reserve, disabled = false}: Props) {
  const text = useText();
  const {title, quantity, max_limit} = item;
  if (isSoldOut(item)) {
    return (
      <View style={[styles.pill, styles.soldOut]}>
        <CustomText type="P2_MEDIUM" color={colors.TextUnselected}>
          {text('sold_out', 'Sold Out')}
        </CustomText>
      </View>
    );
  }
  const button = (
    icon: string,
    label: string,
    isOff: boolean,
    isDim: boolean,
    press: () => void,
  ) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${label}: ${title}`}
      disabled={isOff || disabled || reserve.isBusy}
      hitSlop={6}
      onPress={() => {
        haptic('impactLight');
        press();
      }}
      style={[styles.button, (isOff || isDim || disabled) && styles.dim]}>
      <Icon name={icon} size={wp(18)} />
    </Pressable>
  );
  return (
    <View style={styles.pill} aria-busy={reserve.isBusy}>
      {button('subtract', text('cart_one_less', 'One less'), quantity === 0, false, reserve.remove)}
      <CustomText type="P1_MEDIUM" textAlign="center" aria-live="polite" style={styles.count}>
        {quantity}
      </CustomText>
      {button('add', text('cart_one_more', 'One more'), false, quantity >= max_limit, reserve.add)}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: wp(20),
    backgroundColor: colors.background,
  },
  soldOut: {paddingVertical: wp(10), paddingHorizontal: wp(16)},
  button: {alignItems: 'center', justifyContent: 'center', width: wp(40), height: wp(40)},
  dim: {opacity: 0.35},
  count: {minWidth: wp(20)},
});
