import {type RouteProp, useRoute} from '@react-navigation/native';
import {useState} from 'react';
import {Keyboard} from 'react-native';

import {haptic} from '@/device/haptics';
import {returnTo} from '@/hooks/moves';
import {useCountdown} from '@/hooks/useCountdown';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import type {RootParams} from '@/navigation/params';

import {useEmailCode} from './shared/useEmailCode';

const DIGITS = 6;
const RESEND_MS = 300_000;

/** A code that was sent to an address, and what comes after it. */
export function useEmailVerification() {
  const text = useText();
  const goBack = useGoBack();
  const emailCode = useEmailCode();
  const {email, isFromHomeScreen} =
    useRoute<RouteProp<RootParams, 'EmailVarificationScreen'>>().params.params;
  const [code, setCode] = useState('');
  const [isWrong, setWrong] = useState(false);
  const [busy, setBusy] = useState<'verifying' | 'sending' | null>(null);
  const [endsAt, setEndsAt] = useState(() => Date.now() + RESEND_MS);

  const enter = (next: string) => {
    setCode(next);
    setWrong(false);
  };

  const verifyOtp = async () => {
    if (code.length !== DIGITS) {
      emailCode.showError(text('please_enter_otp', 'Plase enter 6 digits OTP'));
      return;
    }
    setBusy('verifying');
    haptic('impactLight');
    Keyboard.dismiss();
    const isRight = (await emailCode.verify(email, code)) !== null;
    setBusy(null);
    setWrong(!isRight);
    if (!isRight) {
      return;
    }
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

  const resend = async () => {
    haptic('impactLight');
    setBusy('sending');
    const reply = await emailCode.send(email);
    setBusy(null);
    if (reply) {
      enter('');
      setEndsAt(Date.now() + RESEND_MS);
      emailCode.showSuccess(
        text('email_sent', 'Email Sent!'),
        reply.message_en || text('email_sent_content', 'OTP sent to your email successfully'),
      );
    }
  };

  return {
    email,
    code,
    enter,
    isWrong,
    busy,
    secondsLeft: useCountdown(endsAt),
    verifyOtp,
    resend,
  };
}
