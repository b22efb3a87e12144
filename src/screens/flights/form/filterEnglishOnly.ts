/** Passports write names in Latin letters: other signs do not get into the field. */
export const filterEnglishOnly = (typed: string): string =>
  typed.trimStart().replace(/[^A-Za-z' -]/g, '');
