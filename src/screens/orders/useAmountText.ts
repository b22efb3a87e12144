import {twoDecimals} from '@/i18n/money';
import {useAppSelector} from '@/store/hooks';

/** "12.50 QAR": how lists of orders and alternatives write money. */
export function useAmountText() {
  const currency = useAppSelector(state => state.splash.splashData.currency);
  return (amount: number) => `${twoDecimals(amount)} ${currency ?? ''}`.trim();
}
