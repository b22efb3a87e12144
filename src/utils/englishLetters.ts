/** Letters without an accent to take off, as passports spell them; phones' apostrophe; a new line. */
const SPELT: Partial<Record<string, string>> = {
  ...{ı: 'i', ł: 'l', Ł: 'L', đ: 'd', Đ: 'D', ð: 'd', Ð: 'D', þ: 'th', Þ: 'Th'},
  ...{ø: 'oe', Ø: 'Oe', æ: 'ae', Æ: 'Ae', œ: 'oe', Œ: 'Oe', ß: 'ss', '’': "'", '\n': ' '},
};

/** "Hélène Bjørn" as "Helene Bjoern". Letters of other scripts are left out. */
export const englishLetters = (text: string): string =>
  text.normalize('NFD').replace(/[^ -~]/g, sign => SPELT[sign] ?? '');
