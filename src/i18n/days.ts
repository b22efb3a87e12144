import {formatDateTime} from './dates';

/** A calendar day, "YYYY-MM-DD". It is the same day in every time zone, so it is never a moment. */
export type Day = `${number}-${number}-${number}`;

/** Months count from 1. */
export const dayOf = (year: number, month: number, date: number): Day =>
  [year, month, date].map(part => String(part).padStart(2, '0')).join('-') as Day;

export function today(): Day {
  const now = new Date();
  return dayOf(now.getFullYear(), now.getMonth() + 1, now.getDate());
}

const noonOf = (day: Day) => Date.parse(`${day}T12:00Z`);
const DAY_MS = 86_400_000;

export const addDays = (day: Day, days: number): Day =>
  new Date(noonOf(day) + days * DAY_MS).toISOString().slice(0, 10) as Day;

/** From the arrival to the departure; never below 0. */
export const nightsBetween = (arrival: Day, departure: Day): number =>
  Math.max(Math.round((noonOf(departure) - noonOf(arrival)) / DAY_MS), 0);

/** The day that a back end's text begins with; null when there is none. */
export function readDay(text: unknown): Day | null {
  const day = typeof text === 'string' ? text.slice(0, 10) : '';
  const noon = new Date(`${day}T12:00Z`);
  const isDay = !Number.isNaN(noon.getTime()) && noon.toISOString().startsWith(`${day}T`);
  return isDay ? (day as Day) : null;
}

/** A back end's date as customers read it. What is no date stays as it is. */
export function dayText(date: string, form?: string): string {
  const day = readDay(date);
  return day ? formatDateTime(day, form) : date;
}

/** January to December, as customers read them. */
export const monthNames = (): string[] =>
  Array.from({length: 12}, (_, month) => formatDateTime(dayOf(2000, month + 1, 15), 'MMMM'));

/** Sunday to Saturday, short. */
export const weekdayNames = (): string[] =>
  Array.from({length: 7}, (_, day) => formatDateTime(dayOf(2023, 1, day + 1), 'ddd'));

export const yearOf = (day: Day): number => Number(day.slice(0, 4));
export const monthOf = (day: Day): number => Number(day.slice(5, 7));

/** The first day of the month that lies so many months after this day's. */
export function shiftMonth(day: Day, months: number): Day {
  const count = yearOf(day) * 12 + monthOf(day) - 1 + months;
  return dayOf(Math.floor(count / 12), (count % 12) + 1, 1);
}

/** The weeks of this day's month, from Sunday; null stands for a day of another month. */
export function weeksOf(day: Day): (Day | null)[][] {
  const [year, month] = [yearOf(day), monthOf(day)];
  const lead = new Date(Date.UTC(year, month - 1, 1)).getUTCDay();
  const length = new Date(Date.UTC(year, month, 0)).getUTCDate();
  return Array.from({length: Math.ceil((lead + length) / 7)}, (_week, row) =>
    Array.from({length: 7}, (_day, column) => {
      const date = row * 7 + column - lead + 1;
      return date >= 1 && date <= length ? dayOf(year, month, date) : null;
    }),
  );
}
