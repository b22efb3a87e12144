import {useEffect} from 'react';

import {
  cancelPearlRedeemAddressSelection,
  setPearlRedeemAddressCancellationSuppressed,
} from './shared/redemptionPick';

/**
 * Cancels a redemption's pending pick when its address screen closes, whichever way the customer
 * leaves. The local form does not use this: customers go back from it to the map to move the pin.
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
