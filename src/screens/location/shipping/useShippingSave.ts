import {useRef} from 'react';

import {useNotice} from '@/hooks/useNotice';
import {useSend} from '@/hooks/useSend';
import type {CommonParams} from '@/navigation/params';
import type {DeliveryDetails} from '@/records/deliveryDetails';
import type {ReplyOf} from '@/records/route';
import type {shippingAdd, ShippingCountry} from '@/records/routes/addresses';
import {isForReward} from '@/screens/location/addressPurpose';
import {useAskedAddress} from '@/screens/location/form/useAskedAddress';
import {leaveAddressForms} from '@/screens/location/shared/leaveAddressScreens';
import {updateLoadingAddressList} from '@/store/addresses/addressesSlice';
import {
  addGCCAddressAction,
  getGCCAddressesAction,
  updateGCCAddressAction,
} from '@/store/addresses/addressRequests';
import {beginPlaceChoice, changeDeliveryAddress} from '@/store/app/deliveryPoint';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

import {shippingBody, type ShippingForm} from './shippingForm';
import {useCheckout} from './useCheckout';

type Added = ReplyOf<typeof shippingAdd>;

/** A shipping address is nowhere on the map. */
const placeOf = ({address_id, address, addressObject}: Added): DeliveryDetails => ({
  latitude: null,
  longitude: null,
  address_id,
  address_type: 0,
  delivery_address_shortname: addressObject?.address,
  address: address ?? addressObject?.custumer_address ?? null,
  location_id: null,
  AddressDetailsForEdit: addressObject,
});

/** Saves a shipping address and goes on: back, to the reward that asked for it, or to checkout. */
export function useShippingSave(params: NonNullable<CommonParams['NewAddress']>) {
  const dispatch = useAppDispatch();
  const notify = useNotice();
  const handToReward = useAskedAddress(params);
  const checkOut = useCheckout();
  const {send, isBusy} = useSend();
  const market = useAppSelector(state => state.country.country_data);
  // The form stays open when the cart is refused. Saving again then corrects the address just added.
  const addedId = useRef<number>(undefined);
  const onFailed = (message: string) => notify(message, {title: ''});

  const edit = (address_id: number, form: ShippingForm, country: ShippingCountry) => {
    const currency_code = country.currency_en || market?.currency_en || '';
    const body = {...shippingBody(form, country), country_code: country.code, currency_code};
    return dispatch(updateGCCAddressAction({...body, address_id})).unwrap();
  };

  const add = async (form: ShippingForm, country: ShippingCountry): Promise<Added> => {
    const address_id = addedId.current;
    if (address_id !== undefined) {
      return {message_en: (await edit(address_id, form, country)).message_en, address_id};
    }
    const ofMarket = {
      country_code: market?.code ?? '',
      currency_code: market?.currency_en ?? '',
    } as const;
    return dispatch(addGCCAddressAction({...shippingBody(form, country), ...ofMarket})).unwrap();
  };

  /** Refreshes the list, and waits for it to fill in what the reply left out. It has the newest address first. */
  const completeFromList = async (added: Added): Promise<Added> => {
    const refresh = dispatch(getGCCAddressesAction({start: 0, end: 20}));
    if (added.address_id !== undefined && added.addressObject) {
      return added;
    }
    const answer = await refresh;
    const list = getGCCAddressesAction.fulfilled.match(answer) ? answer.payload.address_list : [];
    const address_id = added.address_id ?? added.addressObject?.id ?? list[0]?.id;
    const addressObject = added.addressObject ?? list.find(({id}) => id === address_id);
    return {...added, address_id, addressObject};
  };

  const saveNew = (form: ShippingForm, country: ShippingCountry) => {
    const choice = beginPlaceChoice();
    return send({
      request: () => add(form, country).then(completeFromList),
      keep: async added => {
        addedId.current = added.address_id;
        dispatch(updateLoadingAddressList(true));
        if (added.address_id !== undefined && !isForReward(params)) {
          await dispatch(changeDeliveryAddress(placeOf(added), null, choice));
        }
      },
      onDone: async ({address_id, message_en = ''}) => {
        if (address_id !== undefined && isForReward(params)) {
          await handToReward(address_id);
        } else if (address_id !== undefined && params.from_cart_set) {
          await checkOut();
        } else {
          leaveAddressForms();
          notify(message_en);
        }
      },
      onFailed,
    });
  };

  const saveEdited = (address_id: number, form: ShippingForm, country: ShippingCountry) =>
    send({
      request: () => edit(address_id, form, country),
      keep: () => dispatch(updateLoadingAddressList(true)),
      onDone: ({message_en = ''}) => {
        leaveAddressForms();
        notify(message_en);
      },
      onFailed,
    });

  const editedId = params.addressObject?.id;
  return {
    send: (form: ShippingForm, country: ShippingCountry) =>
      editedId === undefined ? saveNew(form, country) : saveEdited(editedId, form, country),
    isSaving: isBusy,
  };
}
