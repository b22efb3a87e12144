import {usePopUpAlert} from '@/components/feedback';
import {ARABIC, ENGLISH} from '@/constants/enumerations';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {useSavedProduct} from '@/screens/product/useSavedProduct';
import {replyText} from '@/services/api/replyText';
import {useAppSelector, useReadState} from '@/store/hooks';

/** The heart of a pop-up. It follows the list of favourites, which is read again after a change. */
export function usePopupHeart(product_id: number | undefined, close?: () => void) {
  const text = useText();
  const go = useGo();
  const readState = useReadState();
  const {openAlert, closeAlert} = usePopUpAlert();
  const platform_id = useAppSelector(state => Number(state.platform.platform_id));
  const language_id = isRTL() ? ARABIC : ENGLISH;
  const {isSaved: isFavourite, save} = useSavedProduct(product_id, {language_id, platform_id});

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
    if (!readState().auth.isLogin) {
      askToSignIn();
      return;
    }
    await save(!isFavourite).catch((error: unknown) =>
      console.warn('Changing the favourite failed:', replyText(error, '')),
    );
  }

  return {isFavourite, FavourateProductUpdation};
}
