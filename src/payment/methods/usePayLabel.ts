import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import type {PaymentEngine} from '@/payment/usePayment';

/** "Pay QAR 12.50" */
export function usePayLabel(payment: PaymentEngine, cents: number) {
  const text = useText();
  const {currency} = useCurrencyFormatter(payment.currency);
  return `${text('PLACE_ORDER_PAY', 'Pay')} ${currency(cents / 100, {cents: true})}`;
}
