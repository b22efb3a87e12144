/** The text with its digits as 0 to 9, whether an Arabic or a Persian keyboard typed them. */
export const latinDigits = (text: string): string =>
  // In both rows the last four bits are the value.
  text.replace(/[\u0660-\u0669\u06F0-\u06F9]/g, digit => String(digit.charCodeAt(0) % 16));

/** The digits of a text and nothing else. */
export const digitsOf = (text: string): string => latinDigits(text).replace(/\D/g, '');

/**
 * A typed or pasted code or number as the back end and its people read it. Arabic messages put signs
 * for the direction round theirs, which nobody sees and copies all the same.
 */
export const typedCode = (typed: string): string =>
  latinDigits(typed)
    .replace(/\p{Cf}/gu, '')
    .trim();

/** A typed number with a point where a comma was typed, a Latin or an Arabic one. */
export const typedNumber = (typed: string): string => typedCode(typed).replace(/[,٫،]/g, '.');
