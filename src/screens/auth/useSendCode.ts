import type {SerializedError} from '@reduxjs/toolkit';

import {haptic} from '@/device/haptics';
import {useNotice} from '@/hooks/useNotice';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {LoginPayload} from '@/records/routes/signIn';
import {toRegistrationPayload} from '@/store/auth/loginPayload';
import {loginOtpSendAction, registerOtpSendAction} from '@/store/auth/signInRequests';
import {setResponseTextToShow} from '@/store/common/commonSlice';
import {useAppDispatch} from '@/store/hooks';
import type {AppThunk} from '@/store/store';

import type {AuthEvents} from './authEvents';

/** A code on its way to a phone, and what it is good for: signing in, or else registering. */
export type SentCode = {updatedPayload: LoginPayload; islogin: boolean};

type Outcome = SentCode | {refusal: SerializedError};

/** The back end's way of saying that no account has the number. */
const NO_ACCOUNT = '302';

const registerSendOtp =
  (payload: LoginPayload, events?: AuthEvents): AppThunk<Promise<Outcome>> =>
  async dispatch => {
    const updatedPayload = await toRegistrationPayload(payload);
    const outcome = await dispatch(registerOtpSendAction(updatedPayload));
    if (registerOtpSendAction.rejected.match(outcome)) {
      events?.recordFailure('register_otp_send_failure', outcome.error);
      return {refusal: outcome.error};
    }
    // A sign-in code's answer may still be there, for the number that was typed before.
    dispatch(setResponseTextToShow(''));
    events?.record('register_otp_send_success');
    return {islogin: false, updatedPayload};
  };

const loginSendOtp =
  (payload: LoginPayload, events?: AuthEvents): AppThunk<Promise<Outcome>> =>
  async dispatch => {
    const outcome = await dispatch(loginOtpSendAction(payload));
    if (loginOtpSendAction.fulfilled.match(outcome)) {
      dispatch(setResponseTextToShow(outcome.payload.message_en));
      return {islogin: true, updatedPayload: payload};
    }
    events?.recordFailure('login_otp_send_failure', outcome.error);
    haptic('notificationError');
    if (outcome.error.code !== NO_ACCOUNT) {
      return {refusal: outcome.error};
    }
    events?.record('register_otp_send_triggered');
    return dispatch(registerSendOtp(payload, events));
  };

type Order = {
  payload: () => LoginPayload | Promise<LoginPayload>;
  events?: AuthEvents;
  onSent: (sent: SentCode) => void;
  /** The customer has been told why. */
  onRefused?: () => void;
};

/** Sends a code for signing in or, to a number without an account, for registering. */
export function useSendCode() {
  const text = useText();
  const notice = useNotice();
  const dispatch = useAppDispatch();
  const {send, isBusy} = useSend();

  const sendCode = ({payload, events, onSent, onRefused}: Order) =>
    send({
      request: async () => dispatch(loginSendOtp(await payload(), events)),
      onDone: outcome => {
        if (!('refusal' in outcome)) {
          return onSent(outcome);
        }
        const {message = ''} = outcome.refusal;
        notice(message, {title: text('Sorry', 'Sorry'), isDismissible: true});
        return onRefused?.();
      },
    });
  return {sendCode, isSending: isBusy};
}
