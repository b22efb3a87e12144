import {Hono} from 'hono';

import {type AddressAnswer, AddressType, type ShippingAddress} from '@/records/address';
import {readNumber, readPoint, readText, type TownEnv} from '@dev-backend/asked';
import {askedBy, customersOnly} from '@dev-backend/guards';
import {refuse} from '@dev-backend/refuse';
import {addressRecord, addressSchema, bookOf, type SavedAddress} from '@dev-backend/town/addresses';
import {addressSettings} from '@dev-backend/town/addressSettings';
import {isInCountry} from '@dev-backend/town/areas';
import {dialCodes, markets} from '@dev-backend/town/countries';

export const addressRoutes = new Hono<TownEnv>();

const SAVED = ['Your address is saved.', 'تم حفظ عنوانك.'] as const;
const NO_ADDRESS = ['There is no such address.', 'لا يوجد عنوان كهذا.'] as const;
const ABROAD = ['We do not deliver to this place yet.', 'لا نوصل إلى هذا المكان بعد.'] as const;

addressRoutes.post('/customer/address/items', context =>
  context.json({data: {items: addressSettings(context.get('asked').language)}}),
);

addressRoutes.post('/customer/address/shipping/countries', context => {
  const {origin, language} = context.get('asked');
  const codes = dialCodes(language);
  // A market and its calling code have the same id.
  const countries = markets(origin).map(country => ({
    ...country,
    country_mobile_code: codes.find(({id}) => id === country.code)?.country_mobile_code,
  }));
  return context.json(countries.filter(({GCC}) => GCC));
});

addressRoutes.use('/customer/address/*', customersOnly);
addressRoutes.use('/customer/v2/address/*', customersOnly);

function ownAddresses(context: Parameters<typeof askedBy>[0]) {
  const {account, world, language} = askedBy(context);
  return bookOf(world, account.id).local.map(address => addressRecord(address, language));
}

addressRoutes.post('/customer/v2/address/get', context =>
  context.json({addressList: ownAddresses(context)}),
);
addressRoutes.post('/customer/address/get', context =>
  context.json({address_list: ownAddresses(context)}),
);

addressRoutes.on('POST', ['/customer/v2/address/add', '/customer/v2/address/update'], context => {
  const asked = askedBy(context);
  const {fields, language, world, account} = asked;
  const point = readPoint(fields);
  if (!point || !isInCountry(point)) {
    return refuse(context, 400, ABROAD);
  }
  const book = bookOf(world, account.id);
  const isNew = context.req.path.endsWith('/add');
  const old = book.local.find(({id}) => id === readNumber(fields.address_id));
  if (!isNew && !old) {
    return refuse(context, 404, NO_ADDRESS);
  }
  const type = readNumber(fields.address_type);
  const saved: SavedAddress = {
    id: old?.id ?? nextId(account.id, book.local),
    type: type === AddressType.OFFICE || type === AddressType.OUTDOOR ? type : AddressType.HOME,
    ...point,
    address_label: readText(fields.address_label),
    street: readText(fields.street),
    zone: readText(fields.zone),
    building_number: readText(fields.building_number),
    building_name: readText(fields.building_name),
    floor: readText(fields.floor),
    apartment_office_name: readText(fields.apartment_office),
    company_name: readText(fields.company_name),
    address_details: readText(fields.address_details),
    instructions: readText(fields.instructions),
    mobile_number: readText(fields.mobile_number),
    items: Array.isArray(fields.items) ? (fields.items as AddressAnswer[]) : [],
  };
  book.local = old
    ? book.local.map(address => (address === old ? saved : address))
    : [saved, ...book.local];
  return context.json({
    message_en: SAVED[language],
    data: {
      address_id: saved.id,
      address: addressRecord(saved, language).custumer_address,
      addressSchema: addressSchema(asked),
    },
  });
});

addressRoutes.post('/customer/address/delete', context => {
  const {account, world, fields} = askedBy(context);
  const book = bookOf(world, account.id);
  book.local = book.local.filter(({id}) => id !== readNumber(fields.address_id));
  return context.json({});
});

addressRoutes.post('/customer/address/shipping/get', context => {
  const {account, world} = askedBy(context);
  return context.json({address_list: bookOf(world, account.id).shipping});
});

addressRoutes.on(
  'POST',
  ['/customer/address/shipping/add', '/customer/address/shipping/edit'],
  context => {
    const {fields, language, world, account, origin} = askedBy(context);
    const book = bookOf(world, account.id);
    const old = book.shipping.find(({id}) => id === readNumber(fields.address_id));
    if (!old && context.req.path.endsWith('/edit')) {
      return refuse(context, 404, NO_ADDRESS);
    }
    const country_code = readNumber(fields.country_code_for_address) ?? old?.country_code ?? 0;
    const country = markets(origin).find(({code}) => code === country_code);
    const lines = [fields.address, fields.address_option, fields.state, fields.postal_code];
    const country_name = readText(fields.country_name) || country?.english_name || '';
    const saved: ShippingAddress = {
      id: old?.id ?? nextId(account.id, book.shipping),
      contact_name: readText(fields.contact_name),
      mobile_code: readText(fields.mobile_code),
      mobile_number: readText(fields.mobile_number),
      country_name,
      country_code,
      state: readText(fields.state),
      address: readText(fields.address),
      address_option: readText(fields.address_option),
      postal_code: readText(fields.postal_code),
      delivery_address_shortname: readText(fields.address),
      custumer_address: [...lines.map(readText), country_name].filter(Boolean).join(', '),
    };
    book.shipping = old
      ? book.shipping.map(address => (address === old ? saved : address))
      : [saved, ...book.shipping];
    return context.json({
      message_en: SAVED[language],
      address_id: saved.id,
      address: saved.custumer_address,
      addressObject: saved,
    });
  },
);

addressRoutes.post('/customer/address/shipping/delete', context => {
  const {account, world, fields} = askedBy(context);
  const book = bookOf(world, account.id);
  book.shipping = book.shipping.filter(({id}) => id !== readNumber(fields.address_id));
  return context.json({});
});

/** Ids tell the owner, so that no two customers share one. */
function nextId(owner: number, list: {id: number}[]): number {
  return Math.max(owner * 10, ...list.map(({id}) => id)) + 1;
}
