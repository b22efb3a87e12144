import {orderRow} from '@/records/orderList';
import {route, sends} from '@/records/route';
import {converted, countSent, list, needed, record} from '@/records/shape';

export const ordersList = route({
  method: 'POST',
  path: 'customer/v3/orders/list',
  /** `end` is the length of the page, `list_type` the segment. "landing" asks for current orders only. */
  body: sends<{start: number; end: number; list_type: number; is_from: 'landing' | 'list'}>(),
  /** Needed: a payment is looked for in it, and a reply that says nothing is not an empty list. */
  reply: converted(record({order_list: needed(list(orderRow))}), (page, sent) => ({
    ...page,
    sentCount: countSent(sent, 'order_list'),
  })),
});
