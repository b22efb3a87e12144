import {card, done} from '@/records/common';
import {parcelConfig, purchaseConfig} from '@/records/errand';
import {type PaymentFields, payReply} from '@/records/payment';
import {
  couponSuccess,
  proCashback,
  proCheck,
  proConfig,
  proDetails,
  proRefusal,
} from '@/records/pro';
import {route, sends} from '@/records/route';
import {boolean, either, emptyForNull, type Id, needed, record, text} from '@/records/shape';

import {configRoute} from './configs';

export type ProConfigQuery = {c?: string; voucher_code?: string; inv?: string};

export const proConfigGet = configRoute(
  sends<ProConfigQuery & {c: string}>(),
  either(proRefusal, proConfig),
);

export const proCashbackGet = configRoute(
  sends<{c: 'pro-cashback'; vendor_id?: number | string}>(),
  proCashback,
);

export const parcelConfigGet = configRoute(sends<{c: 'pnd'}>(), parcelConfig);
export const purchaseConfigGet = configRoute(sends<{c: 'bnd'}>(), purchaseConfig);

export const subscriptionGet = route({
  method: 'GET',
  path: 'customer/rpro/subscription',
  reply: record({data: needed(emptyForNull(proDetails))}),
});

const cancelTerms = record({
  popupTitle: text,
  popupDescription: text,
  isRefundable: boolean,
  refundAmount: text,
  refundDescription: text,
});

/** The terms of "verify_unsubscribe" stand in `data`, or in the body itself. */
export const subscriptionChange = route({
  method: 'POST',
  path: 'customer/rpro/subscription',
  body: sends<{action: 'verify_unsubscribe' | 'unsubscribe' | 'resubscribe'}>(),
  reply: record({...done.fields, ...cancelTerms.fields, data: cancelTerms}),
});

export const membersChange = route({
  method: 'POST',
  path: 'customer/rpro/subscription/members',
  body: sends<{member_id: Id; action: 'remove'} | {action: 'accept'; inv: string}>(),
  reply: record({...done.fields, data: record({status: text, details: card})}),
});

const checkReply = record({data: needed(proCheck)});

export const planVerify = route({
  method: 'POST',
  path: 'customer/rpro/subscription/verify',
  body: sends<{subscription_id: number; upgrade?: true}>(),
  reply: checkReply,
});

export type ProPurchaseBody = PaymentFields & {
  subscription_id?: number;
  upgrade: boolean;
  changeCard: boolean;
  /** The first six digits of a new card, else empty. */
  card_number: string;
};

const purchaseReply = record({...payReply.fields, title_en: text});

export const subscribe = route({
  method: 'POST',
  path: 'customer/rpro/subscribe',
  body: sends<ProPurchaseBody>(),
  reply: purchaseReply,
});

export const paymentRetry = route({
  method: 'POST',
  path: 'customer/rpro/subscribe/retry',
  reply: done,
});

export const cardChangeVerify = route({
  method: 'POST',
  path: 'customer/rpro/subscribe/change/payment/verify',
  reply: checkReply,
});

export const cardChangeCheckout = route({
  method: 'POST',
  path: 'customer/rpro/subscribe/change/payment/checkout',
  body: sends<ProPurchaseBody>(),
  reply: purchaseReply,
});

export const subscribeByCode = route({
  method: 'POST',
  path: 'customer/rpro/subscribe/code',
  body: sends<{voucher_code: string; referrer?: 'login'}>(),
  reply: record({data: either(proRefusal, couponSuccess)}),
});
