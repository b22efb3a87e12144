import {readText} from '@dev-backend/asked';
import {documentsAt, feed} from '@dev-backend/live/channel';
import {every} from '@dev-backend/live/watch';
import {arabicMinutes} from '@dev-backend/words';

import {driverPosition, type LiveOrder} from '@/records/live';

import {isCurrentOrder, orderDriver, orderEta, orderStatus} from './orderClock';
import {ordersIn, ordersOf} from './orders';

export const ongoingOrders = documentsAt(
  /^customers\/(\d+)\/ongoing_orders$/,
  (world, time, customer) =>
    ordersOf(world, Number(customer))
      .filter(order => isCurrentOrder(order, time))
      .map((order): LiveOrder & {order_status: number} => {
        const minutes = orderEta(order, time);
        return {
          id: String(order.id),
          // The app does not read it, but it makes each new status a change of the document.
          order_status: orderStatus(order, time),
          ...(minutes !== null && {
            eta_short: `${minutes} min`,
            eta_short_ar: arabicMinutes(minutes),
          }),
        };
      }),
);

export const orderPositions = feed(driverPosition, (world, time, variables) => {
  const driverId = readText(variables.driverId);
  const order = Object.values(ordersIn(world)).findLast(
    one => one.driver_id === driverId && orderDriver(one, time),
  );
  const at = every(5, time, order?.started_at ?? 0);
  const place = order && orderDriver(order, at);
  if (!order || !place) {
    return undefined;
  }
  // The operator's drivers send their coordinates as texts.
  return {
    driverId,
    orderId: String(order.id),
    lat: place.latitude.toFixed(6),
    long: place.longitude.toFixed(6),
    createdAt: new Date(at).toISOString(),
  };
});
