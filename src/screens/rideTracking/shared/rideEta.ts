import {clockText} from '@/hooks/useCountdown';
import {countOf} from '@/i18n/timeUnits';

type Text = (key: string, fallback: string) => string;

/** A time of arrival, as roughly as it can be known. */
export function renderRideETA(seconds: number | undefined, text: Text): string {
  const whole = Math.round(seconds ?? 0) || 0;
  const [minutes, hours] = [Math.round(whole / 60), Math.round(whole / 3600)];
  if (minutes < 5) {
    return text('few_minutes', 'a few minutes');
  }
  if (minutes < 60) {
    return countOf(minutes, 'minute', text);
  }
  return hours < 5 ? text('few_hours', 'few hours') : countOf(hours, 'hour', text);
}

/** "2:05". No screen uses it. */
export const secToMin = (seconds?: number) => clockText(seconds || 0).replace(/^0/, '');

/** A time that is so much later than the last one is a fault of the route, not traffic. */
const LONGEST_JUMP_S = 600;

export const isBelievable = (seconds: number | undefined, last: number | undefined) =>
  seconds === undefined || last === undefined || seconds - last <= LONGEST_JUMP_S;
