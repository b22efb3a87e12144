import type {
  Address,
  AddressAnswer,
  AddressSchema,
  AddressSetting,
  ShippingAddress,
} from '@/records/address';
import type {Country} from '@/records/startup';
import {ApiClient} from '@/services/api/ApiClient';
import {createRequestAction} from '@/store/createRequestAction';

type Body = Record<string, unknown>;
type Id = number | string;

/** An address book is the same wherever the next order goes. */
const ANYWHERE = {location_id: undefined};

const post = async (path: string, body: Body) => (await ApiClient.post(path, body)).data;

export type Page = {start: number; end: number};
export type ShippingPage = Page & {country_code: number; currency_code?: string};

/** What the form sends of a local address. */
export type AddressPayload = {
  address_id?: Id;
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
  items: AddressAnswer[];
};

export type SavedReply = {
  message_en?: string;
  /** Missing when nothing was saved. */
  data?: {address_id?: number; address?: string; addressSchema?: AddressSchema};
};

export const getAddressesAction = createRequestAction<{addressList?: Address[]}, Page>(
  'addresses',
  page => post('customer/v2/address/get', {...page, ...ANYWHERE}),
);

export const getGCCAddressesAction = createRequestAction<
  {address_list?: ShippingAddress[]},
  ShippingPage
>('addresses_GCC', page =>
  post('customer/address/shipping/get', {...page, ...ANYWHERE, isFromGcc: true, others: false}),
);

export const addAddressAction = createRequestAction<
  SavedReply,
  AddressPayload & {AppVersion: string},
  'addresses_add'
>('addresses_add', address => post('customer/v2/address/add', {...address, ...ANYWHERE}));

export const updateAddressAction = createRequestAction<SavedReply, AddressPayload>(
  'addresses_update',
  address => post('customer/v2/address/update', {...address, ...ANYWHERE}),
);

export const addressSettingAction = createRequestAction<
  {data?: {items?: AddressSetting[]}},
  {language_id: number}
>('address_setting', body => post('customer/address/items', body));

type Deletion = {address_id: Id; language_id: number};
type Deleted = {result: unknown; entityId: Id};

export const deleteAddressAction = createRequestAction<Deleted, Deletion>(
  'addresses_delete',
  async body => ({
    result: await post('customer/address/delete', {...body, isFromGcc: false}),
    entityId: body.address_id,
  }),
);

export const deleteGCCAddressAction = createRequestAction<Deleted, Deletion>(
  'gcc_addresses_delete',
  async body => ({
    result: await post('customer/address/shipping/delete', {...body, isFromGcc: true}),
    entityId: body.address_id,
  }),
);

/** What the form sends of a shipping address. */
export type ShippingPayload = Omit<
  ShippingAddress,
  'id' | 'country_code' | 'delivery_address_shortname' | 'custumer_address'
> & {
  address_id?: Id;
  city: string;
  identity: string;
  country_code_for_address: number;
  /** The market's, not the address's. */
  country_code: number | '';
  currency_code: string;
};

export const addGCCAddressAction = createRequestAction<
  {message_en?: string; address_id?: number; address?: string; addressObject?: ShippingAddress},
  ShippingPayload
>('gcc_addresses_add', address => post('customer/address/shipping/add', {...address, ...ANYWHERE}));

export const updateGCCAddressAction = createRequestAction<{message_en?: string}, ShippingPayload>(
  'gcc_addresses_update',
  address => post('customer/address/shipping/edit', address),
);

/** A country that parcels go to. */
export type ShippingCountry = Country & {country_mobile_code?: string};

export const getCountriesListAction = createRequestAction<ShippingCountry[]>('countries', () =>
  post('customer/address/shipping/countries', {}),
);
