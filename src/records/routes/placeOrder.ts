import {type Params, shownText} from '@/records/common';
import {route, sends} from '@/records/route';
import {
  boolean,
  type Id,
  id,
  needed,
  number,
  orElse,
  type Read,
  record,
  text,
} from '@/records/shape';

/** A question that the back end asks before a code or a treasure is lost to the chosen means. */
export const paymentConfirmation = record({
  title: shownText,
  description: shownText,
  confirmText: shownText,
  cancelText: shownText,
});
export type Confirmation = Read<typeof paymentConfirmation>;

export type VerifyPaymentBody = {
  voucher_code: string;
  order_payment_mode: number;
  master_card: boolean;
  token_id: Id;
  /** The first 8 digits of a new card, else empty. */
  card_prefix: string;
  vendor_id: number;
  treasure_id: Id | null;
};

export const ordersVerifyPayment = route({
  method: 'POST',
  path: 'customer/orders/verify/payment',
  body: sends<VerifyPaymentBody>(),
  reply: record({data: record({confirmation: paymentConfirmation})}),
});

/** One entry of `orders` for each order; `store/orderPlacing/placeOrderRequest.ts` makes it. */
export type PlaceOrderBody = Params & {
  orders: Params[];
  /** With two decimals; less the wallet's share when wallet and card pay together. */
  total_amount: string;
  voucher_code: string;
  treasure_id: Id | null;
  express_delivery: boolean;
  applePaymentToken: string;
  googlePaymentToken: string;
};

export const placeReply = record({
  /** Of the first order, when there are several. */
  order_id: needed(id),
  /** "succeeded" when an online payment needs no page. */
  payment_status: text,
  /** The hosted payment page. */
  html: record({href: text}),
  /** A page that the app shows as it is. */
  payment_page: text,
  delivery_by: number,
  message_en: text,
  isFirstOrder: orElse(boolean, false),
  /** The vertical, if this is the customer's first order there. */
  firstOrderPlatform: number,
});
export type PlaceReply = Read<typeof placeReply>;

export const ordersAdd = route({
  method: 'POST',
  path: 'customer/v3/orders/add',
  body: sends<PlaceOrderBody>(),
  reply: placeReply,
});
