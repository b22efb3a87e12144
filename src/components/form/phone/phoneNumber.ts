import {HOME_PHONE_COUNTRY} from '@/store/app/phoneCountries';
import {digitsOf} from '@/utils/digits';

/** The longest numbers of the world. */
export const MOST_DIGITS = 15;

/** Abroad the lengths of mobile numbers vary too much for a closer look; the back end has the last word. */
export const isValidNumber = (number: string): boolean => /^\d{7,15}$/.test(number);

/** The length of the mobile numbers behind calling codes that have only one. */
export const FIXED_LENGTHS: Partial<Record<string, number>> = {
  974: 8,
  966: 9,
  971: 9,
  965: 8,
  973: 8,
  968: 8,
};

/** A number as the field for it judges it: `digits` is the most that the country's numbers have. */
export const isWholeNumber = (number: string, callingCode: string, digits: number): boolean =>
  isValidNumber(number) && (number.length === digits || !(callingCode in FIXED_LENGTHS));

/** Digits without the calling code that they begin with, perhaps behind "00". */
export const withoutCallingCode = (digits: string, callingCode: string): string =>
  digits.replace(new RegExp(`^(00)?${callingCode}`), '');

/**
 * The digits of a number whose country is known. A pasted one often begins with the calling code. Without
 * "+" or "00" it counts as one only before a whole number: some numbers begin with the same digits.
 */
export function nationalDigits(
  typed: string,
  callingCode = HOME_PHONE_COUNTRY.callingCode,
): string {
  const digits = digitsOf(typed);
  // A saved address may have its code with a "+".
  const code = digitsOf(callingCode);
  const national = withoutCallingCode(digits, code);
  const isInternational = /^\D*\+/.test(typed) || digits.startsWith('00');
  const isWhole = national.length >= (FIXED_LENGTHS[code] ?? Infinity);
  return isInternational || isWhole ? national : digits;
}
