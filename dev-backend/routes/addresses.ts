import {type Context, Hono} from 'hono';

import {readNumber, readPoint, readText, type TownEnv} from '@dev-backend/asked';
import type {SignedIn} from '@dev-backend/guards';
import {refuse} from '@dev-backend/refuse';
import {serve, serveCustomer} from '@dev-backend/serve';
import {
  ADDRESS_SAVED,
  addressRecord,
  addressSchema,
  bookOf,
  listedAddress,
  nextAddressId,
  NO_ADDRESS,
  type SavedAddress,
} from '@dev-backend/town/addresses';
import {addressSettings} from '@dev-backend/town/addressSettings';
import {isInCountry} from '@dev-backend/town/areas';
import {say} from '@dev-backend/words';

import {AddressType, savedAddressItem} from '@/records/address';
import {
  addressAdd,
  addressDelete,
  addressGet,
  addressItems,
  addressUpdate,
  myAddressGet,
} from '@/records/routes/addresses';
import {list} from '@/records/shape';

export const addressRoutes = new Hono<TownEnv>();

const ABROAD = ['We do not deliver to this place yet.', 'لا نوصل إلى هذا المكان بعد.'] as const;

serve(addressRoutes, addressItems, ({language}) => ({data: {items: addressSettings(language)}}));

const ownAddresses = ({account, world, language}: SignedIn) =>
  bookOf(world, account.id).local.map(address => listedAddress(address, language));

serveCustomer(addressRoutes, addressGet, asked => ({addressList: ownAddresses(asked)}));
serveCustomer(addressRoutes, myAddressGet, asked => ({address_list: ownAddresses(asked)}));

const namedAddress = ({account, world, fields}: SignedIn) =>
  bookOf(world, account.id).local.find(({id}) => id === readNumber(fields.address_id));

function save(asked: SignedIn, context: Context<TownEnv>, old?: SavedAddress) {
  const {fields, language, world, account} = asked;
  const point = readPoint(fields);
  if (!point || !isInCountry(point)) {
    return refuse(context, 400, ABROAD);
  }
  const book = bookOf(world, account.id);
  const saved: SavedAddress = {
    id: old?.id ?? nextAddressId(account.id, book.local),
    type: readNumber(fields.address_type) ?? AddressType.HOME,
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
    items: list(savedAddressItem).read(fields.items) ?? [],
  };
  book.local = old
    ? book.local.map(address => (address === old ? saved : address))
    : [saved, ...book.local];
  return {
    message_en: say(ADDRESS_SAVED, asked),
    data: {
      address_id: saved.id,
      address: addressRecord(saved, language).custumer_address,
      addressSchema: addressSchema(asked),
    },
  };
}

serveCustomer(addressRoutes, addressAdd, (asked, context) => save(asked, context));

serveCustomer(addressRoutes, addressUpdate, (asked, context) => {
  const old = namedAddress(asked);
  return old ? save(asked, context, old) : refuse(context, 404, NO_ADDRESS);
});

serveCustomer(addressRoutes, addressDelete, ({account, world, fields}) => {
  const book = bookOf(world, account.id);
  book.local = book.local.filter(({id}) => id !== readNumber(fields.address_id));
  return {};
});
