import {useState} from 'react';

import type {ListingParams} from '@/navigation/params';
import {point, type Point} from '@/records/common';
import {useCurrentLocationName} from '@/screens/coffeeStamps/shared/useCurrentLocationName';
import {useAppSelector} from '@/store/hooks';
import {metres} from '@/utils/geo';

/** Two readings of one spot differ a little, and that is no reason to load the cafés again. */
const SAME_PLACE_METRES = 200;

const bare = ({latitude, longitude}: Point) => ({latitude, longitude});

/**
 * The place that the coffee landing's header names, and the `position` that its requests carry.
 * Only home's tile hands one over: after a banner or a link the delivery place serves until the
 * customer's own is found.
 */
export function useCoffeePlace(isCoffee: boolean, params: NonNullable<ListingParams>) {
  const handedOver = isCoffee ? point.read(params.stampCoords) : undefined;
  const {coords, locationName, locationPermissionDenied} = useCurrentLocationName(isCoffee, {
    coords: handedOver,
    locationName: params.stampLocationName,
  });
  const delivery = useAppSelector(state => state.app.deliveryDetails);
  const [position, setPosition] = useState(() => handedOver && bare(handedOver));
  const around = position ?? point.read(delivery);
  if (coords && (!around || metres(around, coords) > SAME_PLACE_METRES)) {
    setPosition(bare(coords));
  }
  return {position, locationName, locationPermissionDenied};
}
