import {Hono} from 'hono';

import {readNumber, readText, type TownEnv} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import {refuse} from '@dev-backend/refuse';
import {serve, serveCustomer} from '@dev-backend/serve';
import {
  ADDRESS_SAVED,
  bookOf,
  nextAddressId,
  NO_ADDRESS,
  shippingRecord,
} from '@dev-backend/town/addresses';
import {dialCodes, markets} from '@dev-backend/town/countries';
import {say} from '@dev-backend/words';

import type {ShippingAddress} from '@/records/address';
import {
  shippingAdd,
  shippingCountries,
  shippingDelete,
  shippingEdit,
  shippingGet,
} from '@/records/routes/addresses';

export const shippingAddressRoutes = new Hono<TownEnv>();

serve(shippingAddressRoutes, shippingCountries, ({origin, language}) => {
  const codes = dialCodes(language);
  return markets(origin)
    .filter(({GCC}) => GCC)
    .map(country => ({
      ...country,
      // A market and its calling code have the same id.
      country_mobile_code: codes.find(({id}) => id === country.code)?.country_mobile_code,
    }));
});

serveCustomer(shippingAddressRoutes, shippingGet, ({account, world, language}) => ({
  // The operator writes these two the other way round: the calling code as a number, the id as text.
  address_list: bookOf(world, account.id).shipping.map(address => ({
    ...shippingRecord(address, language),
    mobile_code: Number(address.mobile_code) || null,
    country_code: String(address.country_code),
  })),
}));

function readAddress({fields}: SignedIn, id: number): ShippingAddress {
  const {address, address_option, state, postal_code, country_name} = fields;
  return {
    id,
    contact_name: readText(fields.contact_name),
    mobile_code: readText(fields.mobile_code),
    mobile_number: readText(fields.mobile_number),
    country_code: readNumber(fields.country_code_for_address),
    state: readText(state),
    address: readText(address),
    address_option: readText(address_option),
    postal_code: readText(postal_code),
    delivery_address_shortname: readText(address),
    custumer_address: [address, address_option, state, postal_code, country_name]
      .map(readText)
      .filter(Boolean)
      .join(', '),
  };
}

serveCustomer(shippingAddressRoutes, shippingAdd, asked => {
  const book = bookOf(asked.world, asked.account.id);
  const saved = readAddress(asked, nextAddressId(asked.account.id, book.shipping));
  book.shipping.unshift(saved);
  return {
    message_en: say(ADDRESS_SAVED, asked),
    address_id: saved.id,
    address: saved.custumer_address,
    addressObject: saved,
  };
});

serveCustomer(shippingAddressRoutes, shippingEdit, (asked, context) => {
  const {shipping} = bookOf(asked.world, asked.account.id);
  const old = shipping.find(({id}) => id === readNumber(asked.fields.address_id));
  if (!old) {
    return refuse(context, 404, NO_ADDRESS);
  }
  Object.assign(old, readAddress(asked, old.id), {arabic: undefined});
  return {message_en: say(ADDRESS_SAVED, asked)};
});

serveCustomer(shippingAddressRoutes, shippingDelete, ({account, world, fields}) => {
  const book = bookOf(world, account.id);
  book.shipping = book.shipping.filter(({id}) => id !== readNumber(fields.address_id));
  return {};
});
