import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {useUnreadGuard} from '@/components/secondPress';
import {colors} from '@/constants/palette';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {hasMeans} from '@/payment/choice';
import {Means} from '@/payment/types';
import type {PaymentEngine} from '@/payment/usePayment';

import {usePayLabel} from './usePayLabel';

type Props = {
  payment: PaymentEngine;
  /** In place of "Pay" and the amount. */
  label?: string;
  /** In place of `payment.pay`, for a host that has a step before it. */
  onPress?: () => void;
  /** The host still waits for something. */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Names what the chosen means pays; the whole amount when the wallet pays alone. */
export function PayButton({payment, label, onPress, disabled = false, style}: Props) {
  const text = useText();
  const {currency} = useCurrencyFormatter(payment.currency);
  const {choice, shares, view} = payment;
  const cents = choice.means === Means.WALLET ? shares.due : shares.rest;
  const plain = usePayLabel(payment, cents);
  const phoneWallets: Partial<Record<Means, string>> = {
    [Means.APPLE_PAY]: text('Apple_pay_in_payment', 'Apple Pay'),
    [Means.GOOGLE_PAY]: text('google_pay_in_payment', 'Google Pay'),
  };
  const wallet = choice.means && phoneWallets[choice.means];
  const isReady = !disabled && (Boolean(onPress) || hasMeans(view.terms));
  useUnreadGuard(isReady);
  return (
    <ButtonV2
      size="medium"
      testID="pay_button"
      accessibilityHint={text('payment_button_hint', 'press to pay')}
      disabled={!isReady || payment.isBusy}
      onPress={() => (onPress ? onPress() : void payment.pay())}
      style={[wallet ? styles.dark : undefined, style]}>
      {wallet
        ? `${text('PLACE_ORDER_PAY_WITH', 'Pay with')} ${wallet} · ${currency(cents / 100, {cents: true})}`
        : (label ?? plain)}
    </ButtonV2>
  );
}

const styles = StyleSheet.create({dark: {backgroundColor: colors.black}});
