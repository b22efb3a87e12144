import {useMemo} from 'react';

import {isRTL} from '@/device/direction';
import {currencyFormatter} from '@/i18n/money';
import {useAppSelector} from '@/store/hooks';

/** The money texts in the market's currency; the same object until the currency changes. */
export function useCurrencyFormatter() {
  const currency = useAppSelector(state => state.splash.splashData.currency);
  return useMemo(() => currencyFormatter(currency, isRTL()), [currency]);
}
