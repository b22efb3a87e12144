import type {LanguageId} from '@/constants/enumerations';
import {addressSchema} from '@/records/address';
import {question, unread} from '@/records/common';
import {customer, type Gender} from '@/records/customer';
import {route, sends} from '@/records/route';
import {converted, type Id, needed, orElse, record, text} from '@/records/shape';

/** Asks for a one-time code; the code page sends it again with the code. */
export type LoginPayload = {
  country_mobile_code: string;
  phone_number: string;
  country_id: number;
  currency_code: string;
  language_id: LanguageId;
  /** The sealed mark that the SMS has to carry for the phone to hand it to the app. */
  hash_key: string;
  device_os: string;
  ishuawei: false;
  AppVersion: string;
  country_code: Id;
};

/** A field without a value keeps the client from adding the delivery point's own. */
type WithoutPlace = {location_id: undefined};

export type Registration = WithoutPlace & {
  country_mobile_code: string;
  country_id: number;
  firstname: string;
  lastname: string;
  mobile_number: string;
  email: string;
  AppVersion: string;
  date_of_birth: string | null;
  nationality: number | null;
  gender: Gender | null;
  referral_code: string | null;
};

const userData = orElse(customer, {});

/** Refused with the code "302" when no account has this number. */
export const loginCodeSend = route({
  method: 'POST',
  path: 'customer/login/v4/otp/send',
  body: sends<LoginPayload>(),
  reply: unread,
});

export const loginCodeCheck = route({
  method: 'POST',
  path: 'customer/login/v4/otp/verification',
  body: sends<LoginPayload & {otp: string; AddressVersion: 0}>(),
  reply: record({token: needed(text), userData, addressSchema}),
});

export const registrationCodeSend = route({
  method: 'POST',
  path: 'customer/otp/registration/v2/send',
  body: sends<LoginPayload & WithoutPlace>(),
  reply: unread,
});

export const registrationCodeCheck = route({
  method: 'POST',
  path: 'customer/otp/registration/v2/verification',
  body: sends<LoginPayload & WithoutPlace & {otp: string}>(),
  reply: unread,
});

/**
 * Succeeds with a token, or with a question about a referral code that nobody has. With the customer's
 * record alone the account exists, and its owner has yet to sign in.
 */
export const registration = route({
  method: 'POST',
  path: 'customer/v4/registration',
  body: sends<Registration & {password: string; passwordc: string}>(),
  reply: converted(record({token: text, userData, referralCodeConfirmation: question}), reply =>
    reply.token || reply.referralCodeConfirmation || Object.values(reply.userData).some(Boolean)
      ? reply
      : undefined,
  ),
});
