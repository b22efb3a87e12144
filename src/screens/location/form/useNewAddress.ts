import {deviceInfo} from '@/device/deviceInfo';
import {resetTo} from '@/hooks/moves';
import {useNotice} from '@/hooks/useNotice';
import type {Sending} from '@/hooks/useSend';
import type {AddressFieldsParams} from '@/navigation/params';
import {AddressType} from '@/records/address';
import type {DeliveryDetails} from '@/records/deliveryDetails';
import type {ReplyOf} from '@/records/route';
import type {addressAdd, AddressPayload} from '@/records/routes/addresses';
import {ERRAND_ENDS, isForReward, purposeOf} from '@/screens/location/addressPurpose';
import {
  goOnToAddresses,
  goOnToBasket,
  leaveAddressForms,
  leaveAddressScreens,
} from '@/screens/location/shared/leaveAddressScreens';
import {updateLoadingAddressList} from '@/store/addresses/addressesSlice';
import {addAddressAction, updateAddressAction} from '@/store/addresses/addressRequests';
import {setCurrentLocationOnlyForFirstLoad} from '@/store/app/appSlice';
import {beginPlaceChoice, changeDeliveryAddress} from '@/store/app/deliveryPoint';
import {useAppDispatch, useReadState} from '@/store/hooks';

import type {AddressForm} from './addressForm';
import {typedForms} from './typedForms';
import {useAskedAddress} from './useAskedAddress';

type Added = ReplyOf<typeof addressAdd>;

/** A new address as the place of the next orders. */
const placeOf = (form: AddressForm, {address_id, address}: Added['data']) =>
  ({
    ...form.currentLocation,
    address_id,
    // A delivery place writes the type of a home as 0.
    address_type: form.address_type === AddressType.HOME ? 0 : form.address_type,
    delivery_address_shortname: form.Address_label,
    address: address ?? null,
    location_id: null,
    mobile_number: form.Phone,
    full_name: form.name,
  }) satisfies DeliveryDetails;

/** The two ways in which the form saves, each with the steps that follow, for `useSend`. */
export function useNewAddress(params: NonNullable<AddressFieldsParams>) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const notify = useNotice();
  const handToReward = useAskedAddress(params);
  const isFromCartOrList = params.from_cart_set || params.isFromModal;

  const markSaved = () => {
    dispatch(setCurrentLocationOnlyForFirstLoad({latitude: null, longitude: null}));
    dispatch(updateLoadingAddressList(true));
  };

  function adding(body: AddressPayload, form: AddressForm): Sending<Added> {
    const request = async () => {
      const added = await dispatch(
        addAddressAction({...body, AppVersion: deviceInfo.appVersion}),
      ).unwrap();
      // The next one from the same map is another address.
      typedForms.delete(params.mapKey ?? '');
      return added;
    };
    if (isForReward(params)) {
      return {
        request,
        keep: () => dispatch(updateLoadingAddressList(true)),
        onDone: ({data}) => handToReward(data.address_id),
      };
    }
    const {app, auth} = readState();
    const purpose = purposeOf(params, app.pickAndDrop.choosing);
    const keepErrandEnd = ERRAND_ENDS[purpose];
    const movesPlace = purpose !== 'laundry' && !keepErrandEnd;
    // A place that the customer chooses while the save is under way stays.
    const choice = beginPlaceChoice();
    return {
      request,
      keep: async ({data}) => {
        markSaved();
        if (movesPlace) {
          await dispatch(changeDeliveryAddress(placeOf(form, data), null, choice));
        }
      },
      onDone: ({message_en = '', data}) => {
        const place = placeOf(form, data);
        notify(message_en);
        if (keepErrandEnd) {
          const AddressDetailsForEdit = {...place, location_name: form.Neighbourhood};
          dispatch(keepErrandEnd({...place, AddressDetailsForEdit}));
        }
        if (purpose === 'laundry') {
          const laundry = {
            screen: 'HomeLaundry',
            params: {address: place, userData: auth.userData},
          } as const;
          resetTo(
            {name: 'Bottom', params: {screen: 'Home'}},
            {name: 'BottomLaundry', params: laundry},
          );
        } else if (isFromCartOrList) {
          goOnToBasket();
        } else {
          leaveAddressScreens();
        }
      },
    };
  }

  /** The delivery place stays as it was, even when it is this address. */
  const updating = (body: AddressPayload): Sending<{message_en?: string}> => ({
    request: () => dispatch(updateAddressAction(body)).unwrap(),
    keep: markSaved,
    onDone: ({message_en = ''}) => {
      notify(message_en);
      if (isFromCartOrList) {
        goOnToAddresses();
      } else {
        leaveAddressForms();
      }
    },
  });

  return {adding, updating};
}
