import type {Asked} from '@dev-backend/asked';

import {marketCurrency} from './countries';

type InMarket = Pick<Asked, 'market'>;

/**
 * An amount, or the mark that the app fills in, in a market's currency: "SAR 20". In Arabic too,
 * because the app writes its own prices so, and both stand side by side.
 */
export const money = ({market}: InMarket, amount: number | string): string =>
  `${marketCurrency(market)} ${amount}`;

/** For the texts of fixed tables, which are written with "QAR". */
export const inMarketCurrency = ({market}: InMarket, text: string): string =>
  text.replaceAll('QAR', marketCurrency(market));
