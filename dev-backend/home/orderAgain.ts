import type {Asked} from '@dev-backend/asked';
import {canBeRepeated} from '@dev-backend/orders/order';
import {deliveredAt} from '@dev-backend/orders/orderClock';
import {ordersOf} from '@dev-backend/orders/orders';
import {vendorRef} from '@dev-backend/shops/records';
import {vendorsIn} from '@dev-backend/shops/town';
import {vendorLogo} from '@dev-backend/town/pictures';
import {say} from '@dev-backend/words';
import {now} from '@dev-backend/world';

import type {pastOrder} from '@/records/home';
import type {Sent} from '@/records/shape';

/** The latest delivered order of each vendor that can be ordered again, newest first. */
export function pastOrders(asked: Asked, customerId: number): Sent<typeof pastOrder>[] {
  const {world} = asked;
  const time = now(world).getTime();
  return ordersOf(world, customerId)
    .filter(order => deliveredAt(order, time) !== null && canBeRepeated(order))
    .filter(
      (order, index, all) => all.findIndex(one => one.vendor_id === order.vendor_id) === index,
    )
    .flatMap(order => {
      const vendor = vendorsIn(world)[order.vendor_id ?? 0];
      return vendor
        ? {
            ...vendorRef(vendor, asked),
            order_id: order.id,
            vendor_name: say(vendor.name, asked),
            image: vendorLogo(asked, vendor),
            title: say(vendor.name, asked),
            sub_title: order.lines.map(({name}) => say(name, asked)).join(say([', ', '، '], asked)),
            reorder_btn_enabled: vendor.is_open && vendor.delivers_here,
          }
        : [];
    });
}
