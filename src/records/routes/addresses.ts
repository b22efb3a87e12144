import {
  address,
  addressSchema,
  addressTypeSetting,
  type SavedAddressItem,
  shippingAddress,
} from '@/records/address';
import {unread, yes} from '@/records/common';
import {route, sends} from '@/records/route';
import {
  converted,
  type Id,
  list,
  needed,
  number,
  orElse,
  type Read,
  record,
  text,
} from '@/records/shape';
import {country} from '@/records/startup';

type Page = {start: number; end: number};

/** Stated as undefined, it keeps the client from adding the delivery place's `location_id`. */
type Anywhere = {location_id: undefined};

/** What the form sends of a local address. */
export type AddressPayload = {
  address_id?: number;
  address_type: number;
  address_label: string;
  street: string;
  zone: string;
  building_number: string;
  building_name: string;
  floor: string;
  apartment_office: string;
  company_name: string;
  address_details: string;
  instructions: string;
  latitude: number;
  longitude: number;
  AddressVersion: 0 | 1;
  language_id: number;
  mobile_number: string;
  /** The number is not the customer's own. */
  others: boolean;
  items: SavedAddressItem[];
};

export const addressGet = route({
  method: 'POST',
  path: 'customer/v2/address/get',
  body: sends<Page & Anywhere>(),
  reply: record({addressList: orElse(list(address), [])}),
});

/** The same list under its older name. */
export const myAddressGet = route({
  method: 'POST',
  path: 'customer/address/get',
  body: sends<Partial<Page>>(),
  reply: record({address_list: orElse(list(address), [])}),
});

export const addressAdd = route({
  method: 'POST',
  path: 'customer/v2/address/add',
  body: sends<AddressPayload & Anywhere & {AppVersion: string}>(),
  reply: record({
    message_en: text,
    data: needed(record({address_id: needed(number), address: text, addressSchema})),
  }),
});

export const addressUpdate = route({
  method: 'POST',
  path: 'customer/v2/address/update',
  body: sends<AddressPayload & Anywhere>(),
  // Whatever it holds, `data` says that the change is saved.
  reply: record({
    message_en: text,
    data: needed(yes),
  }),
});

export const addressItems = route({
  method: 'POST',
  path: 'customer/address/items',
  body: sends<{language_id: number}>(),
  reply: record({data: record({items: list(addressTypeSetting)})}),
});

const deletion = <IsFromGcc extends boolean>(path: string) =>
  route({
    method: 'POST',
    path,
    body: sends<{address_id: number; language_id: number; isFromGcc: IsFromGcc}>(),
    reply: unread,
  });

export const addressDelete = deletion<false>('customer/address/delete');
export const shippingDelete = deletion<true>('customer/address/shipping/delete');

export type ShippingPage = Page & {country_code: Id; currency_code?: string};

export const shippingGet = route({
  method: 'POST',
  path: 'customer/address/shipping/get',
  body: sends<ShippingPage & Anywhere & {isFromGcc: true; others: false}>(),
  reply: record({address_list: orElse(list(shippingAddress), [])}),
});

/** What the form sends of a shipping address. */
export type ShippingPayload = {
  contact_name: string;
  mobile_code: string;
  mobile_number: string;
  country_name: string;
  country_code_for_address: Id;
  state: string;
  city: string;
  address: string;
  address_option: string;
  postal_code: string;
  identity: string;
  /** The market's for a new address, the address's own for an edited one. */
  country_code: Id;
  currency_code: string;
};

export const shippingAdd = route({
  method: 'POST',
  path: 'customer/address/shipping/add',
  body: sends<ShippingPayload & Anywhere>(),
  // Without an id the newest address of the list is taken, so a reply that says nothing is a failure.
  reply: converted(
    record({message_en: text, address_id: number, address: text, addressObject: shippingAddress}),
    added => (Object.keys(added).length > 0 ? added : undefined),
  ),
});

export const shippingEdit = route({
  method: 'POST',
  path: 'customer/address/shipping/edit',
  body: sends<ShippingPayload & {address_id: number}>(),
  reply: unread,
});

/** A country that parcels go to. */
const shippingCountry = record({...country.fields, country_mobile_code: text});
export type ShippingCountry = Read<typeof shippingCountry>;

export const shippingCountries = route({
  method: 'POST',
  path: 'customer/address/shipping/countries',
  reply: list(shippingCountry),
});

/** Tells where a won reward goes. */
export const rewardClaimed = route({
  method: 'POST',
  path: 'customer/reward/claimed',
  body: sends<{reward_id: number | string; address_id: number}>(),
  reply: unread,
});
