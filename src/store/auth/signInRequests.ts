import {REGISTRATION_PASSWORD} from '@/constants/buildSettings';
import type {AddressSchema} from '@/records/address';
import type {Question} from '@/records/common';
import type {Customer} from '@/records/customer';
import {ApiClient} from '@/services/api/ApiClient';
import {createRequestAction} from '@/store/createRequestAction';

import type {LoginPayload} from './loginPayload';

export type SignInReply = {
  token?: string | null;
  userData?: Partial<Customer>;
  addressSchema?: AddressSchema;
  /** The referral code is unknown: nobody is registered until the customer has answered. */
  referralCodeConfirmation?: Question;
};
type Message = {message_en?: string};

/** A field without a value keeps the client from adding the delivery point's own. */
type RegistrationPayload = LoginPayload & {location_id: undefined};
type WithCode = {otp: string; AddressVersion: 0 | undefined};

export type Registration = {
  country_mobile_code: string;
  country_id: number;
  firstname: string;
  lastname: string;
  mobile_number: string;
  email: string;
  AppVersion: string;
  date_of_birth: string | null;
  nationality: number | null;
  gender: Customer['gender'];
  location_id: undefined;
  referral_code: string | null;
};

/** Rejected with the code "302" when no account has this number. */
export const loginOtpSendAction = createRequestAction<Message, LoginPayload>(
  'login/otpSend',
  async payload => (await ApiClient.post('customer/login/v4/otp/send', payload)).data,
);

export const loginOtpVerificationAction = createRequestAction<
  SignInReply,
  LoginPayload & WithCode,
  'login/otpVerification'
>(
  'login/otpVerification',
  async payload => (await ApiClient.post('customer/login/v4/otp/verification', payload)).data,
);

export const registerOtpSendAction = createRequestAction<{data: Message}, RegistrationPayload>(
  'register/otpSend',
  async payload => ({
    data: (await ApiClient.post('customer/otp/registration/v2/send', payload)).data,
  }),
);

export const registerOtpVerification = createRequestAction<
  {data: Message},
  RegistrationPayload & WithCode
>('register/otpVerification', async payload => ({
  data: (await ApiClient.post('customer/otp/registration/v2/verification', payload)).data,
}));

export const registerAction = createRequestAction<SignInReply, Registration, 'register/signup'>(
  'register/signup',
  async registration => {
    // Added here, so that no action carries it.
    const password = REGISTRATION_PASSWORD;
    const body = {...registration, password, passwordc: password};
    return (await ApiClient.post('customer/v4/registration', body)).data;
  },
);
