import type {NamedPoint} from '@/device/places';

import {getMeaningfulAddress} from './getMeaningfulAddress';

const name = (
  formatted_address: string,
  types: string[],
  components: Record<string, string> = {},
): NamedPoint => ({
  formatted_address,
  types,
  place_id: '',
  address_components: Object.entries(components).map(([type, long_name]) => ({
    long_name,
    short_name: long_name,
    types: [type],
  })),
});

const code = name('9GR5+8X Lime Street, Vudiv', ['street_address']);
const cafe = name('Café Noor, 12 Lime Street, Vudiv', ['establishment'], {premise: 'Café Noor'});
const house = name('12 Lime Street, Vudiv', ['street_address'], {
  route: 'Lime Street',
  street_number: '12',
});
const road = name('Lime Street, Vudiv', ['route'], {route: 'Lime Street'});
const town = name('Vudiv City, Vudiv', ['locality', 'political']);

test.each<[string, NamedPoint[], [title: string, description: string] | null]>([
  [
    'a house number before the café in it',
    [code, cafe, house],
    ['12 Lime Street', '12 Lime Street, Vudiv'],
  ],
  ['a listed kind before an unlisted one', [road, town], ['Vudiv City', 'Vudiv City, Vudiv']],
  ['the premise without a street', [cafe], ['Café Noor', 'Café Noor, 12 Lime Street, Vudiv']],
  [
    'the first readable one of unlisted kinds',
    [name('', []), road],
    ['Lime Street', 'Lime Street, Vudiv'],
  ],
  ['nothing for plus codes alone', [code], null],
  ['nothing for no names', [], null],
])('gives %s', (_, names, expected) => {
  const {title, description} = getMeaningfulAddress(names) ?? {};
  expect([title, description]).toEqual(expected ?? [undefined, undefined]);
});
