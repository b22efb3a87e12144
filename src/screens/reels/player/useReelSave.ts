import {PlatformType} from '@/constants/enumerations';
import {haptic} from '@/device/haptics';
import type {Product} from '@/records/product';
import {updateFavoiritesOfProductAction} from '@/store/favourites/favouritesRequests';
import {addFavoriteProductAction} from '@/store/home/favouriteProductRequest';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {buildFavouritesParams} from '@/store/reels/favouritesParams';
import {getFavouriteReelsAction} from '@/store/reels/reelsRequests';
import {
  addFavouriteReelProduct,
  invalidateFavouriteReelsCache,
  removeFavouriteReelProduct,
  selectIsReelProductSaved,
  selectReels,
} from '@/store/reels/reelsSlice';

import {useReelFavouritePending} from './ReelFavouriteProvider';

/** The heart of a reel; only a customer who has signed in is shown one. It turns at once. */
export function useReelSave({product}: {product?: Product}) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const id = product?.product_id;
  const isLogin = useAppSelector(state => state.auth.isLogin);
  const isStored = useAppSelector(state => selectIsReelProductSaved(state, id));
  const {pendingSaved, readPendingSaved, setPendingSaved} = useReelFavouritePending(id);
  const isSaved = pendingSaved ?? isStored;

  /** While the hearts have not been loaded, an empty one proves nothing. */
  async function isSavedAlready(productId: number) {
    const {feedId: feed_id, favouriteReelsLoadedKey} = selectReels(readState());
    if (feed_id === null || favouriteReelsLoadedKey !== null) {
      return false;
    }
    const {country_code} = buildFavouritesParams(readState());
    const {data} = await dispatch(getFavouriteReelsAction({feed_id, country_code})).unwrap();
    return data?.products?.some(({product_id}) => product_id === productId) === true;
  }

  async function send({product_id, platform_id = PlatformType.RESTAURANT}: Product) {
    const wanted = readPendingSaved();
    if (wanted) {
      if (!(await isSavedAlready(product_id))) {
        await dispatch(addFavoriteProductAction({platform_id, product_id})).unwrap();
      }
      dispatch(addFavouriteReelProduct({product_id}));
    } else {
      const removal = {...buildFavouritesParams(readState()), platform_id, product_id};
      await dispatch(updateFavoiritesOfProductAction({...removal, status: 0})).unwrap();
      dispatch(removeFavouriteReelProduct({product_id}));
    }
  }

  // Saving only turns the heart over at the back end, so two requests must never cross. Taps
  // that come while one is under way are sent after it.
  async function sendUntilAgreed(saved: Product) {
    while (readPendingSaved() !== selectIsReelProductSaved(readState(), id)) {
      await send(saved);
    }
  }

  function handleSavePress() {
    if (!product || !isLogin) {
      return;
    }
    const isSending = readPendingSaved() !== undefined;
    setPendingSaved(!isSaved);
    haptic('impactLight');
    if (!isSending) {
      sendUntilAgreed(product)
        // Perhaps only the answer was lost: the next tap has to look first, or it would undo this one.
        .catch(() => dispatch(invalidateFavouriteReelsCache()))
        .finally(() => setPendingSaved(undefined));
    }
  }

  return {isSaved, handleSavePress, isLogin};
}
