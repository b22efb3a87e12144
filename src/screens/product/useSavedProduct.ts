import {useRef} from 'react';

import {ARABIC, ENGLISH} from '@/constants/enumerations';
import {isRTL} from '@/device/direction';
import {useLoad} from '@/hooks/useLoad';
import {marketFields} from '@/store/country/market';
import {getFavouritesAction} from '@/store/favourites/favouritesRequests';
import {selectFavourites, selectHasFavourites} from '@/store/favourites/favouritesSlice';
import {addFavoriteProductAction} from '@/store/home/favouriteProductRequest';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';

type Asker = {platform_id: number; language_id?: number};

/**
 * Whether a product is among the customer's favourites, and the function that changes it. The back
 * end only turns the mark over, so nothing is sent before the mark is known.
 */
export function useSavedProduct(product_id: number | undefined, asker: Asker) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const isLogin = useAppSelector(state => state.auth.isLogin);
  const isSavedIn = (state: object) =>
    selectFavourites(state).products.some(({id}) => id === product_id);
  const isSaved = useAppSelector(isSavedIn);
  const lastSave = useRef<Promise<unknown>>(Promise.resolve());

  async function loadFavourites(signal?: AbortSignal) {
    if (selectHasFavourites(readState())) {
      return;
    }
    const {country_code, currency_code} = marketFields(readState());
    const {platform_id} = asker;
    const language_id = isRTL() ? ARABIC : ENGLISH;
    const body = {start: 0, end: 100, language_id, platform_id, country_code, currency_code};
    await dispatch(getFavouritesAction(body, {signal})).unwrap();
  }
  useLoad(async signal => {
    if (isLogin) {
      await loadFavourites(signal);
    }
  }, isLogin);

  async function turnOver(wanted: boolean) {
    await loadFavourites();
    if (product_id === undefined || isSavedIn(readState()) === wanted) {
      return undefined;
    }
    const change = {...asker, product_id};
    const {message_en} = await dispatch(addFavoriteProductAction(change)).unwrap();
    loadFavourites().catch(() => {});
    return message_en;
  }

  /** Gives the back end's words, if it had to be asked. Rejects when it refuses. */
  function save(wanted: boolean) {
    const saving = lastSave.current.then(() => turnOver(wanted));
    lastSave.current = saving.catch(() => {});
    return saving;
  }

  return {isSaved, save};
}
