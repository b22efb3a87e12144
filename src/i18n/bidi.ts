/** Keeps a number with its plus in reading order inside Arabic text. */
export const leftToRight = (text: string): string => `\u2066${text}\u2069`;

const ADDRESS_OR_NUMBER = /[\w.+-]+@[\w.-]+|[+\d][\d +()-]*\d/g;

/** Lets the e-mail addresses and phone numbers of a text keep their own direction. */
export const isolateBidi = (text: string): string =>
  text.replace(ADDRESS_OR_NUMBER, found => `\u2068${found}\u2069`);
