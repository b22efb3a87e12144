import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useEffect, useState} from 'react';

import {haptic} from '@/device/haptics';
import type {AuthParams} from '@/navigation/params';
import AnalyticService from '@/services/analytics/AnalyticService';
import {getStore} from '@/services/storeAccess';
import {buildLoginPayload, type PhoneNumberEntry} from '@/store/auth/loginPayload';

import {authEvents} from './authEvents';
import {sendCode} from './sendCode';

const NOTHING: PhoneNumberEntry = {countryCode: '', mobile: '', isValid: false};

/** The phone number that a code is sent to. */
export function usePhoneLogin() {
  const navigation = useNavigation();
  const fromBasket =
    useRoute<RouteProp<AuthParams, 'AuthPhoneLogin'>>().params?.fromBasket === true;
  const [entry, setEntry] = useState(NOTHING);
  const [hasPressed, setPressed] = useState(false);
  const [isSending, setSending] = useState(false);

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
      if (!entry.isValid || isSending) {
        return;
      }
      haptic('impactLight');
      setSending(true);
      const sent = await sendCode(await buildLoginPayload(getStore().getState(), entry), events);
      setSending(false);
      // Whoever has left meanwhile is not brought back.
      if (sent && navigation.isFocused()) {
        navigation.navigate('Otp', {...sent, fromBasket});
      }
    },
  };
}
