import type {Point} from '@/records/common';
import type {TrackedOrder} from '@/records/orderTrack';

/** A shipping address has 0 for both. */
const pointOf = (latitude?: number, longitude?: number): Point | undefined =>
  latitude && longitude ? {latitude, longitude} : undefined;

export const pointsOf = (order: TrackedOrder) => ({
  customer: pointOf(order.customer_lat, order.customer_long),
  vendor: pointOf(order.vendor_lat, order.vendor_long),
  driver: pointOf(order.driver_lat, order.driver_long),
});
