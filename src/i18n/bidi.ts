import {isRTL} from '@/device/direction';

/** Keeps a number with its plus in reading order inside Arabic text. */
export const leftToRight = (text: string): string => `\u2066${text}\u2069`;

/** Figures and codes as they stand, where the layout would turn them round. */
export const inOrder = (text: string): string => (isRTL() ? leftToRight(text) : text);

/** "Order ID #12". Behind Arabic letters the sign would move to the other side of its number. */
export function withNumber(label: string, number: string | number): string {
  const sign = label.search(/#?\s*$/);
  return label.slice(0, sign) + inOrder(label.slice(sign) + number);
}

/** "Small, no sugar", with the comma of the reader's language. */
export const listed = (parts: readonly (string | null | undefined)[]): string =>
  parts.filter(Boolean).join(isRTL() ? '، ' : ', ');

/** What may be a figure or words in either language: "-15%" keeps its minus in front. */
export const inOwnOrder = (text: string): string => (isRTL() ? `\u2068${text}\u2069` : text);

const ADDRESS_OR_NUMBER = /[\w.+-]+@[\w.-]+|[+\d][\d +()-]*\d/g;

/** Lets the e-mail addresses and phone numbers of a text keep their own direction. */
export const isolateBidi = (text: string): string =>
  text.replace(ADDRESS_OR_NUMBER, found => `\u2068${found}\u2069`);

/** Counts as an Arabic letter for the order of what stands around it, and is not seen. */
export const RIGHT_TO_LEFT_MARK = '\u200F';

export const ARABIC_LETTER = /[\u0620-\u064A]/;

/**
 * A line takes its direction from its first letter. Arabic behind a Latin word, such as an address
 * with its label, would run from the left and have its "…" at the wrong end.
 */
export const arabicLine = (text: string): string =>
  isRTL() && ARABIC_LETTER.test(text) ? RIGHT_TO_LEFT_MARK + text : text;
