/** Whether a text holds a Latin letter, a digit or an Arabic character: something to search for. */
export const hasLetterOrDigit = (text: string) => /[a-z\d\u0600-\u06FF]/i.test(text);

/** Keywords are the same whatever their letter case. */
export const includesKeyword = (keywords: readonly string[], keyword: string) =>
  keywords.some(one => one.toLowerCase() === keyword.toLowerCase());
