import {useEffect, useEffectEvent} from 'react';

import {hasEnded} from '@/constants/trip';
import {useIsSeen} from '@/hooks/useIsSeen';
import {useLoad} from '@/hooks/useLoad';
import {payerOf} from '@/payment/doubts';
import {noteSeenRide} from '@/payment/rides/findRide';
import {isSameId} from '@/records/shape';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  resetRideBooking,
  RideStep,
  selectRideBooking,
  selectRidesHistory,
  selectStep,
} from '@/store/rideBooking/rideBookingSlice';
import {recentRides, ridesHistoryAPI} from '@/store/rideBooking/rideHistoryRequests';
import {rideTrackingAction} from '@/store/rideTracking/rideTrackingRequests';
import {followTrip, selectTripOf} from '@/store/rideTracking/rideTrackingSlice';
import type {AppThunk} from '@/store/store';

/** For what no channel tells, and for channels that are silent without knowing it. */
const REFRESH_MS = 15_000;

/** Ends the booking of a ride that is known to be booked: it would go on asking for its payment. */
const endBookingOf =
  (pricedId: string): AppThunk =>
  (dispatch, getState) => {
    const {booking, dropAddress} = selectRideBooking(getState());
    // Without a destination it has ended already, and the next one may have begun.
    if (dropAddress && isSameId(booking?.trip.id, pricedId)) {
      dispatch(resetRideBooking());
      dispatch(selectStep(RideStep.places));
    }
  };

/**
 * The trip's document, asked for anew whenever there may be news. Works while its page is in view: the
 * customer who returns to it, from another page or another app, sees the trip as it is then.
 */
export function useFollowedTrip(tripId = '') {
  const dispatch = useAppDispatch();
  const isSeen = useIsSeen();
  const trip = useAppSelector(state => selectTripOf(state, tripId));
  const load = useLoad(
    async signal => {
      if (isSeen && tripId) {
        dispatch(followTrip(tripId));
        await dispatch(rideTrackingAction({tripId}, {signal})).unwrap();
      }
    },
    [tripId, isSeen],
  );

  const refresh = useEffectEvent(load.retry);
  const isUnderWay = trip !== undefined && !hasEnded(trip.trip.status);
  useEffect(() => {
    if (!isSeen || !isUnderWay || load.status === 'loading') {
      return undefined;
    }
    const timer = setTimeout(() => refresh(), REFRESH_MS);
    return () => clearTimeout(timer);
  }, [isSeen, isUnderWay, load.status]);

  // A ride whose answer was lost is in doubt no longer once its page has opened.
  const payer = useAppSelector(payerOf);
  const isKnown = trip !== undefined;
  useEffect(() => {
    if (isKnown) {
      void noteSeenRide(payer, tripId).then(
        pricedId => pricedId && dispatch(endBookingOf(pricedId)),
      );
    }
  }, [dispatch, isKnown, payer, tripId]);

  // Home and the rides' tile lead to the trip for as long as the history calls it active.
  const isOutdated = useAppSelector(
    state =>
      hasEnded(trip?.trip.status) &&
      selectRidesHistory(state)?.activeTrips?.some(({id}) => id === tripId),
  );
  useEffect(() => {
    if (isOutdated) {
      void dispatch(ridesHistoryAPI(recentRides()));
    }
  }, [dispatch, isOutdated]);

  return {trip, load};
}
