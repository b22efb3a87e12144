import {orderRow} from '@/records/orderList';
import {route, sends} from '@/records/route';
import {converted, countSent, list, needed, record} from '@/records/shape';

export const ordersList = route({
  method: 'POST',
  path: 'customer/v3/orders/list',
  /**
   * `end` is where the page ends; a back end that takes it for a length sends more. `list_type` is the
   * segment. "landing" asks for current orders only.
   */
  body: sends<{start: number; end: number; list_type: number; is_from: 'landing' | 'list'}>(),
  /** Needed: a payment is looked for in it, and a reply that says nothing is not an empty list. */
  reply: converted(record({order_list: needed(list(orderRow))}), (page, sent) => ({
    ...page,
    sentCount: countSent(sent, 'order_list'),
  })),
});
