import type {Id} from '@/records/shape';
import type {RootState} from '@/store/store';

/** The code of the local market, and its currency. */
const LOCAL_MARKET = 1;
const LOCAL_CURRENCY = 'QAR';

/** A shipping market: no points on a map, one basket. Without a choice the market is local. */
export const isGcc = (state: RootState): boolean => state.country.country_data?.GCC === true;

const CODE = /^[A-Z]{3}$/;
/** How customers read the local currency: some replies name it so. */
const LOCAL_LABEL = /^(QR|ر\.? ?ق.*)$/;

/**
 * The code of the booking's or vendor's own currency, the first that has one, else the market's. A phone
 * wallet takes nothing but codes.
 */
export const currencyOf = (state: RootState, ...own: (string | undefined)[]): string =>
  own
    .map(one => (one && LOCAL_LABEL.test(one) ? LOCAL_CURRENCY : one))
    .find(one => one && CODE.test(one)) ??
  (state.country.country_data?.currency_en || LOCAL_CURRENCY);

/**
 * Which country a request names: "market" is the rule (1 for the local market), "record" always the
 * chosen record's code, "configured" the first country of the start-up configuration.
 */
export type MarketRule = 'market' | 'record' | 'configured';

function countryCode(state: RootState, rule: MarketRule): Id {
  const chosen = state.country.country_data;
  if (rule === 'configured' && !isGcc(state)) {
    return state.splash.splashData.country?.[0]?.code ?? LOCAL_MARKET;
  }
  return rule === 'record' || isGcc(state) ? (chosen?.code ?? LOCAL_MARKET) : LOCAL_MARKET;
}

export const marketFields = (state: RootState, rule: MarketRule = 'market') => ({
  country_code: countryCode(state, rule),
  currency_code: currencyOf(state),
  language_id: state.app.languageId,
});

const USUAL_DIGITS = 8;

/** How many digits a mobile number of the market has, without its calling code. */
export const selectMobileDigits = ({country, splash}: RootState): number =>
  country.country_data?.count_of_mobile_digit ??
  splash.splashData.count_of_mobile_digit ??
  USUAL_DIGITS;
