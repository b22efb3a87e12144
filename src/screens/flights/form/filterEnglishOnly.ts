import type {FormField} from '@/records/flight';
import {latinDigits} from '@/utils/digits';
import {englishLetters} from '@/utils/englishLetters';

/**
 * Tickets are written in Latin letters without accents: "é" becomes "e", and letters of other
 * scripts do not get into the field. A name has no other signs either.
 */
export function filterEnglishOnly(typed: string, {validation}: Pick<FormField, 'validation'>) {
  const plain = englishLetters(latinDigits(typed.trimStart()));
  return validation === 'alpha' ? plain.replace(/[^A-Za-z' -]/g, '') : plain;
}
