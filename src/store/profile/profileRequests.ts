import type {Customer} from '@/records/customer';
import {ApiClient} from '@/services/api/ApiClient';
import type {ApiError} from '@/services/api/errors';
import {createRequestAction} from '@/store/createRequestAction';

/** The back end may leave out whatever it does not know. */
export type CustomerProfile = Partial<Customer>;

type Country = {id?: number | null; country_name?: string};
export type ProfileUpdate = Partial<
  Pick<CustomerProfile, 'email_id' | 'first_name' | 'last_name' | 'QMID' | 'gender'>
> & {
  date_of_birth?: string | null;
  nationality?: number | null | Country;
  partial_update?: boolean;
  program_id?: number;
};

export type EmailCodeReply = {success?: boolean; message_en?: string};

export const getUserProfile = createRequestAction<{data?: CustomerProfile}, void, 'profile/get'>(
  'profile/get',
  async () => (await ApiClient.post('customer/profile/get')).data,
);

export const updateUserProfile = createRequestAction<
  {message_en?: string; customer_name: string},
  ProfileUpdate,
  'profile/update'
>('profile/update', async ({nationality, ...update}) => {
  const body = {
    ...update,
    nationality: (typeof nationality === 'object' && nationality?.id) || nationality,
  };
  const {data} = await ApiClient.post('customer/profile/update', body);
  const names = [update.first_name, update.last_name];
  return {...data, customer_name: names.filter(Boolean).join(' ')};
});

export const deleteUser = createRequestAction<{message?: string}, void>(
  'profile/delete',
  async () => (await ApiClient.post('customer/profile/delete')).data,
);

/** Rejected with the refusal's own answer, which says more than the error does. */
const createEmailAction = <Fields extends {email: string}>(type: string, path: string) =>
  createRequestAction<EmailCodeReply, Fields>(type, async (fields, {rejectWithValue}) => {
    try {
      return (await ApiClient.post(path, fields)).data;
    } catch (error) {
      const refusal = error as ApiError;
      return rejectWithValue(
        typeof refusal === 'string'
          ? {message: refusal}
          : (refusal.response?.data ?? {message: refusal.message}),
      );
    }
  });

export const sendVerificationOtp = createEmailAction<{email: string}>(
  'profile/email/otp/send',
  'customer/profile/email/otp/send',
);
export const emailVerify = createEmailAction<{email: string; otp: string}>(
  'profile/email/otp/verify',
  'customer/profile/email/otp/verify',
);
