import {PaymentMethod} from '@/constants/payment';
import {Means, type Payment, type PaymentReply} from '@/payment/types';
import {isPaidBy} from '@/payment/wire';
import type {PayReply} from '@/records/payment';
import type {Id} from '@/records/shape';

type Names = readonly [alone: PaymentMethod, withWallet: PaymentMethod];

const {WALLET, CASH, CREDIT_CARD, DEBIT_CARD, APPLE_PAY, GOOGLE_PAY} = PaymentMethod;
const NAMES: Record<Exclude<Means, Means.PAY_LATER>, Names> = {
  [Means.WALLET]: [WALLET, WALLET],
  [Means.CASH]: [CASH, PaymentMethod.WALLET_PLUS_CASH],
  // The amount to pay tells that the wallet pays a part.
  [Means.SAVED_CARD]: [CREDIT_CARD, CREDIT_CARD],
  [Means.NEW_CARD]: [CREDIT_CARD, PaymentMethod.WALLET_PLUS_CREDIT_CARD],
  [Means.DEBIT_CARD]: [DEBIT_CARD, PaymentMethod.WALLET_PLUS_DEBIT_CARD],
  [Means.APPLE_PAY]: [APPLE_PAY, PaymentMethod.WALLET_PLUS_APPLE_PAY],
  [Means.GOOGLE_PAY]: [GOOGLE_PAY, PaymentMethod.WALLET_PLUS_GOOGLE_PAY],
};

export function methodOf(means: Means, hasWallet = false): PaymentMethod {
  // `RIDE_RULES` and `TIP_RULES` leave it out.
  if (means === Means.PAY_LATER) {
    throw new TypeError('No ride is paid later.');
  }
  return NAMES[means][hasWallet ? 1 : 0];
}

/** What rides and tips send of a payment, each under names of its own. */
export function rideFields(payment: Payment) {
  const {means, shares, cardId, cardToken, applePaymentToken, googlePaymentToken} = payment;
  return {
    method: methodOf(means, shares.wallet > 0),
    token: cardToken || applePaymentToken || googlePaymentToken,
    card_id: means === Means.SAVED_CARD ? cardId : undefined,
    amount_to_pay: shares.rest / 100,
  };
}

/** The price, or the customer's session, has ended. */
export const SESSION_EXPIRED = 'session_expired';

type Reply = Pick<PayReply, 'payment_status' | 'html'> & {message?: string; statusText?: string};

/** A success that names no trip is not taken as one: the trip is looked for. */
export function replyOfRide(reply: Reply, tripId: Id = ''): PaymentReply {
  const {payment_status, html, message, statusText: code} = reply;
  const id = String(tripId) || undefined;
  if (payment_status === 'success') {
    return id ? {status: 'paid', id, message} : {status: 'refused'};
  }
  if (html?.href) {
    return {status: 'page', page: {uri: html.href}, id, linkId: id};
  }
  // Without a clear no, the words may be those of a ride that is booked.
  const isNo = isPaidBy(payment_status) === false || code;
  return {
    status: 'refused',
    id,
    message: isNo ? message : undefined,
    ...(code === SESSION_EXPIRED && {code}),
  };
}
