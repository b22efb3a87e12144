import type {FormField} from '@/records/flight';
import {latinDigits} from '@/utils/digits';

/** Letters without an accent to take off, as passports spell them; and the apostrophe that phones write. */
const SPELT: Partial<Record<string, string>> = {
  ...{ı: 'i', ł: 'l', Ł: 'L', đ: 'd', Đ: 'D', ð: 'd', Ð: 'D', þ: 'th', Þ: 'Th'},
  ...{ø: 'oe', Ø: 'Oe', æ: 'ae', Æ: 'Ae', œ: 'oe', Œ: 'Oe', ß: 'ss', '’': "'"},
};

/**
 * Tickets are written in Latin letters without accents: "é" becomes "e", and letters of other
 * scripts do not get into the field. A name has no other signs either.
 */
export function filterEnglishOnly(typed: string, {validation}: Pick<FormField, 'validation'>) {
  const plain = latinDigits(typed.trimStart().normalize('NFD')).replace(
    /[^ -~]/g,
    sign => SPELT[sign] ?? '',
  );
  return validation === 'alpha' ? plain.replace(/[^A-Za-z' -]/g, '') : plain;
}
