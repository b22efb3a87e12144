import {isRTL} from '@/device/direction';
import {typedCode, typedNumber} from '@/utils/digits';

/** All up to the last letter before the number. An Arabic currency has points of its own: "ر.ق". */
const CURRENCY = /^\D*[^\d\s.,٫،]\.?\s*/;
/** Only pasting gives this: a typed comma is a point before the next digit comes. */
const THOUSANDS = /(\d),(?=\d{3}(?!\d))/g;

const OWN_DIRECTION = '\u2068';
const LEFT_TO_RIGHT = '\u2066';

/**
 * What an amount field shows. Without the marks Arabic draws the point of "12." left of the number.
 * They stay open: a closing mark would be all that Backspace deletes.
 */
export function shownAmount(currency: string, amountText: string): string {
  const [start, beforeNumber] = isRTL() ? [OWN_DIRECTION, LEFT_TO_RIGHT] : ['', ''];
  return amountText && `${start}${currency} ${beforeNumber}${amountText}`;
}

/** The digits and points of an amount field, whichever keyboard has typed them. */
export function typedAmount(typed: string): string {
  const number = typedCode(typed).replace(CURRENCY, '').replace(THOUSANDS, '$1');
  return typedNumber(number).replace(/[^\d.]/g, '');
}

/**
 * The same for a field without fractions: 10.50 is 10, never 1050. The point stays, or the digits
 * typed after it would join those before it.
 */
export const typedWholeAmount = (typed: string): string => typedAmount(typed).replace(/\..*/, '.');

export const amountOf = (amountText: string): number => Number.parseFloat(amountText) || 0;
