import type {Params} from '@/records/common';
import {boolean, list, number, opaque, orElse, type Read, record} from '@/records/shape';

const orderInfo = record({
  vendor_id: number,
  ProductList: orElse(list(opaque), []),
  address_id: number,
  delivery_type: number,
  order_payment_mode: number,
  is_pre_order: boolean,
});
export type SentOrder = Read<typeof orderInfo>;

/** The orders of a body: one cart, baskets to verify, or orders to place, which have no wrapping. */
export function sentOrders({order_info, orders}: Params): SentOrder[] {
  const entries = list(opaque).read(orders) ?? [{order_info}];
  return entries.flatMap(
    entry => orderInfo.read({...entry, ...opaque.read(entry.order_info)}) ?? [],
  );
}
