import {listing} from '@/records/common';
import {orderRow} from '@/records/orderList';
import {route, sends} from '@/records/route';
import {converted, countSent, list} from '@/records/shape';

export const ordersList = route({
  method: 'POST',
  path: 'customer/v3/orders/list',
  /**
   * `end` is where the page ends; a back end that takes it for a length sends more. `list_type` is the
   * segment. "landing" asks for current orders only.
   */
  body: sends<{start: number; end: number; list_type: number; is_from: 'landing' | 'list'}>(),
  /** Whoever looks for a payment needs `order_list`; for the others a reply without it has no orders. */
  reply: converted(listing('order_list', {order_list: list(orderRow)}), (page, sent) => ({
    ...page,
    sentCount: countSent(sent, 'order_list'),
  })),
});
