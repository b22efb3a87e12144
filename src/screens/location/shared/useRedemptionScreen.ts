import {useEffect} from 'react';

import {
  cancelPearlRedeemAddressSelection,
  setPearlRedeemAddressCancellationSuppressed,
} from './redemptionPick';

/**
 * An address screen that answers a redemption ends the question when it closes, whichever way the
 * customer leaves. After an answer nothing is pending any more. The form leaves it to the map below
 * it, for customers go back there to move the pin.
 */
export function useRedemptionScreen(isForRedemption: boolean | undefined) {
  useEffect(() => {
    if (!isForRedemption) {
      return undefined;
    }
    return () => {
      setPearlRedeemAddressCancellationSuppressed(false);
      cancelPearlRedeemAddressSelection();
    };
  }, [isForRedemption]);
}
