import {useMemo} from 'react';

import {useAppSelector} from '@/store/hooks';

/** Where the customer has things brought, as `DeliveryPlace` shows it; nothing before they have said. */
export function useDeliveryAddress() {
  const details = useAppSelector(state => state.app.deliveryDetails);
  const {latitude, longitude} = details ?? {};
  // Addresses of shipping markets have no coordinates.
  const point = useMemo(
    () => (latitude && longitude ? {latitude, longitude} : undefined),
    [latitude, longitude],
  );
  const saved = details?.AddressDetailsForEdit;
  return (
    details && {
      name: details.delivery_address_shortname || saved?.location_name,
      address: saved?.custumer_address || details.address || undefined,
      point,
    }
  );
}
