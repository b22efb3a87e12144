import {Hono} from 'hono';

import {readNumber, readText, type TownEnv} from '@dev-backend/asked';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {
  accountsIn,
  customerRecord,
  findByEmail,
  isEmail,
  readGender,
} from '@dev-backend/town/accounts';
import {checkCode, sendCode} from '@dev-backend/town/codes';
import {preferenceList, preferencesIn} from '@dev-backend/town/preferences';
import {say} from '@dev-backend/words';

import {
  emailCodeCheck,
  emailCodeSend,
  preferencesGet,
  preferenceUpdate,
  profileDelete,
  profileGet,
  profileUpdate,
} from '@/records/routes/profile';

/** A customer's profile, e-mail address and notification preferences. */
export const profileRoutes = new Hono<TownEnv>();

serveCustomer(profileRoutes, profileGet, asked => ({data: customerRecord(asked.account, asked)}));

const SAVED = ['Your profile is saved.', 'تم حفظ ملفك الشخصي.'] as const;
const DELETED = ['Your account is deleted.', 'تم حذف حسابك.'] as const;
const BAD_EMAIL = ['This is not an e-mail address.', 'هذا ليس بريداً إلكترونياً.'] as const;
const TAKEN = ['Another account has this e-mail.', 'هذا البريد الإلكتروني لحساب آخر.'] as const;

// Forms send all their fields; an empty one was not filled in and leaves what is stored.
serveCustomer(profileRoutes, profileUpdate, (asked, context) => {
  const {account, fields, world} = asked;
  const email = readText(fields.email_id).toLowerCase();
  if (email && !isEmail(email)) {
    return refuse(context, 400, BAD_EMAIL);
  }
  if (email && (findByEmail(world, email) ?? account) !== account) {
    return refuse(context, 400, TAKEN);
  }
  account.is_email_verified &&= !email || email === account.email;
  account.email = email || account.email;
  account.first_name = readText(fields.first_name) || account.first_name;
  account.last_name = readText(fields.last_name) || account.last_name;
  account.member_number = readText(fields.QMID) || account.member_number;
  account.date_of_birth = readText(fields.date_of_birth).slice(0, 10) || account.date_of_birth;
  account.nationality_id = readNumber(fields.nationality) ?? account.nationality_id;
  account.gender = readGender(fields.gender) ?? account.gender;
  return {message_en: say(SAVED, asked)};
});

serveCustomer(profileRoutes, profileDelete, asked => {
  delete accountsIn(asked.world)[asked.account.id];
  return {message: say(DELETED, asked)};
});

serveCustomer(profileRoutes, emailCodeSend, asked => {
  const {fields, world} = asked;
  const email = readText(fields.email).toLowerCase();
  if (!isEmail(email)) {
    return {success: false, message_en: say(BAD_EMAIL, asked)};
  }
  sendCode(world, 'email', email);
  const text = say([`We have sent a code to ${email}.`, `أرسلنا رمزاً إلى ${email}.`], asked);
  return {success: true, message_en: text};
});

serveCustomer(profileRoutes, emailCodeCheck, asked => {
  const {account, fields, world} = asked;
  const email = readText(fields.email).toLowerCase();
  const reason = checkCode(world, 'email', email, readText(fields.otp));
  if (reason) {
    return {success: false, message_en: say(reason, asked)};
  }
  account.email = email;
  account.is_email_verified = true;
  const text = say(['Your e-mail is verified.', 'تم التحقق من بريدك الإلكتروني.'], asked);
  return {success: true, message_en: text};
});

serveCustomer(profileRoutes, preferencesGet, asked => ({
  data: {preferences: preferenceList(asked)},
}));

serveCustomer(profileRoutes, preferenceUpdate, asked => {
  const {account, fields, world} = asked;
  const {id, status} = (fields.subscription ?? {}) as {id?: number; status?: number};
  const choices = preferencesIn(world);
  choices[account.id] = {...choices[account.id], [Number(id)]: status === 1 ? 1 : 0};
  return {data: {preferences: preferenceList(asked)}};
});
