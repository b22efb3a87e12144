/**
 * The place that orders go to. The app keeps it in the store and in the phone's storage, and every
 * request that depends on a place carries it.
 */
export type DeliveryDetails = {
  /** 0 or null for an address of a shipping market, which has no point on the map. */
  latitude: number | null;
  longitude: number | null;
  /** None for a bare point on the map. */
  address_id?: number | null;
  address_type?: number;
  address?: string | null;
  delivery_address_shortname?: string;
  location_id?: number | null;
  cell_id?: number | null;
  zone_id?: number | null;
  /** The saved address as its list shows it; of a point on the map only the area's name. */
  AddressDetailsForEdit?: {location_name?: string; custumer_address?: string} & Record<
    string,
    unknown
  >;
  /** Only after an address form. */
  mobile_number?: string;
  full_name?: string;
};
