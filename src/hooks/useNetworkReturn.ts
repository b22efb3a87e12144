import {useEffect, useEffectEvent, useState} from 'react';

import {tryLater} from '@/device/network/tryLater';

import {useIsSeen} from './useIsSeen';

/**
 * Calls `again` when the network has returned, while something waits for that. On a covered page it
 * does so when the customer comes back.
 */
export function useNetworkReturn(isWaiting: boolean, again: () => void) {
  const isSeen = useIsSeen();
  const [returns, setReturns] = useState(0);
  if (returns > 0 && !isWaiting) {
    setReturns(0);
  }
  useEffect(
    () => (isWaiting ? tryLater(() => setReturns(returns + 1)) : undefined),
    [isWaiting, returns],
  );
  const run = useEffectEvent(again);
  useEffect(() => {
    if (returns > 0 && isSeen) {
      run();
    }
  }, [returns, isSeen]);
}
