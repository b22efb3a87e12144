import {useEffect} from 'react';

import {usePopUpAlert} from '@/components/feedback';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {selectAddresses, selectAll} from '@/store/addresses/addressesSlice';
import {setIsPickAndDropAddress} from '@/store/app/appSlice';
import {checkPlaceForCart} from '@/store/app/comparePlace';
import {isGcc} from '@/store/country/market';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {
  setAddressPopupOnCart,
  setConfirmAddressModalAction,
  setMyAddressModalAction,
} from '@/store/modal/modalSlice';

const STREET_LEVEL = {latitudeDelta: 0.001844, longitudeDelta: 0.000842};

/** What stands between a cart and its checkout as long as the address is missing or in doubt. */
export function useCheckoutAddress() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const go = useGo();
  const text = useText();
  const {openAlert, closeAlert} = usePopUpAlert();
  useEffect(() => {
    void dispatch(checkPlaceForCart());
  }, [dispatch]);

  const chooseAddress = () => dispatch(setMyAddressModalAction({isMyAddressModalOpen: true}));

  /** False when it has handed over to an address screen or sheet; in a shipping market always. */
  function ensureAddress(): boolean {
    const state = readState();
    const {address_id, latitude, longitude} = state.app.deliveryDetails ?? {};
    const {local = [], gcc = []} = state.splash.splashData.addressSchema ?? {};
    const hasSaved = (isGcc(state) ? gcc : local).length > 0 || selectAll(state).length > 0;
    if (isGcc(state)) {
      if (hasSaved && latitude === 0) {
        dispatch(setConfirmAddressModalAction({isConfirmAddressModalCartOpen: true}));
      } else {
        go('AddressModals', 'AddressesList');
      }
    } else if (address_id) {
      return true;
    } else if (!hasSaved) {
      go('Common', 'Location', {from_setting: true, from_cart_set: true});
    } else if (!latitude || !longitude) {
      chooseAddress();
    } else {
      dispatch(setIsPickAndDropAddress({isPickUpAddress: false, isDropOffAddress: false}));
      go('Private', 'AddressFields', {
        currentLocation: {latitude, longitude, ...STREET_LEVEL},
        region_name: selectAddresses(state).region_name.location ?? '',
        from: 'cart',
      });
    }
    return false;
  }

  function offerChange(
    title: string,
    message: string,
    other: {label: string; onPress?: () => void},
  ) {
    const closing = (then?: () => void) => () => {
      closeAlert();
      then?.();
    };
    openAlert({
      title,
      message,
      buttons: [
        {label: text('Change_Location', 'Change the address'), onPress: closing(chooseAddress)},
        {label: other.label, variant: 'secondary', onPress: closing(other.onPress)},
      ],
    });
  }

  return {
    ensureAddress,
    /** Goes on at once, or asks first when the phone seems to be far from the address. */
    confirmIfFar: (goOn: () => void) => {
      const {modal, app} = readState();
      if (!modal.showAddressPopupOnCart) {
        goOn();
        return;
      }
      offerChange(
        text('cart_far_title', 'Is this the right address?'),
        app.deliveryDetails?.address ?? '',
        {
          label: text('cart_deliver_here', 'Deliver here'),
          onPress: () => {
            dispatch(setAddressPopupOnCart(false));
            goOn();
          },
        },
      );
    },
    /** The back end has turned the address down, in these words. */
    tellRefusedAddress: (message: string) =>
      offerChange(text('cart_address_refused', 'We cannot deliver here'), message, {
        label: text('CANCEL', 'Cancel'),
      }),
  };
}
