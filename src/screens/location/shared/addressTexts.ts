import type {AddressComponent, NamedPoint} from '@/device/places';
import {joinParts, partsOf} from '@/i18n/addressLine';

const COUNTRIES = [
  'Vudiv',
  'United Arab Emirates',
  'UAE',
  'Saudi Arabia',
  'Kuwait',
  'Bahrain',
  'Oman',
];

/** Grid letters and digits with a plus, such as "9GR5+8X": some geocoders begin an address so. */
const PLUS_CODE = /^\s*[2-9CFGHJMPQRVWX]{2,8}\+[2-9CFGHJMPQRVWX]{2,3}\b[\s,،-]*/i;

const REGION_PARTS = ['administrative_area_level_1', 'administrative_area_level_2', 'country'];

/** An address without the name of a Gulf country at its end. */
export function removeCountry(text: string): string {
  if (!text) {
    return text;
  }
  const parts = text.split(',').map(part => part.trim());
  const last = parts.at(-1)?.toLowerCase();
  const endsWithCountry = COUNTRIES.some(name => name.toLowerCase() === last);
  const shorter = endsWithCountry ? parts.slice(0, -1).join(',').trim() : text;
  return COUNTRIES.reduce(
    (rest, name) => rest.replace(new RegExp(`\\s*,\\s*${name}\\s*,?\\s*$`, 'i'), ''),
    shorter,
  )
    .replace(/,\s+,/g, ',')
    .replace(/^\s*,\s*|\s*,\s*$/g, '')
    .trim();
}

export const removePlusCode = (text: string): string => text.replace(PLUS_CODE, '');

/** The region around a point: area, district and country as far as they have names. */
const subAddressOf = (components: readonly AddressComponent[] = []): string =>
  REGION_PARTS.flatMap(
    part => components.find(({types}) => types.includes(part))?.long_name ?? [],
  ).join(' , ');

export type PinTexts = {addressString: string; subAddress: string};

export const readPinTexts = ([exact]: readonly NamedPoint[]): PinTexts => ({
  addressString: removeCountry(removePlusCode(exact?.formatted_address ?? '')),
  subAddress: subAddressOf(exact?.address_components),
});

/** A place in two lines: the street, and what lies around it. */
export function linesOf({addressString, subAddress}: PinTexts) {
  const [title, ...rest] = partsOf(addressString);
  return {title, below: joinParts(rest.length > 0 ? rest : partsOf(subAddress))};
}
