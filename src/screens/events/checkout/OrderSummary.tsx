import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import type {PaymentEngine} from '@/payment/usePayment';
import type {PricedBooking} from '@/store/events/eventCartSlice';
import {hp, wp} from '@/utils/sizing';

type Props = {check: PricedBooking; payment: PaymentEngine; isDelivered: boolean};

/** The bill. Folded it shows only the total, unless a voucher has changed the rows. */
export function OrderSummary({check, payment, isDelivered}: Props) {
  const text = useText();
  const {currency} = useCurrencyFormatter(payment.currency);
  const money = (amount?: number) => (amount === undefined ? '' : currency(amount));
  const [isFolded, setFolded] = useState(true);
  const {summary, voucher_code, delivery_fee: fee} = check;
  const total = summary.find(({type}) => type === 'total');
  const rows = isFolded && !voucher_code ? [] : summary.filter(row => row !== total);
  return (
    <Card>
      <Pressable
        accessibilityRole="button"
        aria-expanded={!isFolded}
        onPress={() => setFolded(!isFolded)}
        style={styles.row}>
        <CustomText type="H4">{text('Order_Summary', 'Order Summary')}</CustomText>
        <CustomText type="P2" color={colors.primary}>
          {isFolded ? text('Show_details', 'Show details') : text('Hide_Details', 'Hide details')}
        </CustomText>
      </Pressable>
      {rows.map(({title, subtitle, price, original_price}, index) => (
        <View key={index} style={styles.row}>
          <View style={styles.texts}>
            <CustomText type="P2">{title}</CustomText>
            {subtitle ? (
              <CustomText type="P3" color={colors.TextUnselected}>
                {subtitle}
              </CustomText>
            ) : null}
          </View>
          <CustomText type="P2">{money(price ?? original_price)}</CustomText>
        </View>
      ))}
      {rows.length > 0 && typeof fee === 'number' && (isDelivered || fee > 0) && (
        <View style={styles.row}>
          <CustomText type="P2">
            {text('Delivery_Charge_in_placeorder', 'Delivery Charge')}
          </CustomText>
          <CustomText type="P2">{fee > 0 ? currency(fee) : text('free', 'Free')}</CustomText>
        </View>
      )}
      {total && (
        <View style={[styles.row, rows.length > 0 && styles.total]}>
          <CustomText type="P1_MEDIUM">{total.title}</CustomText>
          <CustomText type="P1_MEDIUM">
            {currency(total.price ?? check.total_amount, {cents: true})}
          </CustomText>
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'space-between', gap: wp(12)},
  texts: {flex: 1},
  total: {paddingTop: hp(8), borderTopWidth: 1, borderTopColor: colors.border},
});
