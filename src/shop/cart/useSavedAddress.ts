import {useGo} from '@/hooks/useGo';
import {selectAddresses, selectAll} from '@/store/addresses/addressesSlice';
import {setIsPickAndDropAddress} from '@/store/app/appSlice';
import {isGcc} from '@/store/country/market';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {setConfirmAddressModalAction, setMyAddressModalAction} from '@/store/modal/modalSlice';

const STREET_LEVEL = {latitudeDelta: 0.001844, longitudeDelta: 0.000842};

/** Sees to a saved address before anything is sent to the customer's door. */
export function useSavedAddress() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const go = useGo();
  const chooseAddress = () => dispatch(setMyAddressModalAction({isMyAddressModalOpen: true}));

  /** False when it has handed over to an address screen or sheet; in a shipping market always. */
  function ensureAddress(): boolean {
    const state = readState();
    const {address_id, latitude, longitude} = state.app.deliveryDetails ?? {};
    const {local = [], gcc = []} = state.splash.splashData.addressSchema ?? {};
    const hasSaved = (isGcc(state) ? gcc : local).length > 0 || selectAll(state).length > 0;
    if (isGcc(state)) {
      // An address from the list is at 0, one that was just saved has no position at all.
      if (hasSaved && address_id && !latitude) {
        dispatch(setConfirmAddressModalAction({isConfirmAddressModalCartOpen: true}));
      } else {
        go('AddressModals', 'AddressesList');
      }
    } else if (address_id) {
      return true;
    } else if (!hasSaved) {
      dispatch(setIsPickAndDropAddress({}));
      go('Common', 'Location', {from_setting: true, from_cart_set: true});
    } else if (!latitude || !longitude) {
      chooseAddress();
    } else {
      dispatch(setIsPickAndDropAddress({}));
      go('Private', 'AddressFields', {
        currentLocation: {latitude, longitude, ...STREET_LEVEL},
        region_name: selectAddresses(state).region_name.location ?? '',
        from: 'cart',
      });
    }
    return false;
  }

  return {chooseAddress, ensureAddress};
}
