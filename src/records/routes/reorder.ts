import {reorderDetails} from '@/records/reorder';
import {route, sends} from '@/records/route';
import {record} from '@/records/shape';

/** Without an `order_id` the same path lists the orders: `orderAgainList`. */
export const reorderGet = route({
  method: 'POST',
  path: 'customer/orders/reorder',
  body: sends<{order_id: number | string; useOld: boolean}>(),
  reply: record({data: reorderDetails}),
});
