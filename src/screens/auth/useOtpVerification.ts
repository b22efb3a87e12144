import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';
import {Keyboard} from 'react-native';

import {type CodeCheck, useCodeCheck} from '@/components/form/useCodeCheck';
import {haptic} from '@/device/haptics';
import {smsCode} from '@/device/smsCode';
import {leaveAuth} from '@/hooks/moves';
import type {AuthParams} from '@/navigation/params';
import AnalyticService from '@/services/analytics/AnalyticService';
import {setToast} from '@/store/app/appSlice';
import {loginOtpVerificationAction, registerOtpVerification} from '@/store/auth/signInRequests';
import {withSessionSaved} from '@/store/auth/withSessionSaved';
import {useAppDispatch} from '@/store/hooks';
import {setHomeIsLoading} from '@/store/listing/filterSlice';
import {setFavouriteList} from '@/store/splash/setFavouriteList';
import {setCustomerMobileAction} from '@/store/splash/splashSlice';

import {nearLocation, reportSignedIn} from './signedInSteps';
import {type SentCode, useSendCode} from './useSendCode';

/** Long enough to see the code that the message filled in. */
const READ_PAUSE_MS = 1000;

/** The code page: proves the number, then signs in or leads on to the registration. */
export function useOtpVerification() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const {updatedPayload, islogin, fromBasket} = useRoute<RouteProp<AuthParams, 'Otp'>>().params;
  // A code that is sent again may be one for registering, if the account was deleted meanwhile.
  const [sent, setSent] = useState<SentCode>({updatedPayload, islogin: islogin === true});
  const {sendCode, isSending} = useSendCode();
  const {phone_number, country_mobile_code} = sent.updatedPayload;

  const signIn = (otp: string): CodeCheck<object> => ({
    request: () =>
      withSessionSaved(
        dispatch(
          loginOtpVerificationAction({...sent.updatedPayload, otp, AddressVersion: 0}),
        ).unwrap(),
      ),
    // Also after a step back: a customer who is signed in has no use for the sign-in pages.
    keep: () => {
      void dispatch(nearLocation());
      dispatch(setHomeIsLoading(true));
      void dispatch(setFavouriteList());
      leaveAuth();
      dispatch(setCustomerMobileAction({code: country_mobile_code, number: phone_number}));
      dispatch(reportSignedIn('login'));
    },
  });

  const confirmNumber = (otp: string): CodeCheck<{message_en?: string}> => ({
    request: () =>
      dispatch(
        registerOtpVerification({...sent.updatedPayload, location_id: undefined, otp}),
      ).unwrap(),
    onDone: ({message_en}) => {
      navigation.navigate('AuthProfile', {
        MobileNumber: phone_number,
        payload: sent.updatedPayload,
        fromBasket,
      });
      // Without words of its own, a toast tells of a failure.
      if (message_en) {
        dispatch(setToast({type: 'success', text1: message_en}));
      }
    },
  });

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
    resend: (onEnd: (isSent: boolean) => void) => {
      check.enter('');
      return sendCode({
        payload: () => sent.updatedPayload,
        onSent: next => {
          setSent(next);
          onEnd(true);
        },
        onRefused: () => onEnd(false),
      });
    },
  };
}
