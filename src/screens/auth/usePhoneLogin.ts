import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useEffect, useState} from 'react';

import {haptic} from '@/device/haptics';
import type {AuthParams} from '@/navigation/params';
import AnalyticService from '@/services/analytics/AnalyticService';
import {getMobileCountryCodeListAction} from '@/store/app/appRequests';
import {HOME_PHONE_COUNTRY} from '@/store/app/phoneCountries';
import {buildLoginPayload, type PhoneNumberEntry} from '@/store/auth/loginPayload';
import {useAppDispatch, useReadState} from '@/store/hooks';

import {authEvents} from './authEvents';
import {useSendCode} from './useSendCode';

const NOTHING: PhoneNumberEntry = {countryCode: '', mobile: '', isValid: false};

/** The login page: takes a phone number, sends it a code and opens the code page. */
export function usePhoneLogin() {
  const navigation = useNavigation();
  const fromBasket =
    useRoute<RouteProp<AuthParams, 'AuthPhoneLogin'>>().params?.fromBasket === true;
  const [entry, setEntry] = useState(NOTHING);
  const [hasPressed, setPressed] = useState(false);
  const readState = useReadState();
  const dispatch = useAppDispatch();
  const {sendCode, isSending} = useSendCode();

  const buildPayload = async () => {
    const {countryMobileCodeList} = readState().app;
    if (
      entry.countryCode !== HOME_PHONE_COUNTRY.callingCode &&
      countryMobileCodeList.length === 0
    ) {
      // Only the list has the id of the number's country, and under another one nobody would be found.
      await dispatch(getMobileCountryCodeListAction());
    }
    return buildLoginPayload(readState(), entry);
  };

  useEffect(() => AnalyticService.recordEvent('login_screen_viewed'), []);

  return {
    isSending,
    showError: hasPressed && !entry.isValid,
    handlePhoneChange: (next: PhoneNumberEntry) => {
      setEntry(next);
      setPressed(false);
    },
    handleSubmit: async () => {
      const events = authEvents('login', entry);
      events.record('login_continue_click');
      setPressed(true);
      if (!entry.isValid) {
        return;
      }
      haptic('impactLight');
      await sendCode({
        payload: buildPayload,
        events,
        onSent: sent => navigation.navigate('Otp', {...sent, fromBasket}),
      });
    },
  };
}
