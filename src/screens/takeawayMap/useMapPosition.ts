import {type RefObject, useRef, useState} from 'react';

import type {MapCamera} from '@/device/map';
import {type Point, point} from '@/records/common';
import {
  FALLBACK_POINT,
  getCurrentCoordsForStamps,
} from '@/screens/coffeeStamps/shared/stampLocation';
import {useAppSelector} from '@/store/hooks';

import {regionAround} from './area';

/** A few streets each way: as far as one goes to collect. */
const SPAN = 0.035;

/**
 * A map opens on the delivery place; `recenter` brings it to where the customer is. A position that
 * comes after the customer has gone on, be it by the map or by a pin, leaves them there.
 */
export function useMapPosition(camera: RefObject<MapCamera | null>) {
  const place = point.read(useAppSelector(state => state.app.deliveryDetails));
  const known = place?.latitude ? place : FALLBACK_POINT;
  const moves = useRef(0);
  /** Until the phone is found, the delivery place counts. */
  const [customer, setCustomer] = useState<Point>(known);
  const onMove = () => void (moves.current += 1);
  /** Gives the question whether the map has been left alone since. */
  function watchMoves() {
    const before = moves.current;
    return () => moves.current === before;
  }
  async function recenter() {
    onMove();
    const isStill = watchMoves();
    const {coords} = await getCurrentCoordsForStamps();
    setCustomer(coords);
    if (isStill()) {
      camera.current?.moveTo(regionAround(coords, SPAN));
    }
  }
  return {
    region: regionAround(known, SPAN),
    customer,
    recenter: () => void recenter(),
    onMove,
    watchMoves,
  };
}
