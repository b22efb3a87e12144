import {resetTo} from '@/hooks/moves';
import {useNotice} from '@/hooks/useNotice';
import type {AddressFieldsParams} from '@/navigation/params';
import type {DeliveryDetails} from '@/records/deliveryDetails';
import {PURPOSES, purposeOf} from '@/screens/location/shared/addressPurpose';
import {leaveAddressScreens} from '@/screens/location/shared/leaveAddressScreens';
import {useAskedAddress} from '@/screens/location/shared/useAskedAddress';
import {getStore} from '@/services/storeAccess';
import type {SavedReply} from '@/store/addresses/addressRequests';
import {updateLoadingAddressList} from '@/store/addresses/addressesSlice';
import {
  setCurrentLocationOnlyForFirstLoad,
  setPickAndDropDropOffAddress,
  setPickAndDropPickUpAddress,
} from '@/store/app/appSlice';
import {changeDeliveryAddress} from '@/store/app/deliveryPoint';
import {useAppDispatch} from '@/store/hooks';

import type {AddressForm} from './addressForm';

const HOME = 1;

/** A new address as the place of the next orders. */
const placeOf = (form: AddressForm, {address_id, address}: SavedReply['data'] & {}) =>
  ({
    ...form.currentLocation,
    address_id: address_id ?? null,
    // The delivery place counts types from 0.
    address_type: form.address_type === HOME ? 0 : form.address_type,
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
      const {movesForNew, errand, endsAt} = PURPOSES[purposeOf(params, app.pickAndDrop.choosing)];
      saved(message_en);
      const place = placeOf(form, data);
      if (endsAt === 'laundry') {
        resetTo(
          {name: 'Bottom', params: {screen: 'Home'}},
          {
            name: 'BottomLaundry',
            params: {screen: 'HomeLaundry', params: {address: place, userData: auth.userData}},
          },
        );
        return;
      }
      if (errand) {
        const AddressDetailsForEdit = {...place, location_name: form.Neighbourhood};
        const store =
          errand === 'pickUp' ? setPickAndDropPickUpAddress : setPickAndDropDropOffAddress;
        dispatch(store({...place, AddressDetailsForEdit}));
      }
      const isAskedFor = params.from_cart_set || params.isFromModal;
      if (movesForNew === true || (movesForNew === 'asked' && isAskedFor)) {
        await dispatch(changeDeliveryAddress(place));
      }
      leaveAddressScreens();
    },
    /** The delivery place stays as it was, even when it is this address. */
    updated: (message?: string) => {
      saved(message);
      leaveAddressScreens('forms');
    },
  };
}
