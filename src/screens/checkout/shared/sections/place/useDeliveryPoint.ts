import {useMemo} from 'react';

import {useAppSelector} from '@/store/hooks';

/** The delivery address on the map. Addresses of shipping markets have no coordinates. */
export function useDeliveryPoint() {
  const latitude = useAppSelector(state => state.app.deliveryDetails?.latitude);
  const longitude = useAppSelector(state => state.app.deliveryDetails?.longitude);
  return useMemo(
    () => (latitude && longitude ? {latitude, longitude} : undefined),
    [latitude, longitude],
  );
}
