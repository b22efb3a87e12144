/** Keeps a number with its plus in reading order inside Arabic text. */
export const leftToRight = (text: string): string => `\u2066${text}\u2069`;
