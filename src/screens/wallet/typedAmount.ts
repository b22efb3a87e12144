import {latinDigits} from '@/utils/digits';

/** All up to the last letter before the number. An Arabic currency has points of its own: "ر.ق". */
const CURRENCY = /^\D*[^\d\s.,٫،]\.?\s*/;
/** Only pasting gives this: a typed comma is a point before the next digit comes. */
const THOUSANDS = /(\d),(?=\d{3}(?!\d))/g;

/** The digits and points of an amount field, whichever keyboard has typed them. */
export const typedAmount = (typed: string): string =>
  latinDigits(typed)
    .replace(CURRENCY, '')
    .replace(THOUSANDS, '$1')
    .replace(/[,٫،]/g, '.')
    .replace(/[^\d.]/g, '');

/**
 * The same for a field without fractions: 10.50 is 10, never 1050. The point stays, or the digits
 * typed after it would join those before it.
 */
export const typedWholeAmount = (typed: string): string => typedAmount(typed).replace(/\..*/, '.');

export const amountOf = (amountText: string): number => Number.parseFloat(amountText) || 0;
