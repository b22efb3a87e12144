import {useEffect, useState} from 'react';

import {useText} from '@/hooks/useText';
import {MapOverlays} from '@/screens/rideTracking/cards/MapOverlays';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectRideTracking, setLikeYourPickup} from '@/store/rideTracking/rideTrackingSlice';

/** Then the customer has no mind to answer, and wants to see the map. */
const PATIENCE_MS = 30_000;

/** Asks a customer who has just got in about the place where they waited. */
export function PickupQuestion() {
  const text = useText();
  const dispatch = useAppDispatch();
  const isAnswered = useAppSelector(state => selectRideTracking(state).isPickupLiked !== undefined);
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return isAnswered || isLate ? null : (
    <MapOverlays.RatePickupSpot
      handleHideRatePickup={isLiked => dispatch(setLikeYourPickup(isLiked))}>
      {text('trip_pickup_question', 'Was the pick-up spot good?')}
    </MapOverlays.RatePickupSpot>
  );
}
