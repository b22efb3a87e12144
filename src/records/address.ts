import type {Point} from './common';

export enum AddressType {
  HOME = 1,
  OFFICE = 2,
  OUTDOOR = 4,
}

export type AddressSchema = {local: Address[]; others: Address[]; gcc: ShippingAddress[]};

/** A saved place that a rider can reach. */
export type Address = Point & {
  id: number;
  address_id: number;
  type: AddressType;
  address_type: AddressType;
  delivery_address_shortname: string;
  address_label: string;
  /** The whole address as one text. */
  custumer_address: string;
  location_id: number;
  location_name: string;
  street: string;
  zone: string;
  building_number: string;
  building_name: string;
  floor: string;
  apartment_office_name: string;
  company_name: string;
  address_details: string;
  instructions: string;
  mobile_number: string;
  items: AddressAnswer[];
};

export type AddressItemType = 'map' | 'options' | 'contact';

/** What the customer answered to one item of the address type's settings. */
export type AddressAnswer = {
  item_id: number;
  item_type: AddressItemType;
  map_latitude?: number;
  map_longitude?: number;
  selected_option_id?: number;
  is_others?: boolean;
  others_option_value?: string;
  contact_name?: string;
  contact_number?: string;
};

/** What the address form asks for one type of address. */
export type AddressSetting = {
  address_type: AddressType;
  items: {
    item_id: number;
    item_type: AddressItemType;
    title: string;
    options: {option_id: number; title: string; is_others: boolean}[];
  }[];
};

/** An address of a shipping market: a parcel finds it without a point on the map. */
export type ShippingAddress = {
  id: number;
  contact_name: string;
  mobile_code: string;
  mobile_number: string;
  country_name: string;
  country_code: number;
  state: string;
  address: string;
  address_option: string;
  postal_code: string;
  delivery_address_shortname: string;
  custumer_address: string;
};
