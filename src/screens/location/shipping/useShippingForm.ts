import {useState} from 'react';

import {useLoad} from '@/hooks/useLoad';
import type {CommonParams} from '@/navigation/params';
import {getCountriesListAction} from '@/store/addresses/addressRequests';
import {useAppDispatch} from '@/store/hooks';

import {countryOf, emptyShippingForm, findMissing, fromShippingAddress} from './shippingForm';
import {useShippingSave} from './useShippingSave';

/** The entries of a shipping address, the countries to choose from, and what is still missing. */
export function useShippingForm(params: NonNullable<CommonParams['NewAddress']>) {
  const dispatch = useAppDispatch();
  const edited = params.addressObject;
  const [form, setForm] = useState(edited ? fromShippingAddress(edited) : emptyShippingForm);
  const countries = useLoad(signal =>
    dispatch(getCountriesListAction(undefined, {signal})).unwrap(),
  );
  const country = countryOf(form, countries.reply ?? []);
  // Nothing is called missing before the customer wants to save.
  const [isChecked, setChecked] = useState(false);
  const missing = findMissing(form, country);
  const {send, isSaving} = useShippingSave(params);

  const save = () => {
    setChecked(true);
    if (country && missing.length === 0) {
      void send(form, country);
    }
  };
  return {form, setForm, countries, country, missing: isChecked ? missing : [], isSaving, save};
}
