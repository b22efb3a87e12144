import {useAmountText} from '@/hooks/useAmountText';
import {useText} from '@/hooks/useText';

/** "Pay QAR 12.50" */
export function usePayLabel(cents: number) {
  const text = useText();
  const amountText = useAmountText();
  return `${text('PLACE_ORDER_PAY', 'Pay')} ${amountText(cents / 100)}`;
}
