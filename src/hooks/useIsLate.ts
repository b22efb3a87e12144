import {useEffect, useState} from 'react';

/** Whoever has waited this long is told so, and may try again. */
export const LONG_WAIT_MS = 15_000;

/**
 * Whether the wait has become long. For a page that loads by `useLoad` this is seen to. Another try
 * waits anew: pass the id of its request. Where long waits are usual, give a longer time.
 */
export function useIsLate(
  isWaiting: boolean | string | null = true,
  after = LONG_WAIT_MS,
): boolean {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = isWaiting ? setTimeout(() => setLate(true), after) : undefined;
    return () => {
      clearTimeout(timer);
      setLate(false);
    };
  }, [isWaiting, after]);
  return isLate;
}
