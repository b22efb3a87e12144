import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {Means} from '@/payment/types';
import type {PaymentEngine} from '@/payment/usePayment';

/** The two shares, while the wallet pays a part. */
export function PayBy({payment}: {payment: PaymentEngine}) {
  const {shares, choice, view} = payment;
  const text = useText();
  const {currency} = useCurrencyFormatter(payment.currency);
  if (shares.wallet === 0 || shares.rest === 0) {
    return null;
  }
  const byCard = text('payment_by_card', 'By card');
  const labels: Partial<Record<Means, string>> = {
    [Means.CASH]: view.cashLabel,
    [Means.SAVED_CARD]: byCard,
    [Means.NEW_CARD]: byCard,
    [Means.DEBIT_CARD]: byCard,
    [Means.APPLE_PAY]: text('Apple_pay_in_payment', 'Apple Pay'),
    [Means.GOOGLE_PAY]: text('google_pay_in_payment', 'Google Pay'),
    [Means.PAY_LATER]: text('payment_pay_later', 'Pay later'),
  };
  const rest = (choice.means && labels[choice.means]) || text('payment_left', 'Left to pay');
  const rows = [
    {label: text('payment_by_wallet', 'From your wallet'), cents: shares.wallet},
    {label: rest, cents: shares.rest},
  ];
  return (
    <View style={styles.box}>
      {rows.map(({label, cents}) => (
        <View key={label} style={styles.row}>
          <CustomText type="P2" color={colors.TextUnselected}>
            {label}
          </CustomText>
          <CustomText type="P2_MEDIUM">{currency(cents / 100, {cents: true})}</CustomText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {gap: 8, padding: 14, borderRadius: 16, backgroundColor: colors.background},
  row: {flexDirection: 'row', justifyContent: 'space-between', gap: 12},
});
