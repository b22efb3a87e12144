import {useEffect, useEffectEvent, useState} from 'react';

import {deviceInfo} from '@/device/deviceInfo';
import {useNotice} from '@/hooks/useNotice';
import type {AddressFieldsParams} from '@/navigation/params';
import type {AddressSetting} from '@/records/address';
import {
  addAddressAction,
  addressSettingAction,
  updateAddressAction,
} from '@/store/addresses/addressRequests';
import {setAddressSettings} from '@/store/addresses/addressesSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

import {
  type AddressForm,
  findMissing,
  fromAddress,
  initialAddressFieldsData,
  withAnswers,
  withSettings,
} from './addressForm';
import {getFinalData} from './addressPayload';
import {useNewAddress} from './useNewAddress';

function firstForm(params: NonNullable<AddressFieldsParams>, ownNumber: string, label: string) {
  const point = params.currentLocation ?? initialAddressFieldsData.currentLocation;
  const {latitude, longitude} = point;
  const form: AddressForm = {
    ...initialAddressFieldsData,
    Neighbourhood: params.region_name ?? '',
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
  const settings = useAppSelector(state => state.addresses.AddressSettings);
  const [form, setForm] = useState(() => firstForm(params, ownNumber, homeLabel));
  // Nothing is called missing before the customer wants to save.
  const [isChecked, setChecked] = useState(false);
  const missing = isChecked ? findMissing(form) : {};
  const [isSaving, setSaving] = useState(false);
  const finish = useNewAddress(params);
  const edited = params.addressObject;

  const [areSettingsIn, setSettingsIn] = useState(false);
  const takeSettings = useEffectEvent((items: AddressSetting[]) => {
    dispatch(setAddressSettings(items));
    setForm(current => withAnswers(withSettings(current, items), edited?.items));
    setSettingsIn(true);
  });
  useEffect(() => {
    // Without the questions the form still does its work.
    dispatch(addressSettingAction({language_id}))
      .unwrap()
      .then(
        ({data}) => takeSettings(data?.items ?? []),
        () => {},
      );
  }, [dispatch, language_id]);

  const send = async () => {
    const body = getFinalData(form, {
      language_id,
      ownNumber,
      hasSettings: settings.length > 0,
      address_id: edited?.id,
    });
    if (edited) {
      const answer = await dispatch(updateAddressAction(body));
      if (updateAddressAction.fulfilled.match(answer) && answer.payload.data) {
        finish.updated(answer.payload.message_en);
      } else if (updateAddressAction.rejected.match(answer)) {
        notify(answer.error.message ?? '', {isDismissible: true});
      }
      return;
    }
    const answer = await dispatch(addAddressAction({...body, AppVersion: deviceInfo.appVersion}));
    if (addAddressAction.rejected.match(answer)) {
      notify(answer.error.message ?? '', {isDismissible: true});
    } else if (answer.payload.data) {
      await finish.added(answer.payload, form);
    }
  };
  /** False while something is missing. */
  const save = (): boolean => {
    setChecked(true);
    if (Object.keys(findMissing(form)).length > 0) {
      return false;
    }
    setSaving(true);
    void send().finally(() => setSaving(false));
    return true;
  };
  return {form, setForm, missing, isSaving, areSettingsIn, save};
}
