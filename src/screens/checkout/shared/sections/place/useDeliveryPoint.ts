import {useMemo} from 'react';

import {useAppSelector} from '@/store/hooks';

/** Nothing for an address of a shipping market, which is nowhere on the map. */
export function useDeliveryPoint() {
  const latitude = useAppSelector(state => state.app.deliveryDetails?.latitude);
  const longitude = useAppSelector(state => state.app.deliveryDetails?.longitude);
  return useMemo(
    () => (latitude && longitude ? {latitude, longitude} : undefined),
    [latitude, longitude],
  );
}
