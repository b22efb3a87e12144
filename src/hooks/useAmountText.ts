import {isRTL} from '@/device/direction';
import {leftToRight} from '@/i18n/bidi';
import {DEFAULT_CURRENCY, twoDecimals} from '@/i18n/money';
import {useAppSelector} from '@/store/hooks';

export const useCurrency = () =>
  useAppSelector(state => state.splash.splashData.currency) || DEFAULT_CURRENCY;

/** Gives the function that writes an amount as bills do: "QAR 12.50". */
export function useAmountText() {
  const currency = useCurrency();
  return (amount: number) => {
    const figure = twoDecimals(amount);
    // In Arabic the minus would move behind its number.
    return `${currency} ${amount < 0 && isRTL() ? leftToRight(figure) : figure}`;
  };
}
