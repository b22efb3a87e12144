import {type Asked, readNumber} from '@dev-backend/asked';
import {balanceOf} from '@dev-backend/checkout/means';
import type {SignedIn} from '@dev-backend/guards';
import {say, type Words} from '@dev-backend/words';
import {recordsOf, type World} from '@dev-backend/world';

import type {LanguageId} from '@/constants/enumerations';
import {PaymentCode, type ResultId, WITH_WALLET} from '@/constants/payment';
import type {Params} from '@/records/common';
import type {payReply} from '@/records/payment';
import type {Sent} from '@/records/shape';
import {cents} from '@/utils/price/cents';

import {askMeans, WRONG_AMOUNT} from './means';
import {moveWallet} from './wallet';

export type Charge = {
  /** The route's own price, in the currency. */
  due: number;
  /** The payment's fields where they are not at the top of the body: an order's entry. */
  fields?: Params;
  /** The total that the app names. With wallet plus card that is the card's share. */
  stated?: number;
  title: Words;
  /** What the page's result link names; else the payment's own id, as `transaction_id`. */
  result?: {
    name: ResultId;
    id: number | string;
    /** Further values of the link. */
    details?: Record<string, string>;
  };
  /** Asked again when a page is paid: another page may have paid for the same thing meanwhile. */
  isDue?: () => boolean;
  /** The effect: at once, or when the page is paid. */
  onPaid: () => void;
};

export type Charged =
  | {status: 'paid'}
  | {status: 'page'; href: string}
  | {status: 'refused'; words: Words};

/** A payment that waits for the bank's page. */
export type PagePayment = {
  id: number;
  customerId: number;
  language: LanguageId;
  market: number;
  title: Words;
  /** What the page asks for, in cents. */
  rest: number;
  label?: string;
  result: NonNullable<Charge['result']>;
  state: 'open' | 'paid' | 'refused' | 'cancelled';
  /** False when the wallet no longer holds its share, or when it has been paid another way. */
  settle: () => boolean;
};

export const pagePaymentsIn = recordsOf('pagePayments', (): PagePayment[] => []);

/** For an order that its customer has cancelled: on another phone its page may still be open. */
export function cancelPages(world: World, orderId: number) {
  pagePaymentsIn(world)
    .filter(
      ({state, result}) => state === 'open' && result.name === 'order_id' && result.id === orderId,
    )
    .forEach(payment => (payment.state = 'cancelled'));
}

const FIRST_ID = 70_001;
const TOO_LITTLE: Words = ['Your wallet does not hold enough.', 'رصيد محفظتك غير كافٍ.'];

/** Takes a payment: the wallet first, up to its balance. A refusal changes nothing. */
export function charge(asked: SignedIn, order: Charge): Charged {
  const {world, account} = asked;
  const fields = {...asked.fields, ...order.fields};
  const code: PaymentCode = readNumber(fields.order_payment_mode ?? fields.payment_type) ?? 0;
  const due = cents(order.due);
  const isAlone = code === PaymentCode.WALLET;
  const isShared = Object.values(WITH_WALLET).includes(code);
  // The fee of a cancelled ride may leave less than nothing.
  const held = () => Math.max(cents(balanceOf(asked)), 0);
  const wallet = isAlone || isShared ? Math.min(due, held()) : 0;
  const rest = due - wallet;
  if ((isAlone && rest > 0) || (isShared && wallet === 0)) {
    return {status: 'refused', words: TOO_LITTLE};
  }
  const expected = code === PaymentCode.WALLET_PLUS_CARD ? rest : due;
  if (
    (isShared && rest === 0) ||
    (order.stated !== undefined && cents(order.stated) !== expected)
  ) {
    return {status: 'refused', words: WRONG_AMOUNT};
  }
  const verdict = askMeans(asked, code, fields, rest);
  if ('words' in verdict) {
    return {status: 'refused', words: verdict.words};
  }

  const settle = () => {
    if (held() < wallet || order.isDue?.() === false) {
      return false;
    }
    if (wallet > 0) {
      moveWallet(world, account.id, -wallet / 100, order.title);
    }
    verdict.keep?.();
    order.onPaid();
    return true;
  };
  if (!verdict.needsPage) {
    settle();
    return {status: 'paid'};
  }
  const payments = pagePaymentsIn(world);
  const id = FIRST_ID + payments.length;
  payments.push({
    id,
    customerId: account.id,
    language: asked.language,
    market: asked.market,
    title: order.title,
    rest,
    label: verdict.label,
    result: order.result ?? {name: 'transaction_id', id},
    state: 'open',
    settle,
  });
  return {status: 'page', href: `${asked.origin}/w/${world.name}/pay/${id}`};
}

/** The fields that every paying route answers with. */
export function payReplyOf(
  asked: Pick<Asked, 'language'>,
  charged: Exclude<Charged, {status: 'refused'}>,
): Sent<typeof payReply> {
  return charged.status === 'paid'
    ? {
        payment_successful: true,
        payment_status: 'succeeded',
        message_en: say(['Payment received. Thank you!', 'تم استلام الدفعة. شكراً لك!'], asked),
      }
    : {payment_successful: false, payment_status: 'pending', html: {href: charged.href}};
}
