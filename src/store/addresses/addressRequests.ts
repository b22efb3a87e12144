import {
  addressAdd,
  addressDelete,
  addressGet,
  addressItems,
  type AddressPayload,
  addressUpdate,
  shippingAdd,
  shippingCountries,
  shippingDelete,
  shippingEdit,
  shippingGet,
  type ShippingPage,
  type ShippingPayload,
} from '@/records/routes/addresses';
import {ask} from '@/services/api/ask';
import {createRequestAction, createRouteAction, REPEATABLE} from '@/store/createRequestAction';

/** An address book is the same wherever the next order goes. */
const ANYWHERE = {location_id: undefined};

export const getAddressesAction = createRequestAction(
  'addresses',
  (page: {start: number; end: number}, {signal}) =>
    ask(addressGet, {...page, ...ANYWHERE}, {signal}),
);

export const getGCCAddressesAction = createRequestAction(
  'addresses_GCC',
  ({start, end}: Pick<ShippingPage, 'start' | 'end'>, {getState, signal}) => {
    const {country_code, country_data} = getState().country;
    const page = {start, end, country_code, currency_code: country_data?.currency_en};
    return ask(shippingGet, {...page, ...ANYWHERE, isFromGcc: true, others: false}, {signal});
  },
);

export const addAddressAction = createRequestAction(
  'addresses_add',
  (address: AddressPayload & {AppVersion: string}) => ask(addressAdd, {...address, ...ANYWHERE}),
);

export const updateAddressAction = createRequestAction(
  'addresses_update',
  (address: AddressPayload) => ask(addressUpdate, {...address, ...ANYWHERE}, REPEATABLE),
);

export const addressSettingAction = createRouteAction('address_setting', addressItems);

type Deletion = {address_id: number; language_id: number};

export const deleteAddressAction = createRequestAction(
  'addresses_delete',
  async (body: Deletion) => ({
    result: await ask(addressDelete, {...body, isFromGcc: false}, REPEATABLE),
    entityId: body.address_id,
  }),
);

export const deleteGCCAddressAction = createRequestAction(
  'gcc_addresses_delete',
  async (body: Deletion) => ({
    result: await ask(shippingDelete, {...body, isFromGcc: true}, REPEATABLE),
    entityId: body.address_id,
  }),
);

export const addGCCAddressAction = createRequestAction(
  'gcc_addresses_add',
  (address: ShippingPayload) => ask(shippingAdd, {...address, ...ANYWHERE}),
);

export const updateGCCAddressAction = createRouteAction(
  'gcc_addresses_update',
  shippingEdit,
  REPEATABLE,
);

export const getCountriesListAction = createRouteAction('countries', shippingCountries);
