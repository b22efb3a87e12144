import type {Asked} from '@dev-backend/asked';
import {recordsOf, type World} from '@dev-backend/world';

import type {LanguageId} from '@/constants/enumerations';
import {
  type Address,
  type address,
  type AddressSchema,
  AddressType,
  type ShippingAddress,
} from '@/records/address';
import type {Point} from '@/records/common';
import type {Sent} from '@/records/shape';

import {AREAS, nearestArea} from './areas';
import {addressLine, postalAddress} from './streets';

/** An address as its owner wrote it; names of streets and areas come with the language. */
export type SavedAddress = Pick<
  Address,
  | 'id'
  | 'type'
  | 'latitude'
  | 'longitude'
  | 'address_label'
  | 'building_number'
  | 'building_name'
  | 'floor'
  | 'apartment_office_name'
  | 'company_name'
  | 'address_details'
  | 'instructions'
  | 'mobile_number'
  | 'items'
> & {
  street?: string;
  zone?: string;
  /** Only the town's own addresses have one: their owners speak the language of whoever looks. */
  arabic_label?: string;
};

export type SavedShipping = ShippingAddress & {
  /** As `arabic_label`: only the town's own addresses have it. */
  arabic?: Partial<ShippingAddress>;
};

type Book = {local: SavedAddress[]; shipping: SavedShipping[]};

const HOMES: Record<number, number> = {
  111: 1,
  112: 2,
  113: 3,
  114: 4,
  115: 5,
  121: 6,
  122: 2,
  123: 7,
  124: 3,
  131: 2,
  132: 2,
  151: 1,
};

function seedHome(id: number, owner: number, place: Point, more?: Partial<SavedAddress>) {
  const home: SavedAddress = {
    id,
    type: AddressType.HOME,
    latitude: place.latitude,
    longitude: place.longitude,
    address_label: 'Home',
    arabic_label: 'المنزل',
    building_number: String(3 + (owner % 40)),
    building_name: '',
    floor: '',
    apartment_office_name: '',
    company_name: '',
    address_details: '',
    instructions: '',
    mobile_number: `55000${owner}`,
    items: [],
    ...more,
  };
  return home;
}

/** Newest first, as in every list of addresses. */
const addressesIn = recordsOf('addresses', () => {
  const books: Record<number, Book> = {};
  for (const [owner, area] of Object.entries(HOMES)) {
    const place = AREAS.find(({id}) => id === area);
    const id = Number(owner) * 10;
    books[Number(owner)] = {local: place ? [seedHome(id, Number(owner), place)] : [], shipping: []};
  }
  books[102] = {local: ORDINARY, shipping: []};
  books[141] = {local: [], shipping: SHIPPING};
  return structuredClone(books);
});

const ORDINARY: SavedAddress[] = [
  seedHome(
    1023,
    102,
    {latitude: 25.3822, longitude: 51.5382},
    {
      type: AddressType.OUTDOOR,
      address_label: 'Beach volleyball',
      arabic_label: 'كرة الشاطئ',
      building_number: '',
      address_details: 'Second net from the café, blue umbrella',
    },
  ),
  seedHome(
    1022,
    102,
    {latitude: 25.2897, longitude: 51.5262},
    {
      type: AddressType.OFFICE,
      address_label: 'Office',
      arabic_label: 'المكتب',
      building_number: '18',
      building_name: 'Harbour Tower',
      floor: '7',
      company_name: 'Northwind Studio',
      instructions: 'Reception has a shelf for deliveries.',
      items: [{item_id: 21, item_type: 'options', selected_option_id: 212}],
    },
  ),
  seedHome(
    1021,
    102,
    {latitude: 25.3869, longitude: 51.5203},
    {
      building_number: '24',
      building_name: 'Palm Court',
      floor: '3',
      apartment_office_name: '31',
      instructions: 'Please do not ring, the baby sleeps.',
      items: [{item_id: 12, item_type: 'options', selected_option_id: 122}],
    },
  ),
];

