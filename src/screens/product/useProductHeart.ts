import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';

import {useModalizeAlert, useSnackbar} from '@/components/feedback';
import {ARABIC, ENGLISH, PlatformType} from '@/constants/enumerations';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {ProductItem} from '@/shop/productParams';
import {marketFields} from '@/store/country/market';
import {getFavouritesAction} from '@/store/favourites/favouritesRequests';
import {selectFavourites} from '@/store/favourites/favouritesSlice';
import {addFavoriteProductAction} from '@/store/home/favouriteProductRequest';
import {useAppDispatch, useReadState} from '@/store/hooks';

/** A product's heart. It turns at once, and back when the request fails. */
export function useProductHeart({id, platform_id = PlatformType.RESTAURANT}: ProductItem) {
  const text = useText();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {openAlert, closeAlert} = useModalizeAlert();
  const {openSnackbar} = useSnackbar();
  const [isFavourite, setFavourite] = useState(() =>
    selectFavourites(readState()).products.some(product => product.id === id),
  );

  function askToSignIn() {
    const signIn = () => {
      closeAlert();
      navigation.navigate('Auth', {screen: 'AuthPhoneLogin'});
    };
    openAlert({
      subtitle: text('login_required', 'Login Required'),
      message: text('favourite_login_error', 'Please login into the app to add item to favorite'),
      primaryButton: {label: text('login', 'login'), onPress: signIn},
      secondaryButton: {label: text('cancel'), variant: 'secondary', onPress: closeAlert},
    });
  }

  function turn(wasFavourite: boolean) {
    haptic(wasFavourite ? 'notificationError' : 'impactLight');
    setFavourite(shown => !shown);
  }

  async function handleFavorite() {
    if (!readState().auth.isLogin) {
      askToSignIn();
      return;
    }
    if (id === undefined) {
      return;
    }
    turn(isFavourite);
    const outcome = await dispatch(addFavoriteProductAction({platform_id, product_id: id}));
    if (!addFavoriteProductAction.fulfilled.match(outcome)) {
      console.warn('Changing the favourite failed:', outcome.error.message);
      turn(!isFavourite);
      return;
    }
    const {country_code, currency_code} = marketFields(readState());
    const language_id = isRTL() ? ARABIC : ENGLISH;
    void dispatch(
      getFavouritesAction({
        start: 0,
        end: 100,
        language_id,
        platform_id,
        country_code,
        currency_code,
      }),
    );
    openSnackbar({
      message:
        outcome.payload.message_en ||
        text('product_favourite_added', 'Successfully added to favorites'),
      variant: 'error_icon',
      icon: 'ri-heart-3-fill',
      button: {label: text('ok', 'OK'), variant: 'grey'},
    });
  }

  return {isFavourite, handleFavorite};
}
