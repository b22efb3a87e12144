/** A customer's vouchers: codes of the checkout that serve once, and only until a day. */

import type {PromoCode} from '@dev-backend/checkout/promoCodes';
import type {SignedIn} from '@dev-backend/guards';
import {ordersOf} from '@dev-backend/orders/orders';
import {now, recordsOf} from '@dev-backend/world';

import {PlatformType} from '@/constants/enumerations';

const DAY = 24 * 60 * 60 * 1000;
const NEW_CUSTOMER = 101;

export const VOUCHER_CODES = {
  THANKS15: {about: ['QAR 15 off your next order', 'خصم QAR 15 على طلبك التالي'], amount: 15},
  LATE10: {about: ['QAR 10 for a late order', 'خصم QAR 10 تعويضاً عن طلب متأخر'], amount: 10},
  DINNER20: {
    about: ['20% off at restaurants, up to QAR 25', 'خصم 20% في المطاعم حتى QAR 25'],
    percent: 20,
    amount: 25,
    platform: PlatformType.RESTAURANT,
  },
  FRESH12: {
    about: ['QAR 12 off groceries', 'خصم QAR 12 على البقالة'],
    amount: 12,
    minimum: 60,
    platform: PlatformType.GROCERY,
  },
  ONUS: {about: ['One delivery on us', 'توصيلة مجانية هدية منّا'], freesDelivery: true},
  SUMMER8: {about: ['QAR 8 off in summer', 'خصم الصيف QAR 8'], amount: 8},
  GIFT20: {about: ['QAR 20 from your gift box', 'خصم QAR 20 من صندوق هديتك'], amount: 20},
  GIFTRIDE: {
    about: ['A delivery from your gift box', 'توصيلة من صندوق هديتك'],
    freesDelivery: true,
  },
} satisfies Record<string, PromoCode>;

export type HeldVoucher = {
  code: keyof typeof VOUCHER_CODES;
  /** Milliseconds of the world's clock. */
  expires_at: number;
  /** For one that was used before the world began; otherwise the orders tell. */
  used_at?: number;
};

const vouchersIn = recordsOf('vouchers', (): Record<number, HeldVoucher[]> => ({
  [NEW_CUSTOMER]: [],
}));

/** "Valid until 4 January" includes that day. */
const endOfDayIn = (time: number, days: number) =>
  new Date(time + days * DAY).setHours(23, 59, 59, 999);

function usualVouchers(time: number): HeldVoucher[] {
  const inDays = (days: number) => endOfDayIn(time, days);
  return [
    {code: 'THANKS15', expires_at: inDays(30)},
    {code: 'DINNER20', expires_at: inDays(6)},
    {code: 'FRESH12', expires_at: inDays(14)},
    {code: 'LATE10', expires_at: inDays(21)},
    {code: 'ONUS', expires_at: inDays(10), used_at: inDays(-9)},
    {code: 'SUMMER8', expires_at: inDays(-40)},
  ];
}

export function grantVoucher({world, account}: SignedIn, code: HeldVoucher['code'], days: number) {
  const time = now(world).getTime();
  const held = (vouchersIn(world)[account.id] ??= usualVouchers(time));
  held.unshift({code, expires_at: endOfDayIn(time, days)});
}

/** A cancelled order gives its voucher back. */
export function vouchersOf({world, account}: Pick<SignedIn, 'world' | 'account'>) {
  const time = now(world).getTime();
  const orders = ordersOf(world, account.id).filter(
    ({started_at, cancelled_at}) => started_at !== null && cancelled_at === null,
  );
  return (vouchersIn(world)[account.id] ??= usualVouchers(time)).map(voucher => {
    const order = orders.find(({voucher_code}) => voucher_code === voucher.code);
    const used_at = voucher.used_at ?? order?.placed_at;
    const state = used_at ? 'used' : voucher.expires_at < time ? 'expired' : 'active';
    return {...voucher, used_at, state} as const;
  });
}

export const isActiveVoucher = (asked: SignedIn, name: string) =>
  vouchersOf(asked).some(({code, state}) => code === name && state === 'active');

const REFUSALS = {
  used: ['You have used this voucher.', 'سبق أن استخدمت هذه القسيمة.'],
  expired: ['This voucher has expired.', 'انتهت صلاحية هذه القسيمة.'],
  foreign: ['This voucher is not yours.', 'هذه القسيمة ليست لك.'],
} as const;

/** Nothing for an active voucher of this customer, and for a code that is no voucher. */
export function whyNotVoucher(asked: SignedIn, name: string) {
  if (!Object.hasOwn(VOUCHER_CODES, name)) {
    return undefined;
  }
  const state = vouchersOf(asked).find(({code}) => code === name)?.state ?? 'foreign';
  return state === 'active' ? undefined : REFUSALS[state];
}
