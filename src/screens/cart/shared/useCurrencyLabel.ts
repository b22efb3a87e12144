import {useText} from '@/hooks/useText';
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
