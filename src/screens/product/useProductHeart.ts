import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';

import {useModalizeAlert, useSnackbar} from '@/components/feedback';
import {PlatformType} from '@/constants/enumerations';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {replyText} from '@/services/api/replyText';
import type {ProductItem} from '@/shop/productParams';
import {useReadState} from '@/store/hooks';

import {useSavedProduct} from './useSavedProduct';

/** A product's heart. It turns at once, and back when the request fails. */
export function useProductHeart({id, platform_id = PlatformType.RESTAURANT}: ProductItem) {
  const text = useText();
  const navigation = useNavigation();
  const readState = useReadState();
  const {openAlert, closeAlert} = useModalizeAlert();
  const {openSnackbar} = useSnackbar();
  const {isSaved, save} = useSavedProduct(id, {platform_id});
  const [turned, setTurned] = useState<boolean>();
  const isFavourite = turned ?? isSaved;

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

  function turn(toFavourite: boolean) {
    haptic(toFavourite ? 'impactLight' : 'notificationError');
    setTurned(toFavourite);
  }

  async function handleFavorite() {
    if (!readState().auth.isLogin) {
      askToSignIn();
      return;
    }
    if (id === undefined) {
      return;
    }
    turn(!isFavourite);
    try {
      const message = await save(!isFavourite);
      openSnackbar({
        message: message || text('product_favourite_added', 'Successfully added to favorites'),
        variant: 'error_icon',
        icon: 'ri-heart-3-fill',
        button: {label: text('ok', 'OK'), variant: 'grey'},
      });
    } catch (error) {
      console.warn('Changing the favourite failed:', replyText(error, ''));
      turn(isFavourite);
    }
  }

  return {isFavourite, handleFavorite};
}
