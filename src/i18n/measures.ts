import {isRTL} from '@/device/direction';
import {minorUnits} from '@/utils/price/cents';

import {inOrder, inOwnOrder} from './bidi';
import {takesPlural} from './timeUnits';

const oneDecimal = (value: number) => (minorUnits(value, 1) / 10).toFixed(1);

/** "4.0", "4.5"; `isShort` writes "4". */
export function formatRating(rating: number | string, {isShort = false} = {}): string {
  const value = Number(rating);
  if (!Number.isFinite(value)) {
    return String(rating);
  }
  return isShort && Number.isInteger(value) ? String(value) : oneDecimal(value);
}

/** "1.2 km", "10.0 km". A text is the back end's own figure and stays as it is; it may have its own unit. */
export function formatDistance(km: number | string, unit = isRTL() ? 'كم' : 'km'): string {
  if (typeof km === 'string' && /\p{L}/u.test(km)) {
    return inOwnOrder(km);
  }
  return `${typeof km === 'number' ? oneDecimal(km) : km} ${unit}`;
}

const MINUTE = 'دقيقة';
const MINUTES = 'دقائق';

/**
 * "25 min", "20-30 min". The `unit` is the back end's word, where it sends one with the time. A text may
 * have its own.
 * Arabic has the plural after 3 to 10.
 */
export function formatMinutes(time: number | string, unit?: string | null): string {
  if (typeof time === 'string' && /\p{L}/u.test(time)) {
    return inOwnOrder(time);
  }
  const word = unit || (isRTL() ? MINUTE : 'min');
  const last = Number(/\d+$/.exec(String(time))?.[0]);
  return [
    // Right to left, a range would be read from its end.
    typeof time === 'string' ? inOrder(time) : time,
    isRTL() && word === MINUTE && takesPlural(last) ? MINUTES : word,
  ].join(' ');
}
