import {point, shownText} from './common';
import {
  boolean,
  converted,
  id,
  list,
  needed,
  number,
  oneOf,
  orElse,
  type Read,
  record,
  text,
} from './shape';

/** The form offers home, office and outdoor; older addresses have the other types. */
export enum AddressType {
  HOME = 1,
  OFFICE = 2,
  APARTMENT = 3,
  OUTDOOR = 4,
  HOTEL = 5,
  OTHER = 6,
}

const itemType = oneOf('map', 'options', 'contact');
export type AddressItemType = Read<typeof itemType>;

/** What the customer answered to one item of the address type's settings. */
export const savedAddressItem = record({
  item_id: needed(id),
  item_type: itemType,
  map_latitude: number,
  map_longitude: number,
  selected_option_id: id,
  is_others: boolean,
  others_option_value: text,
  contact_name: text,
  contact_number: text,
});
export type SavedAddressItem = Read<typeof savedAddressItem>;

/** A saved place that a rider can reach. */
export const address = record({
  ...point.fields,
  id: needed(number),
  address_id: number,
  /** An `AddressType`; some routes name it `address_type`. */
  type: number,
  address_type: number,
  delivery_address_shortname: shownText,
  address_label: shownText,
  /** The whole address as one text. */
  custumer_address: shownText,
  location_id: number,
  location_name: shownText,
  street: shownText,
  zone: shownText,
  building_number: shownText,
  building_name: shownText,
  floor: shownText,
  apartment_office_name: shownText,
  company_name: shownText,
  address_details: shownText,
  instructions: shownText,
  mobile_number: shownText,
  items: orElse(list(savedAddressItem), []),
});
export type Address = Read<typeof address>;

/** An address of a shipping market: a parcel finds it without a point on the map. */
export const shippingAddress = converted(
  record({
    id: needed(number),
    contact_name: shownText,
    mobile_code: shownText,
    mobile_number: shownText,
    country_code: id,
    state: shownText,
    address: shownText,
    address_option: shownText,
    postal_code: shownText,
    delivery_address_shortname: shownText,
    custumer_address: shownText,
  }),
  // Rows show the two texts of a local address, which a shipping address need not have.
  sent => ({
    ...sent,
    delivery_address_shortname: sent.delivery_address_shortname || sent.address,
    custumer_address:
      sent.custumer_address ||
      [sent.address, sent.address_option, sent.state].filter(Boolean).join(', '),
  }),
);
export type ShippingAddress = Read<typeof shippingAddress>;

export const isLocalAddress = (one: Address | ShippingAddress): one is Address => 'items' in one;

/** The customer's addresses as the start and the sign-in tell them. */
export const addressSchema = record({
  local: orElse(list(address), []),
  others: orElse(list(address), []),
  gcc: orElse(list(shippingAddress), []),
});
export type AddressSchema = Read<typeof addressSchema>;

const option = record({option_id: needed(id), title: shownText, is_others: boolean});

const addressItemSetting = record({
  item_id: needed(id),
  item_type: needed(itemType),
  title: shownText,
  options: orElse(list(option), []),
});
export type AddressItemSetting = Read<typeof addressItemSetting>;

/** What the address form asks for one type of address. */
export const addressTypeSetting = record({
  address_type: needed(number),
  items: orElse(list(addressItemSetting), []),
});
export type AddressTypeSetting = Read<typeof addressTypeSetting>;

/** A part of town that the back end serves; `location` is its name. */
export const servedArea = record({id: number, location: text});
export type ServedArea = Read<typeof servedArea>;
