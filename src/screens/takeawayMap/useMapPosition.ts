import type {RefObject} from 'react';

import type {MapCamera} from '@/device/map';
import {point} from '@/records/common';
import {
  FALLBACK_POINT,
  getCurrentCoordsForStamps,
} from '@/screens/coffeeStamps/shared/stampLocation';
import {useAppSelector} from '@/store/hooks';

import {regionAround} from './area';

/** A few streets each way: as far as one goes to collect. */
const SPAN = 0.035;

/** A map opens on the delivery place; `recenter` brings it to where the customer is. */
export function useMapPosition(camera: RefObject<MapCamera | null>) {
  const place = point.read(useAppSelector(state => state.app.deliveryDetails));
  async function recenter() {
    const {coords} = await getCurrentCoordsForStamps();
    camera.current?.moveTo(regionAround(coords, SPAN));
  }
  return {
    region: regionAround(place?.latitude ? place : FALLBACK_POINT, SPAN),
    recenter: () => void recenter(),
  };
}
