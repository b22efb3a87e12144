import type {Asked} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import {ordersIn} from '@dev-backend/orders/orders';
import {VOUCHER_CODES, whyNotVoucher} from '@dev-backend/perks/vouchers';
import {inMarketCurrency, money} from '@dev-backend/town/money';
import {say, type Words} from '@dev-backend/words';

import {PlatformType} from '@/constants/enumerations';
import {cents, roundToCents} from '@/utils/price/cents';

import {type CheckedOrder, sum} from './checkOrder';

export type PromoCode = {
  about: Words;
  percent?: number;
  /** The amount, or the most that `percent` may come to. */
  amount?: number;
  freesDelivery?: true;
  minimum?: number;
  platform?: PlatformType;
  isForFirstOrder?: true;
  /** The first digit of the cards that it goes with. */
  cardPrefix?: string;
  isSuggested?: true;
};

export const PROMO_CODES: Record<string, PromoCode> = {
  SAVE10: {
    about: ['10% off, up to QAR 20', 'خصم 10% حتى QAR 20'],
    percent: 10,
    amount: 20,
    isSuggested: true,
  },
  MINUS5: {about: ['QAR 5 off', 'خصم QAR 5'], amount: 5, isSuggested: true},
  // The app asks before it applies this one.
  NZU67: {about: ['QAR 15 off', 'خصم QAR 15'], amount: 15},
  FREEDEL: {about: ['Free delivery', 'توصيل مجاني'], freesDelivery: true, isSuggested: true},
  MIN100: {
    about: ['QAR 25 off orders from QAR 100', 'خصم QAR 25 للطلبات من QAR 100'],
    amount: 25,
    minimum: 100,
  },
  FIRST: {
    about: ['50% off your first order, up to QAR 30', 'خصم 50% على طلبك الأول حتى QAR 30'],
    percent: 50,
    amount: 30,
    isForFirstOrder: true,
  },
  FOOD: {
    about: ['15% off at restaurants, up to QAR 30', 'خصم 15% في المطاعم حتى QAR 30'],
    percent: 15,
    amount: 30,
    platform: PlatformType.RESTAURANT,
  },
  VISA15: {
    about: ['15% off with a Visa card, up to QAR 30', 'خصم 15% مع بطاقة فيزا حتى QAR 30'],
    percent: 15,
    amount: 30,
    cardPrefix: '4',
  },
  ...VOUCHER_CODES,
};

export const aboutCode = (asked: Asked, {about}: PromoCode) =>
  inMarketCurrency(asked, say(about, asked));

/** Codes that are put into the wallet, with their amounts. */
export const WALLET_CODES: Record<string, number> = {WALLET25: 25};
const EXPIRED = 'OLD';

export type CodeRefusal = {words: Words; use_in_wallet?: true};

/** A code for the delivery is not spent on one that costs nothing anyway. */
const fits = ({platform, freesDelivery}: PromoCode, order: CheckedOrder) =>
  !order.fault &&
  !order.isCharity &&
  (platform ?? order.vendor.platform) === order.vendor.platform &&
  (!freesDelivery || (order.fee > 0 && !order.waiver));
const worthOf = ({goods, treasure}: CheckedOrder) => goods - treasure;

/** Whether the customer and so much in goods satisfy the code's own terms. */
export function whyNotCode(asked: SignedIn, code: PromoCode, goods: number): Words | undefined {
  const {minimum = 0} = code;
  if (cents(goods) < cents(minimum)) {
    return [
      `This code is for orders from ${money(asked, minimum)}.`,
      `هذا الرمز للطلبات من ${money(asked, minimum)} فأكثر.`,
    ];
  }
  const hasOrdered = () =>
    Object.values(ordersIn(asked.world)).some(
      ({customer_id, started_at, cancelled_at}) =>
        customer_id === asked.account.id && started_at !== null && cancelled_at === null,
    );
  return code.isForFirstOrder && hasOrdered()
    ? ['This code is for your first order only.', 'هذا الرمز لطلبك الأول فقط.']
    : undefined;
}

export const NOT_THIS_ORDER: Words = [
  'This code does not apply to this order.',
  'لا ينطبق هذا الرمز على هذا الطلب.',
];

/** Shares the code out among the orders that it fits, by their worth; the last takes the odd cent. */
function shareOut({percent, amount = 0, freesDelivery}: PromoCode, orders: CheckedOrder[]) {
  const worth = sum(orders.map(worthOf));
  const whole = roundToCents(Math.min(amount, (worth * (percent ?? 100)) / 100));
  let left = whole;
  for (const order of orders) {
    const isLast = order === orders.at(-1);
    order.codeDiscount = roundToCents(isLast || !worth ? left : (whole * worthOf(order)) / worth);
    left -= order.codeDiscount;
    if (freesDelivery && order.fee > 0) {
      order.waiver ??= 'code';
    }
  }
}

/** The code of this name, or why the customer has none. */
export function findCode(asked: SignedIn, name: string): {code: PromoCode} | CodeRefusal {
  const credit = Object.hasOwn(WALLET_CODES, name) && WALLET_CODES[name];
  if (credit) {
    const words: Words = [
      `This code adds ${money(asked, credit)} to your wallet. Redeem it now?`,
      `يضيف هذا الرمز ${money(asked, credit)} إلى محفظتك. هل تريد استخدامه الآن؟`,
    ];
    return {words, use_in_wallet: true};
  }
  const code = PROMO_CODES[name];
  if (!code) {
    return name === EXPIRED
      ? {words: ['This code has expired.', 'انتهت صلاحية هذا الرمز.']}
      : {words: ['This code is not valid.', 'هذا الرمز غير صالح.']};
  }
  const words = whyNotVoucher(asked, name);
  return words ? {words} : {code};
}

/** Writes the code's discount into the orders, or says why the code is refused. */
export function applyCode(
  asked: SignedIn,
  name: string,
  all: CheckedOrder[],
): CodeRefusal | undefined {
  const found = findCode(asked, name);
  if (!('code' in found)) {
    return found;
  }
  const orders = all.filter(order => fits(found.code, order));
  const words =
    orders.length === 0
      ? NOT_THIS_ORDER
      : whyNotCode(asked, found.code, sum(orders.map(order => order.goods)));
  if (words) {
    return {words};
  }
  shareOut(found.code, orders);
  return undefined;
}
