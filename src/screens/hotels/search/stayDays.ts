import {inOrder} from '@/i18n/bidi';
import {formatDateTime} from '@/i18n/dates';
import {monthOf, readDay} from '@/i18n/days';
import type {Occupancy} from '@/records/hotel';

/** Whether this is a calendar day, "YYYY-MM-DD". */
export const isValidYmd = (value: unknown): boolean =>
  typeof value === 'string' && readDay(value.trim()) === value.trim();

export const guestsIn = (rooms: Occupancy[]) =>
  rooms.reduce((sum, {numOfAdults, numOfChildren}) => sum + numOfAdults + numOfChildren, 0);

/** "5-8 Jan", or "30 Jan-2 Feb". */
export function stayText({
  checkInDate,
  checkOutDate,
}: {
  checkInDate?: string;
  checkOutDate?: string;
}) {
  const [arrival, departure] = [readDay(checkInDate), readDay(checkOutDate)];
  if (!arrival || !departure) {
    return '';
  }
  const [first, last] = [formatDateTime(arrival, 'D'), formatDateTime(departure, 'D')];
  // Arabic would turn the two figures round; a day and its month change sides as they should.
  return monthOf(arrival) === monthOf(departure)
    ? `${inOrder(`${first}-${last}`)} ${formatDateTime(departure, 'MMM')}`
    : `${formatDateTime(arrival, 'D MMM')}-${formatDateTime(departure, 'D MMM')}`;
}
