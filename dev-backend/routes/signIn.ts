import {type Context, Hono} from 'hono';

import {type Asked, readNumber, readText, type TownEnv} from '@dev-backend/asked';
import {refuse} from '@dev-backend/refuse';
import {serve} from '@dev-backend/serve';
import {
  type Account,
  accountsIn,
  customerRecord,
  findByEmail,
  isEmail,
  readGender,
} from '@dev-backend/town/accounts';
import {addressSchema} from '@dev-backend/town/addresses';
import {checkCode, sendCode, useConfirmation} from '@dev-backend/town/codes';
import {findDialCode, HOME_DIAL_CODE} from '@dev-backend/town/countries';
import {say} from '@dev-backend/words';

import type {Question} from '@/records/common';
import {
  loginCodeCheck,
  loginCodeSend,
  registration,
  registrationCodeCheck,
  registrationCodeSend,
} from '@/records/routes/signIn';

/** From a phone number to a signed-in customer. */
export const signInRoutes = new Hono<TownEnv>();

const UNKNOWN = [
  'There is no account with this number yet.',
  'لا يوجد حساب بهذا الرقم بعد.',
] as const;
const KNOWN = [
  'This number has an account. Sign in instead.',
  'لهذا الرقم حساب. سجّل الدخول بدلاً من ذلك.',
] as const;
const BAD_NUMBER = ['This is not a mobile number.', 'هذا ليس رقم هاتف محمول.'] as const;
const SENT = ['We have sent you a code by SMS.', 'أرسلنا لك رمزاً في رسالة نصية.'] as const;

function readPhone({fields}: Asked) {
  const country = findDialCode(fields.country_id) ?? HOME_DIAL_CODE;
  const number = readText(fields.phone_number ?? fields.mobile_number).replaceAll(/\D/g, '');
  return {
    country_id: country.id,
    number,
    isWhole: number.length === country.number_of_digits,
    /** As it stands on messages. */
    text: `${country.country_mobile_code} ${number}`,
  };
}

function findByPhone(asked: Asked): Account | undefined {
  const {country_id, number} = readPhone(asked);
  return Object.values(accountsIn(asked.world)).find(
    account => account.country_id === country_id && account.mobile_number === number,
  );
}

function signedIn(account: Account, asked: Asked) {
  const whose = {...asked, account};
  return {
    token: `t-${account.id}`,
    userData: customerRecord(account, whose),
    addressSchema: addressSchema(whose),
  };
}

function send(context: Context<TownEnv>, purpose: string) {
  const asked = context.get('asked');
  const phone = readPhone(asked);
  if (!phone.isWhole) {
    return refuse(context, 400, BAD_NUMBER);
  }
  sendCode(asked.world, purpose, phone.text);
  return {message_en: say(SENT, asked)};
}

serve(signInRoutes, loginCodeSend, (asked, context) =>
  readPhone(asked).isWhole && !findByPhone(asked)
    ? refuse(context, 302, UNKNOWN)
    : send(context, 'login'),
);

serve(signInRoutes, loginCodeCheck, (asked, context) => {
  const account = findByPhone(asked);
  if (!account) {
    return refuse(context, 302, UNKNOWN);
  }
  const {text} = readPhone(asked);
  const reason = checkCode(asked.world, 'login', text, readText(asked.fields.otp));
  if (reason) {
    return refuse(context, 400, reason);
  }
  useConfirmation(asked.world, 'login', text);
  return signedIn(account, asked);
});

serve(signInRoutes, registrationCodeSend, (asked, context) =>
  findByPhone(asked) ? refuse(context, 400, KNOWN) : send(context, 'registration'),
);

serve(signInRoutes, registrationCodeCheck, (asked, context) => {
  const {text} = readPhone(asked);
  const reason = checkCode(asked.world, 'registration', text, readText(asked.fields.otp));
  if (reason) {
    return refuse(context, 400, reason);
  }
  return {
    message_en: say(['Your number is confirmed.', 'تم تأكيد رقمك.'], asked),
  };
});

const ASK_REFERRAL: readonly [Question, Question] = [
  {
    title: 'We do not know this code',
    description: 'No friend of ours has this referral code. You can go on without it.',
    confirmText: 'Go on without a code',
    cancelText: 'Correct the code',
  },
  {
    title: 'لا نعرف هذا الرمز',
    description: 'رمز الدعوة هذا لا يخص أحداً من أصدقائنا. يمكنك المتابعة بدونه.',
    confirmText: 'المتابعة بدون رمز',
    cancelText: 'تصحيح الرمز',
  },
];

serve(signInRoutes, registration, (asked, context) => {
  const {fields, world, language} = asked;
  const accounts = accountsIn(world);
  const [first_name, last_name] = [readText(fields.firstname), readText(fields.lastname)];
  const email = readText(fields.email).toLowerCase();
  if (!first_name || !last_name || (email && !isEmail(email))) {
    return refuse(context, 400, ['Tell us your name and e-mail.', 'أدخل اسمك وبريدك الإلكتروني.']);
  }
  if (email && findByEmail(world, email)) {
    return refuse(context, 400, ['This e-mail has an account.', 'لهذا البريد الإلكتروني حساب.']);
  }
  const referrer = readText(fields.referral_code).toUpperCase();
  const inviter = accounts[Number(/^(?:R|GO)(\d+)$/.exec(referrer)?.[1])];
  if (referrer && !inviter) {
    return {userData: {}, referralCodeConfirmation: ASK_REFERRAL[language]};
  }
  const phone = readPhone(asked);
  if (findByPhone(asked)) {
    return refuse(context, 400, KNOWN);
  }
  if (!useConfirmation(world, 'registration', phone.text)) {
    return refuse(context, 400, ['Confirm your number first.', 'أكّد رقم هاتفك أولاً.']);
  }
  const account: Account = {
    id: Math.max(1000, ...Object.keys(accounts).map(Number)) + 1,
    first_name,
    last_name,
    email,
    mobile_number: phone.number,
    country_id: phone.country_id,
    gender: readGender(fields.gender),
    date_of_birth: readText(fields.date_of_birth) || null,
    nationality_id: readNumber(fields.nationality) ?? null,
    is_vip: false,
    is_email_verified: false,
    invited_by: inviter?.id,
    pearls: null,
    pro: null,
  };
  accounts[account.id] = account;
  return signedIn(account, asked);
});
