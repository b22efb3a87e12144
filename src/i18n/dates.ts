import {isRTL} from '@/device/direction';

import {inOrder} from './bidi';
import type {Day} from './days';

/** Milliseconds of "2026-03-01 18:05:00", in the phone's zone unless it names one. NaN if unreadable. */
export const parseDateTime = (text?: string | null) => Date.parse(text?.replace(' ', 'T') ?? '');

type Language = 'en' | 'ar';

// English names are those of en-US, because the ninth month of en-GB is "Sept".
const LOCALE = {en: 'en-US', ar: 'ar'};
const HALVES = {en: ['am', 'pm'], ar: ['ص', 'م']};

const ENDINGS = ['th', 'st', 'nd', 'rd'];
const ordinal = (day: number) =>
  `${day}${(day >= 11 && day <= 13 ? 'th' : ENDINGS[day % 10]) ?? 'th'}`;

const two = (part: number) => String(part).padStart(2, '0');

/** Days that bear the names; that year began with a Sunday. */
const BEARERS = {
  month: (index: number) => new Date(2023, index, 15, 12),
  weekday: (index: number) => new Date(2023, 0, 1 + index, 12),
};
const names: Record<string, string> = {};

/**
 * The name of a month, or of a weekday from Sunday, both counted from 0. Each is made only once: Android
 * takes milliseconds for one, and a calendar shows hundreds.
 */
function nameOf(
  part: keyof typeof BEARERS,
  index: number,
  width: 'long' | 'short',
  language: Language,
) {
  const key = [part, index, width, language].join();
  names[key] ??= BEARERS[part](index).toLocaleDateString(LOCALE[language], {[part]: width});
  return names[key];
}

/** What each piece of a form stands for. */
function piecesOf(date: Date, language: Language): Record<string, string | number | undefined> {
  const [month, day] = [date.getMonth(), date.getDay()];
  const hour = date.getHours() % 12 || 12;
  const half = HALVES[language][date.getHours() < 12 ? 0 : 1];
  return {
    YYYY: date.getFullYear(),
    YY: two(date.getFullYear() % 100),
    MMMM: nameOf('month', month, 'long', language),
    MMM: nameOf('month', month, 'short', language),
    MM: two(month + 1),
    M: month + 1,
    dddd: nameOf('weekday', day, 'long', language),
    ddd: nameOf('weekday', day, 'short', language),
    Do: language === 'ar' ? date.getDate() : ordinal(date.getDate()),
    DD: two(date.getDate()),
    D: date.getDate(),
    hh: two(hour),
    h: hour,
    mm: two(date.getMinutes()),
    A: half?.toUpperCase(),
    a: half,
  };
}

const PIECE = /YYYY|YY|M{1,4}|dddd?|Do|DD?|hh?|mm|A|a/g;

/** Arabic names the day before its month, and has a comma of its own. */
const inArabicOrder = (form: string) =>
  form
    .replace(/(MMMM?) (Do|DD?)/, '$2 $1')
    .replace(', YYYY', ' YYYY')
    .replaceAll(',', '،');

/**
 * A day, or a moment in the phone's zone, as customers read it: "17 May 1990". Digits are Latin in
 * both languages. Where a design has another form, name it: 'MMM DD, hh:mm a' is "Mar 01, 06:05 pm".
 * Empty when there is no such time.
 */
export function formatDateTime(
  when: Day | number,
  form = 'D MMMM YYYY',
  language: Language = isRTL() ? 'ar' : 'en',
): string {
  // Noon keeps clear of the hour that summer time takes away.
  const date = new Date(typeof when === 'string' ? `${when}T12:00` : when);
  if (Number.isNaN(date.getTime())) {
    return '';
  }
  const pieces = piecesOf(date, language);
  const written = (language === 'ar' ? inArabicOrder(form) : form).replace(PIECE, piece =>
    String(pieces[piece]),
  );
  return language === 'en' ? inOrder(written) : written;
}
