import {useCountdown as useSecondsLeft} from '@/hooks/useCountdown';
import {parseDateTime} from '@/i18n/dates';

/** Whole days, hours and minutes to a deadline; zeros after it, and for one that cannot be read. */
export function useCountdown(deadline?: string) {
  const seconds = useSecondsLeft(parseDateTime(deadline) || null);
  return {
    days: Math.floor(seconds / 86_400),
    hours: Math.floor((seconds % 86_400) / 3600),
    minutes: Math.floor((seconds % 3600) / 60),
  };
}
