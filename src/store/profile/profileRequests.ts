import type {BodyOf} from '@/records/route';
import {
  emailCodeCheck,
  emailCodeSend,
  profileDelete,
  profileGet,
  profileUpdate,
} from '@/records/routes/profile';
import {ask} from '@/services/api/ask';
import {
  CODE,
  createRequestAction,
  createRouteAction,
  REPEATABLE,
} from '@/store/createRequestAction';

export type ProfileUpdate = BodyOf<typeof profileUpdate>;

export const getUserProfile = createRouteAction('profile/get', profileGet);

export const updateUserProfile = createRequestAction(
  'profile/update',
  async ({nationality, ...update}: ProfileUpdate) => {
    const body = {
      ...update,
      nationality: (typeof nationality === 'object' && nationality?.id) || nationality,
    };
    const reply = await ask(profileUpdate, body, REPEATABLE);
    const names = [update.first_name, update.last_name];
    return {...reply, customer_name: names.filter(Boolean).join(' ')};
  },
);

export const deleteUser = createRouteAction('profile/delete', profileDelete);

export const sendVerificationOtp = createRouteAction('profile/email/otp/send', emailCodeSend, CODE);

export const emailVerify = createRouteAction('profile/email/otp/verify', emailCodeCheck, CODE);
