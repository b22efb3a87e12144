import {orderRow} from '@/records/orderList';
import {route, sends} from '@/records/route';
import {list, orElse, record} from '@/records/shape';

export const ordersList = route({
  method: 'POST',
  path: 'customer/v3/orders/list',
  /** `end` is the length of the page, `list_type` the segment. "landing" asks for current orders only. */
  body: sends<{start: number; end: number; list_type: number; is_from: 'landing' | 'list'}>(),
  reply: record({order_list: orElse(list(orderRow), [])}),
});
