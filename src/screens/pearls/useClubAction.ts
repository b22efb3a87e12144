import {useGo} from '@/hooks/useGo';
import type {PearlAction} from '@/records/pearls';
import useMovaroServices from '@/shop/useMovaroServices';

/** Gives the function that follows the button of a reward, a benefit or a bubble. Unknown words lead nowhere. */
export function useClubAction() {
  const go = useGo();
  const {handleAllTypeNavigation} = useMovaroServices();
  return (action: PearlAction) => {
    if (typeof action !== 'string') {
      handleAllTypeNavigation(action);
    } else if (action === 'type:wallet') {
      go('Wallet', 'Wallet', {source: 'loyalty hub screen'});
    } else if (action === 'type:pearl_store_redemptions') {
      go('PEARL_NAVIGATOR', 'PEARL_REDEEMED_ITEMS');
    } else if (action === 'type:transactions') {
      go('PEARL_NAVIGATOR', 'Pearls_History');
    }
  };
}
