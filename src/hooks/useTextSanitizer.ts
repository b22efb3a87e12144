const removeSpecialCharacters = (text: string) => text.replace(/[^A-Za-z\s]/g, '');

/** Hotels take names in Latin letters only. */
const sanitizeText = (text: string) => removeSpecialCharacters(text.trimStart());

const SANITIZER = {sanitizeText, removeSpecialCharacters};

export const useTextSanitizer = () => SANITIZER;
