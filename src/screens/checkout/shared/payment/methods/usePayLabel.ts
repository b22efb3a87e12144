import {useText} from '@/hooks/useText';
import {useAmountText} from '@/screens/checkout/shared/sections/parts/useAmountText';

/** "Pay QAR 12.50" */
export function usePayLabel(cents: number) {
  const text = useText();
  const amountText = useAmountText();
  return `${text('PLACE_ORDER_PAY', 'Pay')} ${amountText(cents / 100)}`;
}
