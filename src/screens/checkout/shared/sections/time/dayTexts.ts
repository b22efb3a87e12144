import {isRTL} from '@/device/direction';
import {readDay} from '@/i18n/days';

/** The pieces of a back end's date, as customers read them; nothing when it is no date. */
export function dayParts(date: string) {
  const day = readDay(date);
  if (!day) {
    return undefined;
  }
  const noon = new Date(`${day}T12:00`);
  const named = (options: Intl.DateTimeFormatOptions) =>
    noon.toLocaleDateString(isRTL() ? 'ar' : 'en-US', options);
  return {
    weekday: named({weekday: 'long'}),
    shortWeekday: named({weekday: 'short'}),
    month: named({month: 'short'}),
    number: day.slice(8),
    year: day.slice(0, 4),
  };
}

/** "Monday Mar 02, 2026" */
export function longDay(date: string): string {
  const parts = dayParts(date);
  if (!parts) {
    return date;
  }
  const {weekday, month, number, year} = parts;
  return isRTL()
    ? `${weekday} ${number} ${month} ${year}`
    : `${weekday} ${month} ${number}, ${year}`;
}
