import {isRTL} from '@/device/direction';

const ENDINGS = ['th', 'st', 'nd', 'rd'];
const ordinal = (day: number) =>
  `${day}${(day >= 11 && day <= 13 ? 'th' : ENDINGS[day % 10]) ?? 'th'}`;
const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "March 1st, 2026, 06:05 PM"; empty for no time. */
export function showTripDate(time: number): string {
  if (Number.isNaN(time)) {
    return '';
  }
  const date = new Date(time);
  const isMorning = date.getHours() < 12;
  const clock = `${twoDigits(date.getHours() % 12 || 12)}:${twoDigits(date.getMinutes())}`;
  const month = date.toLocaleDateString(isRTL() ? 'ar' : 'en-US', {month: 'long'});
  return isRTL()
    ? `${date.getDate()} ${month} ${date.getFullYear()}، ${clock} ${isMorning ? 'ص' : 'م'}`
    : `${month} ${ordinal(date.getDate())}, ${date.getFullYear()}, ${clock} ${isMorning ? 'AM' : 'PM'}`;
}
