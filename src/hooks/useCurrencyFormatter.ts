import {useMemo} from 'react';

import {currencyFormatter, DEFAULT_CURRENCY} from '@/i18n/money';
import {useAppSelector} from '@/store/hooks';

/** The market's code, for what writes no amount with it. */
export const useCurrency = () =>
  useAppSelector(state => state.splash.splashData.currency) || DEFAULT_CURRENCY;

/** Writes money in the market's currency; the same object until the currency changes. */
export function useCurrencyFormatter() {
  const currency = useCurrency();
  return useMemo(() => currencyFormatter(currency), [currency]);
}
