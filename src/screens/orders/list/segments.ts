import {PlatformType} from '@/constants/enumerations';

/** `id` is the list request's `list_type`; `name` is a text's key. */
export type SegmentEntry = {id: number; name: string};

/** The only segment that shows the current orders. */
export const ALL_ORDERS = 0;
/** Trips come from the rides API, so this is no `list_type`. */
export const RIDES = -1;

const VERTICALS: SegmentEntry[] = [
  {id: PlatformType.RESTAURANT, name: 'orders_segment_food'},
  {id: PlatformType.GROCERY, name: 'orders_segment_grocery'},
  {id: PlatformType.MARKET, name: 'orders_segment_market'},
];

/** A shipping market has one vertical and no rides, so nothing to choose from. */
export function segmentsFor({isShipping, hasRides}: {isShipping: boolean; hasRides: boolean}) {
  const rides = hasRides ? [{id: RIDES, name: 'orders_segment_rides'}] : [];
  return isShipping ? [] : [{id: ALL_ORDERS, name: 'orders_segment_all'}, ...VERTICALS, ...rides];
}
