import type {Asked} from '@dev-backend/asked';

import {marketCurrency} from './countries';

/** An amount is never apart from its currency. */
const NO_BREAK_SPACE = '\u00A0';

type InMarket = Pick<Asked, 'market'>;

/**
 * An amount, or the mark that the app fills in, in a market's currency: "SAR 20". In Arabic too,
 * because the app writes its own prices so, and both stand side by side.
 */
export const money = ({market}: InMarket, amount: number | string): string =>
  marketCurrency(market) + NO_BREAK_SPACE + amount;

/** For the texts of fixed tables, which are written with "QAR". */
export const inMarketCurrency = ({market}: InMarket, text: string): string =>
  text.replaceAll('QAR ', `QAR${NO_BREAK_SPACE}`).replaceAll('QAR', marketCurrency(market));
