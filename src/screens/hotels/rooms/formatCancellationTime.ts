import {inOrder} from '@/i18n/bidi';
import {formatDateTime, parseDateTime} from '@/i18n/dates';

/** "Arabian Standard Time"; an old script engine knows only short names, or none. */
function zoneName(moment: number) {
  const parts = new Intl.DateTimeFormat('en-US', {timeZoneName: 'long'}).formatToParts(moment);
  return parts.find(({type}) => type === 'timeZoneName')?.value ?? '';
}

/** A moment from or up to which a charge holds, in the phone's zone. English in both languages. */
export function formatCancellationTime(date: string | undefined): string {
  const moment = parseDateTime(date);
  return Number.isNaN(moment)
    ? (date ?? '')
    : inOrder(
        `${formatDateTime(moment, 'ddd, MMM DD, YYYY, hh:mm A', 'en')} ${zoneName(moment)}`.trim(),
      );
}
