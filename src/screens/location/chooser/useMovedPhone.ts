import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {AppState, type AppStateStatus} from 'react-native';

import {rootNavigationRef} from '@/navigation/rootReference';
import {comparePlace} from '@/store/app/comparePlace';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {setAddressPopupOnCart, setMyAddressModalAction} from '@/store/modal/modalSlice';

/** The pages, besides the home tabs, whose offers depend on the delivery place. */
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

/** Only somebody who looks around is asked: never during a payment or a sign-in. */
function isLookingAround(): boolean {
  if (!rootNavigationRef.isReady()) {
    return false;
  }
  const isAtHome = rootNavigationRef.getRootState()?.routes.at(-1)?.name === 'Bottom';
  return isAtHome || SHOPPING.includes(rootNavigationRef.getCurrentRoute()?.name ?? '');
}

/** Asks, when the app comes back, whether a place far from the phone is still the right one. */
export function useMovedPhone() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const [isAsking, setAsking] = useState(false);
  const confirmed = useRef(new Set<unknown>());

  const validateIsLocationNeedToUpdateOrNot = useEffectEvent(async () => {
    const {verdict, stored} = await dispatch(comparePlace());
    if (verdict === 'near') {
      dispatch(setAddressPopupOnCart(false));
    }
    if (
      verdict === 'doubtful' &&
      !confirmed.current.has(stored?.address_id ?? null) &&
      !readState().modal.isMyAddressModalOpen &&
      isLookingAround()
    ) {
      setAsking(true);
      dispatch(setMyAddressModalAction({isMyAddressModalOpen: true}));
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
