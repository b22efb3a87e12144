import type {Asked} from '@dev-backend/asked';

import {currencyLabel, marketCurrency} from './countries';

/** An amount, or the mark that the app fills in, in a market's currency: "SAR 20", "20 ر.س". */
export function money(
  {market, language}: Pick<Asked, 'market' | 'language'>,
  amount: number | string,
): string {
  const label = currencyLabel(marketCurrency(market), language);
  return language ? `${amount} ${label}` : `${label} ${amount}`;
}