const SHIPPING: SavedShipping[] = [
  {
    id: 1412,
    contact_name: 'Reem Fahad',
    mobile_code: '966',
    mobile_number: '550001412',
    country_code: 2,
    state: 'Riyadh',
    address: '8 Almond Street, Olive District',
    address_option: 'Office 12',
    postal_code: '12211',
    delivery_address_shortname: 'Office',
    custumer_address: '8 Almond Street, Olive District, Office 12, Riyadh 12211, Saudi Arabia',
    arabic: {
      state: 'الرياض',
      address: '8 شارع اللوز، حي الزيتون',
      address_option: 'مكتب 12',
      delivery_address_shortname: 'المكتب',
      custumer_address: '8 شارع اللوز، حي الزيتون، مكتب 12، الرياض 12211، السعودية',
    },
  },
  {
    id: 1411,
    contact_name: 'Reem Fahad',
    mobile_code: '966',
    mobile_number: '550001412',
    country_code: 2,
    state: 'Dammam',
    address: '41 Coral Street, Bay District',
    address_option: 'Villa 3',
    postal_code: '32241',
    delivery_address_shortname: 'Home',
    custumer_address: '41 Coral Street, Bay District, Villa 3, Dammam 32241, Saudi Arabia',
    arabic: {
      state: 'الدمام',
      address: '41 شارع المرجان، حي الخليج',
      address_option: 'فيلا 3',
      delivery_address_shortname: 'المنزل',
      custumer_address: '41 شارع المرجان، حي الخليج، فيلا 3، الدمام 32241، السعودية',
    },
  },
];

export function bookOf(world: World, owner: number): Book {
  const books = addressesIn(world);
  const book = books[owner] ?? {local: [], shipping: []};
  books[owner] = book;
  return book;
}

export function addressRecord(
  {arabic_label, ...saved}: SavedAddress,
  language: LanguageId,
): Address {
  const label = (language && arabic_label) || saved.address_label;
  const postal = postalAddress(saved, language);
  const area = nearestArea(saved);
  const street = saved.street || postal.street;
  const number = saved.building_number === saved.building_name ? '' : saved.building_number;
  const lines = [
    saved.address_details,
    saved.building_name,
    [number, street].filter(Boolean).join(' '),
    postal.area,
  ];
  return {
    ...saved,
    address_id: saved.id,
    address_type: saved.type,
    address_label: label,
    delivery_address_shortname: label,
    custumer_address: addressLine(lines, language),
    location_id: area.id,
    location_name: postal.area,
    street,
    zone: saved.zone || postal.zone,
  };
}

export const shippingRecord = (
  {arabic, ...saved}: SavedShipping,
  language: LanguageId,
): ShippingAddress => (language ? {...saved, ...arabic} : saved);

/** Offices come as the operator's older records do: numbers as texts, a text as a number, nulls. */
export function listedAddress(saved: SavedAddress, language: LanguageId): Sent<typeof address> {
  const listed = addressRecord(saved, language);
  if (saved.type !== AddressType.OFFICE) {
    return listed;
  }
  return {
    ...listed,
    latitude: String(listed.latitude),
    longitude: String(listed.longitude),
    mobile_number: Number(listed.mobile_number) || null,
    address_details: listed.address_details || null,
    apartment_office_name: listed.apartment_office_name || null,
  };
}

/** The customer's addresses as start-up and sign-in tell them. */
export function addressSchema({world, account, language}: Asked): AddressSchema {
  const book = account ? bookOf(world, account.id) : {local: [], shipping: []};
  const local = book.local.map(address => addressRecord(address, language));
  return {local, others: [], gcc: book.shipping.map(address => shippingRecord(address, language))};
}

/** Ids tell the owner, so that no two customers share one. */
export function nextAddressId(owner: number, list: {id: number}[]): number {
  return Math.max(owner * 10, ...list.map(({id}) => id)) + 1;
}

export const ADDRESS_SAVED = ['Your address is saved.', 'تم حفظ عنوانك.'] as const;
export const NO_ADDRESS = ['There is no such address.', 'لا يوجد عنوان كهذا.'] as const;
