import {useText} from '@/hooks/useText';
import {DEFAULT_CURRENCY} from '@/i18n/money';
import {isGcc} from '@/store/country/market';
import {useAppSelector} from '@/store/hooks';

/** The text table is one for all markets, so its currency holds for the local market only. */
export function useCurrencyLabel(fallback = ''): string {
  const text = useText();
  const abroad = useAppSelector(state => {
    const {crncy_qtn, currency} = state.splash.splashData;
    return isGcc(state) && (crncy_qtn || currency);
  });
  return abroad || text('crncy_qtn', fallback);
}

/** Gives the function that puts the market's currency in the place of a built-in text's "QAR". */
export function useInMarketCurrency() {
  const label = useCurrencyLabel(DEFAULT_CURRENCY);
  return (words: string) => words.replace(DEFAULT_CURRENCY, label);
}
