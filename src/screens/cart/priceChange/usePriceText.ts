import {twoDecimals} from '@/i18n/money';
import {useAppSelector} from '@/store/hooks';

/** Gives the function that writes an amount as the hub and its sheets do: "QAR 12.50". */
export function usePriceText() {
  const currency = useAppSelector(state => state.splash.splashData.currency) || 'QR';
  return (amount: number) => `${currency} ${twoDecimals(amount)}`;
}
