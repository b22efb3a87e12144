import {useEffect, useState} from 'react';

import {useLoad} from '@/hooks/useLoad';
import {useNotice} from '@/hooks/useNotice';
import {useSend} from '@/hooks/useSend';
import type {AddressFieldsParams} from '@/navigation/params';
import {selectAddresses, setAddressSettings} from '@/store/addresses/addressesSlice';
import {addressSettingAction} from '@/store/addresses/addressRequests';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

import {
  type AddressForm,
  answersAt,
  findMissing,
  fromAddress,
  initialAddressFieldsData,
  isSamePoint,
  itemsOf,
  withoutFormerPlace,
  withPoint,
  withQuestions,
} from './addressForm';
import {getFinalData} from './addressPayload';
import {typedForms} from './typedForms';
import {useNewAddress} from './useNewAddress';

function firstForm(params: NonNullable<AddressFieldsParams>, ownNumber: string, label: string) {
  const point = params.currentLocation ?? initialAddressFieldsData.currentLocation;
  const {latitude, longitude} = point;
  const Neighbourhood = params.region_name ?? '';
  const typed = typedForms.get(params.mapKey ?? '');
  if (typed) {
    const moved = {...withPoint(typed, {latitude, longitude}), Neighbourhood};
    // The door of a new address is marked anew once its pin has moved: it may be another place.
    const isElsewhere = !params.addressObject && !isSamePoint(typed.currentLocation, point);
    return isElsewhere ? {...moved, currentLocationEntry: moved.currentLocation} : moved;
  }
  const form: AddressForm = {
    ...initialAddressFieldsData,
    Neighbourhood,
    currentLocation: {latitude, longitude},
    // Until the customer says otherwise the entrance is where the address is.
    currentLocationEntry: {latitude, longitude},
    Address_label: label,
    Phone: ownNumber,
  };
  return params.addressObject ? fromAddress(form, params.addressObject) : form;
}

/** The form's data: what is asked, what the customer has said, and what became of it. */
export function useAddressForm(params: NonNullable<AddressFieldsParams>, homeLabel: string) {
  const dispatch = useAppDispatch();
  const notify = useNotice();
  const language_id = useAppSelector(state => state.app.languageId);
  const ownNumber = useAppSelector(state => state.auth.userData.mobile_number) ?? '';
  const settings = useAppSelector(state => selectAddresses(state).AddressSettings);
  const [form, setForm] = useState(() => firstForm(params, ownNumber, homeLabel));
  // Nothing is called missing before the customer wants to save.
  const [isChecked, setChecked] = useState(false);
  const missing = isChecked ? findMissing(form) : {};
  const {send, isBusy} = useSend();
  const {adding, updating} = useNewAddress(params);
  const edited = params.addressObject;
  const {mapKey} = params;
  useEffect(() => {
    if (mapKey) {
      typedForms.set(mapKey, form);
    }
  }, [mapKey, form]);

  // A failure is not shown: the form also works without the country's questions.
  const questions = useLoad(async signal => {
    const {data} = await dispatch(addressSettingAction({language_id}, {signal})).unwrap();
    const items = data?.items ?? [];
    dispatch(setAddressSettings(items));
    setForm(current => withQuestions(current, items, edited));
  }, language_id);
  const areSettingsIn = questions.status === 'ready';

  /** False while something is missing. */
  const save = (): boolean => {
    setChecked(true);
    if (Object.keys(findMissing(form)).length > 0) {
      return false;
    }
    const hasSettings = settings.length > 0;
    const told = edited ? withoutFormerPlace(form, edited) : form;
    const body = getFinalData(told, {language_id, ownNumber, hasSettings, address_id: edited?.id});
    const isAsked = areSettingsIn || itemsOf(form).length > 0;
    if (edited && !isAsked && edited.type === form.address_type) {
      // Nobody was asked anew, so the earlier answers hold.
      body.items = answersAt(form.currentLocation, edited);
    }
    const onFailed = (message: string) => notify(message, {isDismissible: true});
    void (edited ? send({...updating(body), onFailed}) : send({...adding(body, form), onFailed}));
    return true;
  };
  return {form, setForm, missing, isSaving: isBusy, areSettingsIn, save};
}
