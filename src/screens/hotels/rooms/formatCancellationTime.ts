import {inOrder} from '@/i18n/bidi';
import {formatDateTime, parseDateTime} from '@/i18n/dates';

/**
 * "Arabian Standard Time"; an old script engine knows only short names, or none. Taken from the whole text,
 * of whose parts an iPhone calls only the first word a zone.
 */
const zoneName = (moment: number) =>
  new Date(moment).toLocaleDateString('en-US', {timeZoneName: 'long'}).replace(/^[\d/,\s]+/, '');

/** A moment from or up to which a charge holds, in the phone's zone. English in both languages. */
export function formatCancellationTime(date: string | undefined): string {
  const moment = parseDateTime(date);
  return Number.isNaN(moment)
    ? (date ?? '')
    : inOrder(
        `${formatDateTime(moment, 'ddd, MMM DD, YYYY, hh:mm A', 'en')} ${zoneName(moment)}`.trim(),
      );
}
