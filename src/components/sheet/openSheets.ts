import {useEffect, useEffectEvent} from 'react';

import {useBackRequest} from '@/device/backRequest';

const closers = new Set<() => void>();

/** Lets the app close what the customer could close. */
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

/** For what covers a page without being a `Sheet`: it closes on Back, and with the open sheets. */
export function useDismissal(isActive: boolean, close: () => void) {
  useBackRequest(isActive, close);
  useCloser(isActive, close);
}

/** For a page that something outside the screens opens: it would lie beneath the open sheets. */
export const closeSheets = () => [...closers].reverse().forEach(close => close());
