import {parseDateTime} from '@/i18n/dates';

/** The back end's own interval, less the time that has passed. Nothing for times that cannot be read. */
export function getRemainingSeconds(serverTime?: string, expiry?: string, passedMs = 0) {
  const left = parseDateTime(expiry) - parseDateTime(serverTime) - passedMs;
  return Number.isNaN(left) ? undefined : Math.max(0, Math.floor(left / 1000));
}

/** Hours, minutes and seconds; the hours do not stop at a day. */
export const formatCountdown = (seconds: number) =>
  [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60].map(part =>
    String(part).padStart(2, '0'),
  );
