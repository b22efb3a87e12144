/** Abroad the lengths of mobile numbers vary too much for a closer look; the back end has the last word. */
export const isValidNumber = (number: string): boolean => /^\d{7,15}$/.test(number);

/** The calling codes whose mobile numbers have one fixed length. */
const FIXED_LENGTH = ['974', '966', '971', '965', '973', '968'];

/** A number as the field for it judges it: `digits` is the most that the country's numbers have. */
export const isWholeNumber = (number: string, callingCode: string, digits: number): boolean =>
  isValidNumber(number) && (number.length === digits || !FIXED_LENGTH.includes(callingCode));
