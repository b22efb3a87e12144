import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useEffect, useState} from 'react';

import {haptic} from '@/device/haptics';
import type {AuthParams} from '@/navigation/params';
import AnalyticService from '@/services/analytics/AnalyticService';
import {buildLoginPayload, type PhoneNumberEntry} from '@/store/auth/loginPayload';
import {useReadState} from '@/store/hooks';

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
  const {sendCode, isSending} = useSendCode();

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
        payload: () => buildLoginPayload(readState(), entry),
        events,
        onSent: sent => navigation.navigate('Otp', {...sent, fromBasket}),
      });
    },
  };
}
