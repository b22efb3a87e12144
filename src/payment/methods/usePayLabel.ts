import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';

/** "Pay QAR 12.50" */
export function usePayLabel(cents: number) {
  const text = useText();
  const {currency} = useCurrencyFormatter();
  return `${text('PLACE_ORDER_PAY', 'Pay')} ${currency(cents / 100, {cents: true})}`;
}
