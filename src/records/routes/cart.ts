import type {CartProduct} from '@/records/cart';
import {payLaterWidget} from '@/records/productDetails';
import {route, sends} from '@/records/route';
import {boolean, list, needed, number, orElse, type Read, record, text} from '@/records/shape';

const unavailableLine = record({item_id: needed(number), status_text: text});

/** `item_id` is the line's position, counted from 1. */
export const basketItemsVerify = route({
  method: 'POST',
  path: 'customer/baskets/items/verify',
  body: sends<{basket: (CartProduct & {item_id: number; Quantity: number})[]}>(),
  reply: record({data: record({unavailable: orElse(list(unavailableLine), [])})}),
});

const payLaterCheckReply = record({
  is_available: boolean,
  is_eligible: boolean,
  reason: record({code: text, message: text}),
  widget: payLaterWidget,
});
export type PayLaterCheckReply = Read<typeof payLaterCheckReply>;

export const payLaterCheck = route({
  method: 'POST',
  path: 'customer/paylater/check',
  body: sends<{total_price: number; vendor_ids: number[]; product_ids: number[]}>(),
  reply: record({data: payLaterCheckReply}),
});
