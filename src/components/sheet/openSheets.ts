import {useEffect, useEffectEvent} from 'react';

const closers = new Set<() => void>();

/** Lets the app close a sheet that the customer could close. */
export function useCloser(isActive: boolean, close: () => void) {
  const answer = useEffectEvent(close);
  useEffect(() => {
    if (!isActive) {
      return undefined;
    }
    const closer = () => answer();
    closers.add(closer);
    return () => void closers.delete(closer);
  }, [isActive]);
}

/** For a page that something outside the screens opens: it would lie beneath the open sheets. */
export const closeSheets = () => [...closers].reverse().forEach(close => close());
