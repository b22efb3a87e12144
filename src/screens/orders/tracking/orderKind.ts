import type {TrackedOrder} from '@/records/orderTrack';
import {isUnderWay} from '@/screens/orders/shared/status/trackState';
import {pointsOf} from '@/screens/orders/shared/tracking/points';

/** How an order reaches the customer; a voucher or a donation has no way to go. */
export type OrderKind = 'delivery' | 'takeaway' | 'shipment' | 'withoutDelivery';

export function orderKind(order: TrackedOrder, isGcc: boolean): OrderKind {
  if (order.is_without_delivery) {
    return 'withoutDelivery';
  }
  if (order.isTakeAwayOrder) {
    return 'takeaway';
  }
  // The customer may have changed to a shipping market since a rider took the order.
  if (order.driver_id || order.polyline?.length) {
    return 'delivery';
  }
  const hasCourier = order.shipment_provider !== undefined && !pointsOf(order).customer;
  return isGcc || hasCourier ? 'shipment' : 'delivery';
}

/** What stands above the status card. */
export function heroOf(order: TrackedOrder, kind: OrderKind): 'map' | 'cover' | undefined {
  if (!isUnderWay(order) || kind === 'takeaway') {
    return undefined;
  }
  if (kind === 'delivery') {
    return pointsOf(order).customer && 'map';
  }
  return order.status_image ? 'cover' : undefined;
}
