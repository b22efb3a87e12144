import {type Flag, unread, yes} from '@/records/common';
import {customer, type Gender, preference} from '@/records/customer';
import {route, sends} from '@/records/route';
import {converted, type Id, list, needed, record, text} from '@/records/shape';

/** Any field may be missing, but not all: a form filled from nothing would be saved over the profile. */
const profile = converted(customer, found => (Object.keys(found).length > 0 ? found : undefined));

export const profileGet = route({
  method: 'POST',
  path: 'customer/profile/get',
  reply: record({data: needed(profile)}),
});

export const profileUpdate = route({
  method: 'POST',
  path: 'customer/profile/update',
  body: sends<{
    email_id?: string;
    first_name?: string;
    last_name?: string;
    QMID?: string;
    gender?: Gender | null;
    date_of_birth?: string | null;
    /** A country's id; a country without one travels as it is. */
    nationality?: number | null | {id?: number | null; country_name?: string};
    partial_update?: boolean;
    program_id?: number;
  }>(),
  reply: unread,
});

/** Only an answer with a message means that the account is gone. */
export const profileDelete = route({
  method: 'POST',
  path: 'customer/profile/delete',
  reply: record({message: needed(text)}),
});

const emailCodeReply = record({
  success: needed(yes),
  message_en: text,
});

export const emailCodeSend = route({
  method: 'POST',
  path: 'customer/profile/email/otp/send',
  body: sends<{email: string}>(),
  reply: emailCodeReply,
});

export const emailCodeCheck = route({
  method: 'POST',
  path: 'customer/profile/email/otp/verify',
  body: sends<{email: string; otp: string}>(),
  reply: emailCodeReply,
});

const preferencesReply = record({data: record({preferences: list(preference)})});

export const preferencesGet = route({
  method: 'GET',
  path: 'customer/notifications/preferences',
  reply: preferencesReply,
});

/** The reply may lack the new list. */
export const preferenceUpdate = route({
  method: 'POST',
  path: 'customer/notifications/preferences',
  body: sends<{subscription: {id: Id; status: Flag}}>(),
  reply: preferencesReply,
});
