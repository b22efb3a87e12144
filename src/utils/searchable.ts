import {latinDigits} from './digits';

/**
 * Accents, Arabic vowel signs and hamzas, which decomposing sets apart, the stretching stroke, and
 * apostrophes: some keyboards curve them.
 */
const MARKS = /[\u0300-\u036F\u064B-\u065F\u0670\u0640'‘’]/g;

/**
 * A text as a search compares it: people type "creme" for "Crème", "zaatar" for "Za'atar", "قهوه" for
 * "قهوة" and "٩٧١" for "971".
 */
export const searchable = (text: string) =>
  latinDigits(text)
    .normalize('NFD')
    .replace(MARKS, '')
    .replaceAll('ة', 'ه')
    .replaceAll('ى', 'ي')
    .toLowerCase()
    .trim();
