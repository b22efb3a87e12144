import {useMemo} from 'react';

import {currencyFormatter, DEFAULT_CURRENCY} from '@/i18n/money';
import {useAppSelector} from '@/store/hooks';

/** The market's code, for what writes no amount with it. */
export const useCurrency = () =>
  useAppSelector(state => state.splash.splashData.currency) || DEFAULT_CURRENCY;

/**
 * Writes money in the market's currency, or in that of what is sold; the same object until the currency
 * changes.
 */
export function useCurrencyFormatter(own?: string) {
  const market = useCurrency();
  const currency = own || market;
  return useMemo(() => currencyFormatter(currency), [currency]);
}
