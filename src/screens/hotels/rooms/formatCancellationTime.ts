import {isRTL} from '@/device/direction';
import {formatDateTime, parseDateTime} from '@/i18n/dates';

/** "Arabian Standard Time"; an old script engine knows only short names, or none. */
function zoneName(moment: number) {
  const locale = isRTL() ? 'ar' : 'en-US';
  const parts = new Intl.DateTimeFormat(locale, {timeZoneName: 'long'}).formatToParts(moment);
  return parts.find(({type}) => type === 'timeZoneName')?.value ?? '';
}

/** A moment up to which something holds, in the phone's zone, which is named. */
export function formatCancellationTime(date: string | undefined): string {
  const moment = parseDateTime(date);
  return Number.isNaN(moment)
    ? (date ?? '')
    : `${formatDateTime(moment, 'ddd, MMM DD, YYYY, hh:mm A')} ${zoneName(moment)}`.trim();
}
