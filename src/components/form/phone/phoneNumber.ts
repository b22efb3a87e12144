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
