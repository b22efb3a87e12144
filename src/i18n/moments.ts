import {isRTL} from '@/device/direction';

/** Milliseconds of "2026-03-01 18:05:00", in the phone's zone unless it names one. NaN if unreadable. */
export const parseDateTime = (text?: string) => Date.parse(text?.replace(' ', 'T') ?? '');

/** "Mar 01, 06:05 pm"; empty for no time. */
export function showMoment(time: number): string {
  if (Number.isNaN(time)) {
    return '';
  }
  const date = new Date(time);
  const hours = date.getHours();
  const [day, hour, minute] = [date.getDate(), hours % 12 || 12, date.getMinutes()].map(part =>
    String(part).padStart(2, '0'),
  );
  const month = date.toLocaleDateString(isRTL() ? 'ar' : 'en-US', {month: 'short'});
  return isRTL()
    ? `${day} ${month}، ${hour}:${minute} ${hours < 12 ? 'ص' : 'م'}`
    : `${month} ${day}, ${hour}:${minute} ${hours < 12 ? 'am' : 'pm'}`;
}

/** "6:05 pm" */
export function showClock(time: number): string {
  const date = new Date(time);
  const hours = date.getHours();
  const [morning, evening] = isRTL() ? ['ص', 'م'] : ['am', 'pm'];
  const minute = String(date.getMinutes()).padStart(2, '0');
  return `${hours % 12 || 12}:${minute} ${hours < 12 ? morning : evening}`;
}
