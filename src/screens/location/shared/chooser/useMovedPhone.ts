import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {AppState, type AppStateStatus} from 'react-native';

import {rootNavigationRef} from '@/navigation/rootReference';
import {getStore} from '@/services/storeAccess';
import {setAddressPopupOnCart, setMyAddressModalAction} from '@/store/modal/modalSlice';

import {comparePlace} from './comparePlace';

/** Beside the home tabs: what they offer depends on the delivery place. */
const SHOPPING = [
  'PlatformDetails',
  'PlatformDetailsGrocery',
  'PlatformDetailsMarket',
  'Marketplace',
  'AllVendors',
  'VendorDetails',
  'VendorLandingPage',
  'Basket',
  'Cart',
];

/** Only somebody who looks around is asked: never during a payment, a sign-in or another pick. */
function isLookingAround(): boolean {
  const {modal} = getStore().getState();
  if (modal.isMyAddressModalOpen || !rootNavigationRef.isReady()) {
    return false;
  }
  const isAtHome = rootNavigationRef.getRootState()?.routes.at(-1)?.name === 'Bottom';
  return isAtHome || SHOPPING.includes(rootNavigationRef.getCurrentRoute()?.name ?? '');
}

/** Asks, when the app comes back, whether a place far from the phone is still the right one. */
export function useMovedPhone() {
  const [isAsking, setAsking] = useState(false);
  const confirmed = useRef(new Set<unknown>());

  const validateIsLocationNeedToUpdateOrNot = useEffectEvent(async () => {
    const store = getStore();
    const {verdict, stored} = await comparePlace(store);
    if (verdict === 'near') {
      store.dispatch(setAddressPopupOnCart(false));
    }
    if (
      verdict === 'doubtful' &&
      !confirmed.current.has(stored?.address_id ?? null) &&
      isLookingAround()
    ) {
      setAsking(true);
      store.dispatch(setMyAddressModalAction({isMyAddressModalOpen: true}));
    }
  });
  useEffect(() => {
    const handleAppStateChange = (state: AppStateStatus) => {
      if (state === 'active') {
        void validateIsLocationNeedToUpdateOrNot();
      }
    };
    const watch = AppState.addEventListener('change', handleAppStateChange);
    return () => watch.remove();
  }, []);

  return {
    isAsking,
    /** The customer has answered; a confirmed address is not asked about again in this run. */
    answer: (confirmedId?: number | string | null) => {
      if (confirmedId !== undefined) {
        confirmed.current.add(confirmedId);
      }
      setAsking(false);
    },
  };
}
