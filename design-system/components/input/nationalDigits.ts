import {sanitizeDigits} from '../base/digits';

/**
 * The digits of an edited national number. Autofill and paste deliver the whole number: its calling
 * code goes first, or it would push the last digits out.
 */
export function nationalDigits(text: string, callingCode: string, digitCount: number): string {
  // Copied numbers often begin with a mark of their writing direction.
  const dialled = text.replace(/[^0-9+]/g, '').replace(/^00/, '+');
  const prefix = `+${callingCode.replace(/[^0-9]/g, '')}`;
  const isInternational = prefix !== '+' && dialled.startsWith(prefix);
  return sanitizeDigits(isInternational ? dialled.slice(prefix.length) : text, digitCount);
}
