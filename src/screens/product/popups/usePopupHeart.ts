import {usePopUpAlert} from '@/components/feedback';
import {ARABIC, ENGLISH} from '@/constants/enumerations';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {marketFields} from '@/store/country/market';
import {getFavouritesAction} from '@/store/favourites/favouritesRequests';
import {selectFavourites} from '@/store/favourites/favouritesSlice';
import {addFavoriteProductAction} from '@/store/home/favouriteProductRequest';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';

/** The heart of a pop-up. It follows the list of favourites, which is read again after a change. */
export function usePopupHeart(product_id: number | undefined, close?: () => void) {
  const text = useText();
  const go = useGo();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {openAlert, closeAlert} = usePopUpAlert();
  const isFavourite = useAppSelector(state =>
    selectFavourites(state).products.some(({id}) => id === product_id),
  );

  function askToSignIn() {
    const signIn = () => {
      closeAlert();
      // The pop-up would cover the sign-in.
      close?.();
      go('Auth', 'AuthPhoneLogin');
    };
    openAlert({
      title: text('LOGIN'),
      message: text('favourite_login_error', 'Please login into the app to add item to favourite'),
      buttons: [
        {label: text('CANCEL'), variant: 'secondary', onPress: closeAlert},
        {label: text('LOGIN'), onPress: signIn},
      ],
    });
  }

  async function FavourateProductUpdation() {
    haptic('impactLight');
    const state = readState();
    if (!state.auth.isLogin) {
      askToSignIn();
      return;
    }
    if (product_id === undefined) {
      return;
    }
    const asker = {
      language_id: isRTL() ? ARABIC : ENGLISH,
      platform_id: Number(state.platform.platform_id),
    };
    const outcome = await dispatch(addFavoriteProductAction({...asker, product_id}));
    if (addFavoriteProductAction.fulfilled.match(outcome)) {
      const {country_code, currency_code} = marketFields(state);
      await dispatch(
        getFavouritesAction({start: 0, end: 100, ...asker, country_code, currency_code}),
      );
    }
  }

  return {isFavourite, FavourateProductUpdation};
}
