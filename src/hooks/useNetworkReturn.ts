import {useEffect, useEffectEvent, useState} from 'react';

import {tryLater} from '@/device/network/tryLater';

import {useIsSeen} from './useIsSeen';

/**
 * Calls `again` when the network has returned, while something waits for that. On a covered page it
 * does so when the customer comes back. With `tries`, how often it was called already, it is also called
 * after a pause: a connection that has died while a phone slept fails once, and no network returns.
 */
export function useNetworkReturn(isWaiting: boolean, again: () => void, tries?: number) {
  const isSeen = useIsSeen();
  const [returns, setReturns] = useState(0);
  if (returns > 0 && !isWaiting) {
    setReturns(0);
  }
  useEffect(
    () =>
      isWaiting
        ? // On a covered page they count too, or it would be drawn again without end.
          tryLater(() => setReturns(returns + 1), tries === undefined ? tries : tries + returns)
        : undefined,
    [isWaiting, returns, tries],
  );
  const run = useEffectEvent(again);
  useEffect(() => {
    if (returns > 0 && isSeen) {
      run();
    }
  }, [returns, isSeen]);
}
