import {formatDateTime} from '@/i18n/dates';
import {readDay} from '@/i18n/days';

type Trip = {
  date?: string;
  /** "9:30 AM". */
  time?: string;
  selectedCategory?: {duration?: number} | null;
};

const TIME = /^(\d{1,2}):(\d{2})\s*(AM|PM)$/i;
const MINUTES_A_DAY = 24 * 60;

/** A time of the day in the form in which boats are booked. */
function clockOf(minutes: number): string {
  const [hour, minute] = [Math.floor((minutes % MINUTES_A_DAY) / 60), minutes % 60];
  return `${hour % 12 || 12}:${String(minute).padStart(2, '0')} ${hour < 12 ? 'AM' : 'PM'}`;
}

/** Day and minute of a trip's start, however the back end writes them; nothing where one cannot be read. */
export function startOf(trip?: Pick<Trip, 'date' | 'time'> | null) {
  const day = readDay(trip?.date);
  const [, hours, minutes, half] = TIME.exec(trip?.time?.trim() ?? '') ?? [];
  if (!day || hours === undefined) {
    return undefined;
  }
  const isAfternoon = half?.toUpperCase() === 'PM';
  return {day, minute: ((Number(hours) % 12) + (isAfternoon ? 12 : 0)) * 60 + Number(minutes)};
}

/**
 * "7 March 2025, 3h, From 9:30 AM until 12:30 PM", in both languages as the boats' tickets have it.
 * Empty when day or time cannot be read.
 */
export function formatBookingInfo(trip?: Trip | null): string {
  const start = startOf(trip);
  if (!start) {
    return '';
  }
  const {day, minute} = start;
  const duration = trip?.selectedCategory?.duration ?? 0;
  const end = minute + duration * 60;
  return `${formatDateTime(day, 'D MMMM YYYY', 'en')}, ${duration}h, From ${clockOf(minute)} until ${clockOf(end)}`;
}
