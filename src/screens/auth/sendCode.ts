import {haptic} from '@/device/haptics';
import {showSystemAlert} from '@/device/systemAlert';
import {getStore} from '@/services/storeAccess';
import {setToast} from '@/store/app/appSlice';
import {type LoginPayload, toRegistrationPayload} from '@/store/auth/loginPayload';
import {loginOtpSendAction, registerOtpSendAction} from '@/store/auth/signInRequests';
import {setResponseTextToShow} from '@/store/common/commonSlice';
import {text} from '@/store/splash/texts';

import type {AuthEvents} from './authEvents';

/** A code on its way to a phone, and what it is good for: signing in, or else registering. */
export type SentCode = {updatedPayload: LoginPayload; islogin: boolean};

/** The back end's way of saying that no account has the number. */
const NO_ACCOUNT = '302';

async function registerSendOtp(
  payload: LoginPayload,
  events?: AuthEvents,
): Promise<SentCode | null> {
  const store = getStore();
  const updatedPayload = await toRegistrationPayload(payload);
  const outcome = await store.dispatch(registerOtpSendAction(updatedPayload));
  if (registerOtpSendAction.rejected.match(outcome)) {
    events?.recordFailure('register_otp_send_failure', outcome.error);
    store.dispatch(setToast({type: 'error', text1: outcome.error.message}));
    return null;
  }
  events?.record('register_otp_send_success');
  return {updatedPayload, islogin: false};
}

/**
 * Sends a code for signing in or, to a number without an account, for registering. The customer
 * learns of a refusal here; the result is null then.
 */
export async function sendCode(
  payload: LoginPayload,
  events?: AuthEvents,
): Promise<SentCode | null> {
  const store = getStore();
  const outcome = await store.dispatch(loginOtpSendAction(payload));
  if (loginOtpSendAction.fulfilled.match(outcome)) {
    store.dispatch(setResponseTextToShow(outcome.payload.message_en));
    return {updatedPayload: payload, islogin: true};
  }
  events?.recordFailure('login_otp_send_failure', outcome.error);
  haptic('notificationError');
  if (outcome.error.code === NO_ACCOUNT) {
    events?.record('register_otp_send_triggered');
    return registerSendOtp(payload, events);
  }
  showSystemAlert({
    title: text('Sorry', 'Sorry'),
    message: outcome.error.message,
    buttons: [{text: text('OK', 'OK')}],
    cancellable: true,
  });
  return null;
}
