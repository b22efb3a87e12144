import {useEffect, useEffectEvent, useState} from 'react';

import {useCountdown} from '@/hooks/useCountdown';
import type {LoginPayload} from '@/records/routes/signIn';
import AnalyticService from '@/services/analytics/AnalyticService';
import type {PhoneNumberEntry} from '@/store/auth/loginPayload';
import {useAppSelector} from '@/store/hooks';

import {authEvents} from './authEvents';

type Resend = (onEnd: (isSent: boolean) => void) => Promise<void>;

const USUAL_SECONDS = 300;

const entryOf = ({country_mobile_code, phone_number}: LoginPayload): PhoneNumberEntry => ({
  countryCode: country_mobile_code.replace('+', ''),
  mobile: phone_number,
  isValid: true,
});

/** Counts down until the customer may ask for another code. */
export function useResend(payload: LoginPayload, resend: Resend) {
  const wait = useAppSelector(state => state.splash.splashData.resend_otp_timer) || USUAL_SECONDS;
  const [endsAt, setEndsAt] = useState(() => Date.now() + wait * 1000);
  const secondsLeft = useCountdown(endsAt);
  const hasExpired = secondsLeft === 0;

  const reportExpiry = useEffectEvent(() =>
    AnalyticService.recordEvent('resend_timer_expired', null, {screen_type: 'otp'}),
  );
  useEffect(() => {
    if (hasExpired) {
      reportExpiry();
    }
  }, [hasExpired]);

  return {
    secondsLeft,
    pressResend: async () => {
      const events = authEvents('otp', entryOf(payload));
      events.record('resend_otp_click');
      await resend(isSent => {
        events.record(isSent ? 'resend_otp_success' : 'resend_otp_failure');
        if (isSent) {
          setEndsAt(Date.now() + wait * 1000);
        }
      });
    },
  };
}
