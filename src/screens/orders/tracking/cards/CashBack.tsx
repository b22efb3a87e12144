import {useNavigation} from '@react-navigation/native';
import {Pressable, StyleSheet} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {SectionCard} from '@/components/SectionCard';
import {Tag} from '@/components/Tag';
import {colors} from '@/constants/palette';
import {formatCurrency} from '@/i18n/money';
import type {OrderCashback} from '@/records/orderTrack';
import {CashbackIcon} from '@/shop/pearls/CashbackIcon';

type Props = {order_cashback?: OrderCashback | null; currency?: string; vendor_id?: number};

/** A member's cashback; it opens the terms of the order's vendor. */
export function CashBack({order_cashback, currency, vendor_id}: Props) {
  const navigation = useNavigation();
  if (!order_cashback) {
    return null;
  }
  const {main, lighter} = colors.app.pro;
  return (
    <SectionCard>
      <Pressable
        accessibilityRole="button"
        onPress={() => navigation.navigate('CashbackModal', {vendor_id})}
        style={styles.row}>
        <CashbackIcon size={28} />
        <CustomText type="P2_BOLD" style={styles.label}>
          {order_cashback.label}
        </CustomText>
        <Icon name="information-line" size={18} color={main} />
        <Tag
          label={formatCurrency(order_cashback.value, currency, {codeLast: true})}
          color={main}
          backgroundColor={lighter}
          style={styles.amount}
        />
      </Pressable>
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  label: {flexShrink: 1},
  amount: {alignSelf: 'center', marginStart: 'auto'},
});
