import {useEffect} from 'react';

import {usePopUpAlert} from '@/components/feedback';
import {usePresence} from '@/hooks/usePresence';
import {useText} from '@/hooks/useText';
import {readable} from '@/i18n/addressLine';
import {checkPlaceForCart} from '@/store/app/comparePlace';
import {keepPlace, placeUnderWay} from '@/store/app/deliveryPoint';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {setAddressPopupOnCart} from '@/store/modal/modalSlice';
import {waitUnderLoader} from '@/store/orderPlacing/verifyUnderLoader';

import {followEditedAddress} from './followEditedAddress';
import {useSavedAddress} from './useSavedAddress';

/** What stands between a cart and its checkout as long as the address is missing or in doubt. */
export function useCheckoutAddress() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const text = useText();
  const isPresent = usePresence();
  const {openAlert, closeAlert} = usePopUpAlert();
  const {chooseAddress, ensureAddress} = useSavedAddress();
  useEffect(() => {
    void dispatch(checkPlaceForCart());
  }, [dispatch]);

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
    /** Goes on at once, or under the loader while an address that was just chosen waits for its ids. */
    afterPlace: (goOn: () => void) => {
      dispatch(followEditedAddress());
      const written = placeUnderWay();
      if (!written) {
        goOn();
        return;
      }
      void dispatch(waitUnderLoader(written)).then(isOver => {
        if (isOver && isPresent()) {
          goOn();
        }
      });
    },
    /** Goes on at once, or asks first when the phone seems to be far from the address. */
    confirmIfFar: (goOn: () => void) => {
      const {modal, app} = readState();
      if (!modal.showAddressPopupOnCart) {
        goOn();
        return;
      }
      keepPlace();
      offerChange(
        text('cart_far_title', 'Is this the right address?'),
        readable(app.deliveryDetails?.address),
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
