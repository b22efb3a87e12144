import {HOME_COUNTRY_NAMES} from '@/constants/buildSettings';
import {isRTL} from '@/device/direction';
import type {AddressComponent, NamedPoint} from '@/device/places';
import {leftToRight} from '@/i18n/bidi';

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

/** The parts between the commas, without the home country at the end. */
function partsOf(text: string): string[] {
  const parts = text
    .split(/[,،]/)
    .map(part => part.trim())
    .filter(Boolean);
  const isAtHome = parts.length > 1 && HOME_COUNTRY_NAMES.includes(parts.at(-1) ?? '');
  return isAtHome ? parts.slice(0, -1) : parts;
}

const ARABIC_LETTER = /[\u0620-\u064A]/;

/** Joins neighbouring Latin parts with a Latin comma, so that they keep their order in Arabic. */
function runsOf(parts: readonly string[]): string[] {
  const runs: string[] = [];
  for (const part of parts) {
    const last = runs.at(-1);
    if (last !== undefined && !ARABIC_LETTER.test(last) && !ARABIC_LETTER.test(part)) {
      runs.splice(-1, 1, `${last}, ${part}`);
    } else {
      runs.push(part);
    }
  }
  return runs;
}

/**
 * Among Arabic parts a Latin one would turn the whole line, and draw the numbers beside it to its own
 * side: each run stands for itself, in a line that begins at the right.
 */
function joinParts(parts: readonly string[]): string {
  // Nothing stays empty in Arabic too: its direction marks would count as a text.
  if (!isRTL() || parts.length === 0) {
    return parts.join(', ');
  }
  return parts.some(part => ARABIC_LETTER.test(part))
    ? `\u200F${runsOf(parts)
        .map(run => `\u2068${run}\u2069`)
        .join('، ')}`
    : leftToRight(parts.join(', '));
}

/** An address as the reader expects it to be written. */
export const readable = (address: string | null | undefined): string =>
  joinParts(partsOf(address ?? ''));

/** A place in two lines: the street, and what lies around it. */
export function linesOf({addressString, subAddress}: PinTexts) {
  const [title, ...rest] = partsOf(addressString);
  return {title, below: joinParts(rest.length > 0 ? rest : partsOf(subAddress))};
}
