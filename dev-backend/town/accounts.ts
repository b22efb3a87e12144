import type {Asked} from '@dev-backend/asked';
import {say, type Words} from '@dev-backend/words';
import {recordsOf, type World} from '@dev-backend/world';

import type {PEARL_TIER_LEVEL} from '@/constants/enumerations';
import type {customer, Gender} from '@/records/customer';
import type {Sent} from '@/records/shape';

import {dialCodes, HOME_DIAL_CODE} from './countries';
import {pearlPicture} from './pictures';

/** A customer of the town, as the back end keeps them. */
export type Account = {
  id: number;
  first_name: string;
  last_name: string;
  email: string;
  mobile_number: string;
  gender: Gender | null;
  date_of_birth: string | null;
  nationality_id: number | null;
  is_vip: boolean;
  is_email_verified: boolean;
  /** Of the calling code. */
  country_id: number;
  /** Made of the id until the customer enters another one. */
  member_number?: string;
  /** The customer whose referral code this one registered with. */
  invited_by?: number;
  pearls: {tier: PEARL_TIER_LEVEL; available: number; progress: number} | null;
  pro: {type: 'single' | 'family'; savings: number} | null;
};

type Person = [first: string, last: string, gender: 1 | 2, more?: Partial<Account>];

const PEOPLE: Record<number, Person> = {
  101: ['Noor', 'Haddad', 2, {date_of_birth: null, gender: null, is_email_verified: false}],
  102: ['Omar', 'Saleh', 1],
  111: ['Layla', 'Aziz', 2, {pearls: {tier: 1, available: 50, progress: 50}}],
  112: ['Yousef', 'Karim', 1, {pearls: {tier: 2, available: 800, progress: 800}}],
  113: ['Maya', 'Khoury', 2, {pearls: {tier: 3, available: 2500, progress: 2500}}],
  114: ['Tariq', 'Mansour', 1, {pearls: {tier: 4, available: 7000, progress: 7000}}],
  115: [
    'Salma',
    'Rahman',
    2,
    {pearls: {tier: 5, available: 20_000, progress: 20_000}, is_vip: true},
  ],
  121: ['Daniel', 'Reyes', 1, {pro: {type: 'single', savings: 184.5}}],
  122: ['Huda', 'Nasser', 2, {pro: {type: 'family', savings: 612}}],
  123: ['Karim', 'Farouk', 1, {pro: {type: 'single', savings: 96.25}}],
  124: ['Priya', 'Menon', 2],
  131: ['Ahmed', 'Sabri', 1],
  132: ['Amal', 'Sabri', 2],
  133: ['Ziad', 'Sabri', 1, {country_id: 2, mobile_number: '55000102'}],
  141: ['Reem', 'Fahad', 2],
  151: ['Sami', 'Toma', 1],
  161: ['Dana', 'Yasin', 2],
};

export const accountsIn = recordsOf('accounts', () => {
  const accounts = Object.entries(PEOPLE).map(([id, [first_name, last_name, gender, more]]) => {
    const account: Account = {
      id: Number(id),
      first_name,
      last_name,
      email: `${first_name}.${last_name}@example.com`.toLowerCase(),
      mobile_number: `55000${id}`,
      country_id: HOME_DIAL_CODE.id,
      gender,
      date_of_birth: `19${80 + (Number(id) % 19)}-05-17`,
      nationality_id: HOME_DIAL_CODE.id,
      is_vip: false,
      is_email_verified: true,
      pearls: null,
      pro: null,
      // A copy, or pearls spent in one world would be gone in all.
      ...structuredClone(more),
    };
    return [id, account];
  });
  return Object.fromEntries(accounts) as Record<number, Account>;
});

export const TIERS: Record<PEARL_TIER_LEVEL, Words> = {
  1: ['Bronze', 'برونزي'],
  2: ['Silver', 'فضي'],
  3: ['Gold', 'ذهبي'],
  4: ['Platinum', 'بلاتيني'],
  5: ['Diamond', 'ألماسي'],
};

const GENDERS = {1: ['Male', 'ذكر'], 2: ['Female', 'أنثى']} as const;

export function customerRecord(account: Account, asked: Asked): Sent<typeof customer> {
  const {id, first_name, last_name, email, gender, nationality_id, pearls, pro} = account;
  const countries = dialCodes(asked.language);
  const phoneCountry = countries.find(country => country.id === account.country_id);
  const memberNumber = account.member_number ?? `M${String(id).padStart(7, '0')}`;
  return {
    id,
    first_name,
    last_name,
    customer_name: `${first_name} ${last_name}`.trim(),
    email,
    email_id: email,
    // Odd ids get the number as a number, as some of the operator's records have it.
    mobile_number: id % 2 ? Number(account.mobile_number) : account.mobile_number,
    country_mobile_code: phoneCountry?.country_mobile_code ?? '',
    country_mobile_name: phoneCountry?.country_name ?? '',
    gender,
    customer_gender: gender ? say(GENDERS[gender], asked) : '',
    date_of_birth: account.date_of_birth,
    nationality: countries.find(country => country.id === nationality_id)?.country_name ?? '',
    nationality_id,
    QMID: memberNumber,
    Zodaz_ID: memberNumber,
    refrence_id: `R${id}`,
    address_version: 2,
    is_vip: account.is_vip,
    is_email_verified: account.is_email_verified,
    user_api_key: `k-${id}`,
    pro_data: pro && {pro_type: pro.type, pro_savings: pro.savings},
    ...(pearls && {
      loyalty_data: {
        tier_level: pearls.tier,
        tier_id: pearls.tier,
        tier_name: say(TIERS[pearls.tier], asked),
        available_pearls: pearls.available,
        progress_pearls: pearls.progress,
        icon: pearlPicture(asked.origin, pearls.tier, 'coin'),
      },
    }),
  };
}

export function findByEmail(world: World, email: string): Account | undefined {
  return Object.values(accountsIn(world)).find(account => account.email === email.toLowerCase());
}

export const isEmail = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);

export function readGender(value: unknown): Gender | null {
  const gender = Number(value);
  return gender === 1 || gender === 2 ? gender : null;
}
