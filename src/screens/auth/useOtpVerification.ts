import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';
import {Keyboard} from 'react-native';

import {haptic} from '@/device/haptics';
import {smsCode} from '@/device/smsCode';
import {leaveAuth} from '@/hooks/moves';
import type {AuthParams} from '@/navigation/params';
import AnalyticService from '@/services/analytics/AnalyticService';
import {setToast} from '@/store/app/appSlice';
import {loginOtpVerificationAction, registerOtpVerification} from '@/store/auth/signInRequests';
import {useAppDispatch} from '@/store/hooks';
import {setHomeIsLoading} from '@/store/listing/filterSlice';
import {setCustomerMobileAction} from '@/store/splash/splashSlice';
import {text} from '@/store/splash/texts';

import {sendCode, type SentCode} from './sendCode';
import {useCodeCheck} from './shared/useCodeCheck';
import {nearLocation, reportSignedIn, setFavouriteList} from './signedInSteps';

/** Long enough to see the code that the message filled in. */
const READ_PAUSE_MS = 1000;

const refusalOf = ({message}: {message?: string}) =>
  message || text('invalid_otp', 'Invalid OTP. Please try again.');

/** The code page: proves the number, then signs in or leads on to the registration. */
export function useOtpVerification() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const {updatedPayload, islogin, fromBasket} = useRoute<RouteProp<AuthParams, 'Otp'>>().params;
  // Another code may be for something else: the account can be gone by now.
  const [sent, setSent] = useState<SentCode>({updatedPayload, islogin: islogin === true});
  const [isSending, setSending] = useState(false);
  const {phone_number, country_mobile_code} = sent.updatedPayload;

  async function signIn(otp: string): Promise<string | null> {
    const outcome = await dispatch(
      loginOtpVerificationAction({...sent.updatedPayload, otp, AddressVersion: 0}),
    );
    if (loginOtpVerificationAction.rejected.match(outcome)) {
      return refusalOf(outcome.error);
    }
    void nearLocation();
    dispatch(setHomeIsLoading(true));
    void setFavouriteList();
    leaveAuth();
    dispatch(setCustomerMobileAction({code: country_mobile_code, number: phone_number}));
    void reportSignedIn('login');
    return null;
  }

  async function confirmNumber(otp: string): Promise<string | null> {
    const payload = {...sent.updatedPayload, location_id: undefined};
    const outcome = await dispatch(
      registerOtpVerification({...payload, otp, AddressVersion: undefined}),
    );
    if (registerOtpVerification.rejected.match(outcome)) {
      return refusalOf(outcome.error);
    }
    navigation.navigate('AuthProfile', {
      MobileNumber: phone_number,
      payload: sent.updatedPayload,
      fromBasket,
    });
    dispatch(setToast({type: 'success', text1: outcome.payload.data.message_en}));
    return null;
  }

  const check = useCodeCheck(otp => {
    haptic('impactLight');
    return sent.islogin ? signIn(otp) : confirmNumber(otp);
  });

  useEffect(() => AnalyticService.recordEvent('otp_screen_viewed'), []);

  const verify = useEffectEvent((code: string) => void check.verify(code));
  const fillIn = useEffectEvent((code: string) => {
    Keyboard.dismiss();
    check.enter(code);
  });
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stop = smsCode.onMessage(message => {
      const [code] = /\d{6}/.exec(message) ?? [];
      if (code) {
        fillIn(code);
        clearTimeout(timer);
        timer = setTimeout(() => verify(code), READ_PAUSE_MS);
      }
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, []);

  // Back from the registration form, the number can be proved again.
  const startAgain = useEffectEvent(() => check.startAgain());
  useEffect(() => navigation.addListener('focus', () => startAgain()), [navigation]);

  return {
    ...check,
    payload: sent.updatedPayload,
    isBusy: check.isChecking || isSending,
    resend: async (): Promise<boolean> => {
      check.enter('');
      setSending(true);
      const next = await sendCode(sent.updatedPayload);
      setSending(false);
      setSent(next ?? sent);
      return next !== null;
    },
  };
}
