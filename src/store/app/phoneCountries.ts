import {FLAG_PICTURES} from '@/constants/buildSettings';
import {CALLING_CODES} from '@/constants/callingCodes';
import {isRTL} from '@/device/direction';
import type {DialCode} from '@/records/customer';

export type PhoneCountry = {
  /** Two capital letters. */
  iso2: string;
  /** Without its plus. */
  callingCode: string;
  english: string;
  arabic: string;
};

export const PHONE_COUNTRIES: readonly PhoneCountry[] = CALLING_CODES.map(
  ([iso2, callingCode, english, arabic]) => ({iso2, callingCode, english, arabic}),
);

/** Where the app is at home. */
export const HOME_PHONE_COUNTRY: PhoneCountry = {
  iso2: 'QA',
  callingCode: '974',
  english: 'Vudiv',
  arabic: 'فوديف',
};

const matches = (name: string) => {
  // Some lists write "Bosnia & Herzegovina".
  const wanted = name.toLowerCase().replace('&', 'and');
  return ({english, arabic}: PhoneCountry) => english.toLowerCase() === wanted || arabic === name;
};

/** By the name that the back end gives it, in either language. */
export const countryNamed = (name: string): PhoneCountry | undefined =>
  PHONE_COUNTRIES.find(matches(name));

export const countryLabel = ({english, arabic}: PhoneCountry): string =>
  isRTL() ? arabic : english;

/** What the reader calls a country of which only the English name is known. */
export function localCountryName(english: string): string {
  const country = countryNamed(english);
  return country ? countryLabel(country) : english;
}

/**
 * The back end's entry for a calling code. Several countries share some codes: then the name
 * decides, and without a match the first entry.
 */
export function findDialCode(
  list: readonly DialCode[],
  callingCode: string,
  country?: PhoneCountry,
): DialCode | undefined {
  const entries = list.filter(entry => entry.country_mobile_code === `+${callingCode}`);
  const named = entries.find(entry => country && matches(entry.country_name)(country));
  return named ?? entries[0];
}

/** The operator's flag service knows countries by their English names, without accents. */
export function flagPicture({english}: PhoneCountry): string {
  const name = english.normalize('NFD').toLowerCase();
  return name === 'united arab emirates'
    ? `${FLAG_PICTURES.site}wp-content/uploads/united-arab-emirates-flag-png-large.png`
    : `${FLAG_PICTURES.files}thumbs/${name.replace(/\s+/g, '-').replace(/[^\w-]/g, '')}/flag-400.png`;
}
