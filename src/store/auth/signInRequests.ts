import {REGISTRATION_PASSWORD} from '@/constants/buildSettings';
import type {BodyOf} from '@/records/route';
import {
  loginCodeCheck,
  loginCodeSend,
  type Registration,
  registration,
  registrationCodeCheck,
  registrationCodeSend,
} from '@/records/routes/signIn';
import {ask} from '@/services/api/ask';
import {Cancelled} from '@/services/api/errors';
import {CODE, createRequestAction, createRouteAction} from '@/store/createRequestAction';
import type {RootState} from '@/store/store';

/**
 * A customer may leave a slow attempt and sign in with another one. The first answer is then
 * cancelled: its refusal would sign them out, its success would swap the account.
 */
function unlessOvertaken<Reply>(attempt: Promise<Reply>, getState: () => RootState) {
  const {token} = getState().auth;
  return attempt.finally(() => {
    if (getState().auth.token !== token) {
      throw new Cancelled();
    }
  });
}

export const loginOtpSendAction = createRouteAction('login/otpSend', loginCodeSend, CODE);

export const loginOtpVerificationAction = createRequestAction(
  'login/otpVerification',
  (body: BodyOf<typeof loginCodeCheck>, {getState}) =>
    unlessOvertaken(ask(loginCodeCheck, body, CODE), getState),
);

export const registerOtpSendAction = createRouteAction(
  'register/otpSend',
  registrationCodeSend,
  CODE,
);

export const registerOtpVerification = createRouteAction(
  'register/otpVerification',
  registrationCodeCheck,
  CODE,
);

export const registerAction = createRequestAction(
  'register/signup',
  (form: Registration, {getState}) => {
    // Added here, so that no action carries it.
    const password = REGISTRATION_PASSWORD;
    return unlessOvertaken(ask(registration, {...form, password, passwordc: password}), getState);
  },
);
