import {shownText, vendorRef} from './common';
import {boolean, flag, money, needed, number, type Read, record, text} from './shape';

/** The `service_type` of an order from a shop or restaurant; the others are a `ServiceType`. */
export const SHOP_ORDER = 0;

/** An order as the lists show it. */
export const orderRow = record({
  ...vendorRef.fields,
  id: needed(number),
  order_id: number,
  service_type: number,
  /** An `ORDER_STATUS`; also -2 for a refused payment and 15 for a scheduled order. */
  order_status: number,
  is_current_order: boolean,
  vendor_name: shownText,
  vendor_logo: text,
  service_name: shownText,
  service_logo: text,
  total_order_value: money,
  track_message: shownText,
  /** For when no live order tells a time. */
  eta: text,
  etaUnit: text,
  isTakeAway: boolean,
  isEnableReorder: boolean,
  /** Replacements for missing items wait for the customer's choice. */
  has_suggestions: flag,
  suggestions: record({order_id: number, count_original: number}),
  booking_reference: text,
  is_pre_order: flag,
  preorder_date_time: text,
  order_placement_date: text,
  placed_at: text,
  delivered_time: text,
});
export type OrderRow = Read<typeof orderRow>;
