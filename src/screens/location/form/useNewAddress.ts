import {resetTo} from '@/hooks/moves';
import {useNotice} from '@/hooks/useNotice';
import type {AddressFieldsParams} from '@/navigation/params';
import {AddressType} from '@/records/address';
import type {DeliveryDetails} from '@/records/deliveryDetails';
import {ERRAND_ENDS, purposeOf} from '@/screens/location/shared/addressPurpose';
import {
  goOnToAddresses,
  goOnToBasket,
  leaveAddressForms,
  leaveAddressScreens,
} from '@/screens/location/shared/leaveAddressScreens';
import {useAskedAddress} from '@/screens/location/shared/useAskedAddress';
import {getStore} from '@/services/storeAccess';
import type {SavedReply} from '@/store/addresses/addressRequests';
import {updateLoadingAddressList} from '@/store/addresses/addressesSlice';
import {setCurrentLocationOnlyForFirstLoad} from '@/store/app/appSlice';
import {changeDeliveryAddress} from '@/store/app/deliveryPoint';
import {useAppDispatch} from '@/store/hooks';

import type {AddressForm} from './addressForm';

/** A new address as the place of the next orders. */
const placeOf = (form: AddressForm, {address_id, address}: SavedReply['data'] & {}) =>
  ({
    ...form.currentLocation,
    address_id: address_id ?? null,
    // The delivery place counts types from 0.
    address_type: form.address_type === AddressType.HOME ? 0 : form.address_type,
    delivery_address_shortname: form.Address_label,
    address: address ?? null,
    location_id: null,
    mobile_number: form.Phone,
    full_name: form.name,
  }) satisfies DeliveryDetails;

/** What happens with an address once the form has saved it. */
export function useNewAddress(params: NonNullable<AddressFieldsParams>) {
  const dispatch = useAppDispatch();
  const notify = useNotice();
  const answerAsked = useAskedAddress(params);
  /** Asked for by a basket, or by the saved addresses. */
  const isAskedFor = params.from_cart_set || params.isFromModal;

  const saved = (message?: string) => {
    dispatch(setCurrentLocationOnlyForFirstLoad({latitude: null, longitude: null}));
    notify(message ?? '');
    dispatch(updateLoadingAddressList(true));
  };

  return {
    added: async ({message_en, data = {}}: SavedReply, form: AddressForm) => {
      if (data.address_id !== undefined && (await answerAsked(data.address_id))) {
        dispatch(updateLoadingAddressList(true));
        return;
      }
      const {app, auth} = getStore().getState();
      const purpose = purposeOf(params, app.pickAndDrop.choosing);
      saved(message_en);
      const place = placeOf(form, data);
      if (purpose === 'laundry') {
        resetTo(
          {name: 'Bottom', params: {screen: 'Home'}},
          {
            name: 'BottomLaundry',
            params: {screen: 'HomeLaundry', params: {address: place, userData: auth.userData}},
          },
        );
        return;
      }
      const keepErrandEnd = ERRAND_ENDS[purpose];
      if (keepErrandEnd) {
        const AddressDetailsForEdit = {...place, location_name: form.Neighbourhood};
        dispatch(keepErrandEnd({...place, AddressDetailsForEdit}));
      }
      if (!keepErrandEnd || isAskedFor) {
        await dispatch(changeDeliveryAddress(place));
      }
      if (isAskedFor) {
        goOnToBasket();
      } else {
        leaveAddressScreens();
      }
    },
    /** The delivery place stays as it was, even when it is this address. */
    updated: (message?: string) => {
      saved(message);
      if (isAskedFor) {
        goOnToAddresses();
      } else {
        leaveAddressForms();
      }
    },
  };
}
