import {isRTL} from '@/device/direction';
import {type Amount, formatCurrency, labelledAmount} from '@/i18n/money';
import {useAppSelector} from '@/store/hooks';

/** Writes an amount on a card of a list. In Arabic it reads like the operator's tags beside it. */
export function useCardPrice() {
  const currency = useAppSelector(state => state.splash.splashData.currency);
  const label = useAppSelector(state => state.splash.splashData.crncy_qtn);
  return (amount: Amount) =>
    isRTL() && label ? labelledAmount(amount, currency, label) : formatCurrency(amount, currency);
}
