import {useEffect, useEffectEvent, useRef} from 'react';

import {usePresence} from '@/hooks/usePresence';
import {useAppSelector} from '@/store/hooks';

import type {VerifiedCheckout} from './useCheckoutOrder';

/** Verifies an order again when its treasure's time is up. A payment that is under way ends first. */
export function useTreasureEnd({treasure_id, refresh}: VerifiedCheckout, isPaying: boolean) {
  const isPresent = usePresence();
  const isRunning = useAppSelector(state => state.treasure.remainingTime !== '');
  const wasRunning = useRef(false);

  const verifyAgain = useEffectEvent(() => {
    // A checkout under another page verifies when the customer comes back.
    if (treasure_id !== null && isPresent()) {
      void refresh();
    }
  });
  useEffect(() => {
    if (isRunning) {
      wasRunning.current = true;
    } else if (wasRunning.current && !isPaying) {
      wasRunning.current = false;
      verifyAgain();
    }
  }, [isRunning, isPaying]);
}
