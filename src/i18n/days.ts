import i18n from './index';

/** A calendar day, "YYYY-MM-DD". It is the same day in every time zone, so it is never a moment. */
export type Day = `${number}-${number}-${number}`;

/** Months count from 1. */
export const dayOf = (year: number, month: number, date: number): Day =>
  [year, month, date].map(part => String(part).padStart(2, '0')).join('-') as Day;

export function today(): Day {
  const now = new Date();
  return dayOf(now.getFullYear(), now.getMonth() + 1, now.getDate());
}

/** The day that a back end's text begins with; null when there is none. */
export function readDay(text: unknown): Day | null {
  const day = typeof text === 'string' ? text.slice(0, 10) : '';
  const noon = new Date(`${day}T12:00Z`);
  const isDay = !Number.isNaN(noon.getTime()) && noon.toISOString().startsWith(`${day}T`);
  return isDay ? (day as Day) : null;
}

/** The day as customers read it, with Latin digits: "17 May 1990". */
export const showDay = (day: Day): string =>
  // Noon keeps clear of the hour that summer time takes away.
  new Date(`${day}T12:00`).toLocaleDateString(i18n.language === 'ar' ? 'ar-u-nu-latn' : 'en-GB', {
    day: 'numeric',
    month: 'long',
    year: 'numeric',
  });

/** January to December, as customers read them. */
export const monthNames = (): string[] =>
  Array.from({length: 12}, (_, month) =>
    new Date(2000, month, 15).toLocaleDateString(i18n.language === 'ar' ? 'ar' : 'en-GB', {
      month: 'long',
    }),
  );
