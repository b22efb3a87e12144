import {type RouteProp, useRoute} from '@react-navigation/native';
import {useState} from 'react';
import {Keyboard} from 'react-native';

import {haptic} from '@/device/haptics';
import {returnTo} from '@/hooks/moves';
import {useCountdown} from '@/hooks/useCountdown';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import type {RootParams} from '@/navigation/params';

import {useEmailCode} from './useEmailCode';

const DIGITS = 6;
const RESEND_MS = 300_000;

/** Takes the code that was sent to an e-mail address; a right one leads back to the profile. */
export function useEmailVerification() {
  const text = useText();
  const goBack = useGoBack();
  const emailCode = useEmailCode();
  const {email, isFromHomeScreen} =
    useRoute<RouteProp<RootParams, 'EmailVarificationScreen'>>().params.params;
  const [code, setCode] = useState('');
  const [isWrong, setWrong] = useState(false);
  const [endsAt, setEndsAt] = useState(() => Date.now() + RESEND_MS);

  const enter = (next: string) => {
    setCode(next);
    setWrong(false);
  };

  const leave = () => {
    emailCode.showSuccess(
      text('verify_email', 'Email Verify'),
      text('you_email_is_verified_now', 'You email is verified now'),
    );
    if (isFromHomeScreen) {
      returnTo('Private', 'ProfileDetails', {isEmailUpdated: true});
    } else {
      goBack();
    }
  };

  const verifyOtp = async () => {
    if (code.length !== DIGITS) {
      emailCode.showError(text('please_enter_otp', 'Plase enter 6 digits OTP'));
      return;
    }
    haptic('impactLight');
    Keyboard.dismiss();
    await emailCode.verify(email, code, {onDone: leave, onFailed: () => setWrong(true)});
  };

  const resend = () => {
    haptic('impactLight');
    return emailCode.send(email, {
      onDone: ({message_en}) => {
        enter('');
        setEndsAt(Date.now() + RESEND_MS);
        emailCode.showSuccess(
          text('email_sent', 'Email Sent!'),
          message_en || text('email_sent_content', 'OTP sent to your email successfully'),
        );
      },
    });
  };

  return {
    email,
    code,
    enter,
    isWrong,
    isSending: emailCode.isSending,
    isVerifying: emailCode.isVerifying,
    secondsLeft: useCountdown(endsAt),
    verifyOtp,
    resend,
  };
}
