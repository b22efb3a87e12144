import {type RefObject, useEffect, useEffectEvent} from 'react';

import type {Insets, MapCamera} from '@/device/map';
import type {Point} from '@/records/common';
import {useAppSelector} from '@/store/hooks';
import {RideStep, selectRideBooking} from '@/store/rideBooking/rideBookingSlice';
import {decodeLine} from '@/utils/geo';

import {pointOf} from './spotRules';
import {useMapMode} from './useMapMode';

/** Places that are handed over come in several steps. */
const PAUSE_MS = 150;
/** Degrees that show around a single place. */
const AROUND = 0.005;

const around = ({latitude, longitude}: Point): Point[] => [
  {latitude: latitude - AROUND, longitude: longitude - AROUND},
  {latitude: latitude + AROUND, longitude: longitude + AROUND},
];

/** Shows the ends of the ride and the way between them, clear of the panels, until a pin takes over. */
export function useRideFrame(camera: RefObject<MapCamera | null>, insets: Insets) {
  const mode = useMapMode();
  const {step, pickUpAddress, confirmPickUp, dropAddress, estimatedRoute} =
    useAppSelector(selectRideBooking);
  const pickUp = confirmPickUp ?? pickUpAddress;
  // The first step shows the cars around the pick-up, and no markers yet.
  const dropOff = step === RideStep.places ? null : dropAddress;
  const ends = [pickUp, dropOff].flatMap(address => (address ? [pointOf(address)] : []));
  const polyline = estimatedRoute?.polyline ?? '';

  const show = useEffectEvent(() => {
    const [first, second] = ends;
    if (first) {
      const points = second ? [...ends, ...decodeLine(polyline)] : around(first);
      camera.current?.fit(points, insets);
    }
  });
  const shown = JSON.stringify([step, ends, polyline, insets]);
  useEffect(() => {
    const timer = mode ? undefined : setTimeout(() => show(), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [mode, shown]);
}
