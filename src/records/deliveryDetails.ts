import {boolean, id, nullable, number, orElse, type Read, record, text} from './shape';

/** The back end's ids of a point; null outside the served country. */
export const resolvedIds = record({
  location_id: nullable(number),
  cell_id: nullable(id),
  zone_id: nullable(id),
});
export type ResolvedIds = Read<typeof resolvedIds>;

/**
 * The place that orders go to. The app keeps it in the store and in the phone's storage, and every
 * request that depends on a place carries it. Older versions stored coordinates as texts.
 */
export const deliveryDetails = record({
  ...resolvedIds.fields,
  /** 0 or null for an address of a shipping market, which has no point on the map. */
  latitude: orElse(nullable(number), null),
  longitude: orElse(nullable(number), null),
  /** None for a bare point on the map. */
  address_id: nullable(number),
  address_type: number,
  /** Outside the vendors' delivery zones. */
  is_odz: boolean,
  address: nullable(text),
  delivery_address_shortname: text,
  /** The saved address as its list shows it; of a point on the map only the area's name. */
  AddressDetailsForEdit: record({location_name: text, custumer_address: text}),
  /** Only after an address form. */
  mobile_number: text,
  full_name: text,
});
export type DeliveryDetails = Read<typeof deliveryDetails>;
