import type {Params} from '@/records/common';
import {boolean, id, list, number, opaque, orElse, type Read, record, text} from '@/records/shape';

const orderInfo = record({
  vendor_id: number,
  ProductList: orElse(list(opaque), []),
  address_id: number,
  delivery_type: number,
  order_payment_mode: number,
  is_pre_order: boolean,

  // Only an order that is being placed has the rest.
  preorder_date_time: text,
  tip_amount: orElse(number, 0),
  save_tip_amount: boolean,
  charityProducts: record({Products: orElse(list(opaque), [])}),
  shpement_Rate_id: id,
  itsGift: boolean,
  Others_Mobile_Number: text,
  token_id: number,
  cardToken: text,
});
export type SentOrder = Read<typeof orderInfo>;

/** The orders of a body: one cart, baskets to verify, or orders to place, which have no wrapping. */
export function sentOrders({order_info, orders}: Params): SentOrder[] {
  const entries = list(opaque).read(orders) ?? [{order_info}];
  return entries.flatMap(
    entry => orderInfo.read({...entry, ...opaque.read(entry.order_info)}) ?? [],
  );
}
