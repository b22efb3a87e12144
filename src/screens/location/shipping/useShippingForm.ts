import {useEffect, useState} from 'react';

import {useNotice} from '@/hooks/useNotice';
import type {CommonParams} from '@/navigation/params';
import type {ShippingAddress} from '@/records/address';
import {leaveAddressForms} from '@/screens/location/shared/leaveAddressScreens';
import {useAskedAddress} from '@/screens/location/shared/useAskedAddress';
import {useCheckout} from '@/screens/location/shared/useCheckout';
import {
  addGCCAddressAction,
  getCountriesListAction,
  type ShippingCountry,
  updateGCCAddressAction,
} from '@/store/addresses/addressRequests';
import {updateLoadingAddressList} from '@/store/addresses/addressesSlice';
import {setLocationId} from '@/store/app/appSlice';
import {changeDeliveryAddress} from '@/store/app/deliveryPoint';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

import {
  countryOf,
  emptyShippingForm,
  findMissing,
  fromShippingAddress,
  shippingBody,
} from './shippingForm';

type Params = NonNullable<CommonParams['NewAddress']>;
type Added = {address_id?: number; address?: string; addressObject?: ShippingAddress};

/** The form of a shipping address, and what follows once it is saved. */
export function useShippingForm(params: Params) {
  const dispatch = useAppDispatch();
  const notify = useNotice();
  const answerAsked = useAskedAddress(params);
  const checkOut = useCheckout();
  const market = useAppSelector(state => state.country.country_data);
  const edited = params.addressObject;
  const [form, setForm] = useState(() =>
    edited ? fromShippingAddress(edited) : emptyShippingForm,
  );
  const [countries, setCountries] = useState<ShippingCountry[]>([]);
  // Nothing is called missing before the customer wants to save.
  const [isChecked, setChecked] = useState(false);
  const missing = isChecked ? findMissing(form) : [];
  const [isSaving, setSaving] = useState(false);
  const fail = (error: {message?: string}) => notify(error.message ?? '', {title: ''});

  useEffect(() => {
    dispatch(getCountriesListAction())
      .unwrap()
      .then(setCountries, () => {});
  }, [dispatch]);

  const moveDeliveryPoint = async ({address, addressObject, ...added}: Added) => {
    await dispatch(
      changeDeliveryAddress({
        // A shipping address is nowhere on the map.
        latitude: null,
        longitude: null,
        address_id: added.address_id ?? addressObject?.id ?? null,
        address_type: 0,
        delivery_address_shortname: addressObject?.address,
        address: address ?? null,
        location_id: null,
        AddressDetailsForEdit: addressObject,
      }),
    );
    dispatch(setLocationId(null));
  };

  const add = async () => {
    const answer = await dispatch(
      addGCCAddressAction(
        shippingBody(form, {
          country_code: market?.code ?? '',
          currency_code: market?.currency_en ?? '',
        }),
      ),
    );
    if (!addGCCAddressAction.fulfilled.match(answer)) {
      fail(answer.error);
      return;
    }
    const {address_id, message_en} = answer.payload;
    dispatch(updateLoadingAddressList(true));
    if (address_id !== undefined && (await answerAsked(address_id))) {
      return;
    }
    await moveDeliveryPoint(answer.payload);
    leaveAddressForms();
    if (params.from_cart_set) {
      await checkOut();
    } else {
      notify(message_en ?? '');
    }
  };

  const update = async (address_id: number) => {
    const country = countryOf(form, countries);
    const body = shippingBody(form, {
      country_code: country?.code ?? form.country_code_for_address ?? '',
      currency_code: country?.currency_en || market?.currency_en || '',
    });
    const answer = await dispatch(updateGCCAddressAction({...body, address_id}));
    if (!updateGCCAddressAction.fulfilled.match(answer)) {
      fail(answer.error);
      return;
    }
    dispatch(updateLoadingAddressList(true));
    leaveAddressForms();
    notify(answer.payload.message_en ?? '');
  };

  const save = () => {
    setChecked(true);
    if (findMissing(form).length === 0) {
      setSaving(true);
      const saving = edited?.id === undefined ? add() : update(edited.id);
      void saving.finally(() => setSaving(false));
    }
  };
  return {form, setForm, countries, missing, isSaving, save};
}
