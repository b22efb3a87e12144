import {useEffect, useState} from 'react';
import {AppState} from 'react-native';

const secondsTo = (endsAt: number | null) =>
  endsAt === null ? 0 : Math.max(0, Math.ceil((endsAt - Date.now()) / 1000));

/**
 * Whole seconds until a moment, never below 0. Worked out anew at each tick, because a phone that
 * sleeps does not tick.
 */
export function useCountdown(endsAt: number | null): number {
  const [seconds, setSeconds] = useState(() => secondsTo(endsAt));

  useEffect(() => {
    const update = () => setSeconds(secondsTo(endsAt));
    update();
    const timer = setInterval(() => {
      update();
      if (secondsTo(endsAt) === 0) {
        clearInterval(timer);
      }
    }, 1000);
    const subscription = AppState.addEventListener('change', update);
    return () => {
      clearInterval(timer);
      subscription.remove();
    };
  }, [endsAt]);

  return seconds;
}

/** "04:59". */
export const clockText = (seconds: number): string =>
  [Math.floor(seconds / 60), seconds % 60].map(part => String(part).padStart(2, '0')).join(':');
