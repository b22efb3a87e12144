import {useCountdown as useSecondsLeft} from '@/hooks/useCountdown';

/** Whole days, hours and minutes to a deadline; zeros after it, and for one that cannot be read. */
export function useCountdown(deadline = '') {
  const seconds = useSecondsLeft(Date.parse(deadline) || null);
  return {
    days: Math.floor(seconds / 86_400),
    hours: Math.floor((seconds % 86_400) / 3600),
    minutes: Math.floor((seconds % 3600) / 60),
  };
}
