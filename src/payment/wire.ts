import {ARABIC, ENGLISH} from '@/constants/enumerations';
import {PaymentCode} from '@/constants/payment';
import {isRTL} from '@/device/direction';
import type {PaymentFields, PayReply} from '@/records/payment';
import type {PlaceReply} from '@/records/routes/placeOrder';
import {type Id, isSameId} from '@/records/shape';

import {Means, type PageSource, type Payment, type PaymentReply} from './types';

/** `total_amount` of an order, in the currency. Only wallet plus card names it less the wallet's share. */
export const orderTotalOf = ({order_payment_mode, shares}: Payment) =>
  (order_payment_mode === PaymentCode.WALLET_PLUS_CARD ? shares.rest : shares.due) / 100;

const SETTLED_AT_ONCE = [Means.CASH, Means.WALLET, Means.APPLE_PAY];

function pageOfOrder(reply: PlaceReply, payment: Payment): PageSource | undefined {
  const {provider, master_card, needsCardForm} = payment;
  if (!needsCardForm && reply.html?.href) {
    return {uri: reply.html.href};
  }
  if (!needsCardForm && reply.payment_page) {
    return {html: reply.payment_page};
  }
  return provider === 'OP_CS' && !master_card ? {cardFormOf: String(reply.order_id)} : undefined;
}

/** Nothing for a status that says neither yes nor no, and for none. */
export const isPaidBy = (payment_status?: string) =>
  payment_status === 'succeeded' || (payment_status === 'failed' ? false : undefined);

export function replyOfOrder(reply: PlaceReply, payment: Payment): PaymentReply {
  const id = String(reply.order_id);
  const isPaid = isPaidBy(reply.payment_status);
  if (isPaid === false || isSameId(reply.order_id, 0)) {
    // Paid, but for no order, is no clear no.
    return {status: 'refused', message: isPaid ? undefined : reply.message_en};
  }
  if (isPaid || SETTLED_AT_ONCE.includes(payment.means)) {
    return {status: 'paid', id};
  }
  const page = pageOfOrder(reply, payment);
  // Without a page the reply's own words would still say that the order is placed.
  return page
    ? {status: 'page', page, id, linkId: id, message: reply.message_en}
    : {status: 'refused', id};
}

/** The engine's ids are texts. An order goes on under the id that it was placed with; lists have numbers. */
export function orderIdOf(id = '', placed?: Pick<PlaceReply, 'order_id'>): Id {
  if (placed && isSameId(placed.order_id, id)) {
    return placed.order_id;
  }
  return isSameId(Number(id), id) ? Number(id) : id;
}

export function paymentFields(payment: Payment, order_id?: Id): PaymentFields {
  const isDebitCard = payment.means === Means.DEBIT_CARD;
  return {
    language_id: isRTL() ? ARABIC : ENGLISH,
    save_card: payment.save_card,
    token_id: payment.cardId,
    cardToken: payment.cardToken,
    payment_type: payment.order_payment_mode,
    newCard: !isDebitCard && payment.cardId === 0,
    master_card: !isDebitCard,
    provider: payment.provider,
    applePaymentToken: payment.applePaymentToken,
    googlePaymentToken: payment.googlePaymentToken,
    ...(order_id !== undefined && {order_id}),
    ...(payment.TokenToDeleteId !== null && {TokenToDeleteId: payment.TokenToDeleteId}),
  };
}

export function replyOfBooking({payment_successful, html, message_en}: PayReply): PaymentReply {
  if (payment_successful) {
    return {status: 'paid', message: message_en};
  }
  if (html?.href) {
    return {status: 'page', page: {uri: html.href}};
  }
  // Without a clear no, the words may be those of a payment that went through.
  return {status: 'refused', message: payment_successful === false ? message_en : undefined};
}
