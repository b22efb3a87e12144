import {hasStream} from '@/constants/trip';
import {useGo} from '@/hooks/useGo';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import {payerOf} from '@/payment/doubts';
import {dropEndedRides, findRide, idOf, RIDES, tripOf} from '@/payment/rides/findRide';
import type {Lookup} from '@/payment/types';
import type {RideBookingOptions} from '@/records/ride';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {recentRides, ridesHistoryAPI} from '@/store/rideBooking/rideHistoryRequests';
import {tripLookupAction} from '@/store/rideTracking/rideTrackingRequests';
import {within} from '@/utils/within';

const CLUE_MS = 5000;

/** What was booked shows among the customer's rides, which Home and the list of orders read too. */
export function useRideLookup({trip, total_amount}: RideBookingOptions): Lookup {
  const text = useText();
  const go = useGo();
  const dispatch = useAppDispatch();
  const payer = useAppSelector(payerOf);
  const loadRides = (signal?: AbortSignal) =>
    dispatch(ridesHistoryAPI(recentRides(), {signal})).unwrap();
  const atOpening = useLoad(async signal => {
    const rides = await loadRides(signal);
    await dropEndedRides(payer, rides);
    return rides;
  }).reply;

  return {
    subjects: RIDES,
    async clue() {
      const rides =
        atOpening ??
        (await within(
          loadRides().catch(() => undefined),
          CLUE_MS,
        ));
      return {trip: trip.id, fare: total_amount, earlier: rides?.activeTrips?.map(idOf)};
    },
    async find(doubt) {
      const finding = findRide(await loadRides(), doubt);
      const tripId = tripOf(doubt);
      if (finding.status !== 'unseen' || !doubt.saidPaid || !tripId) {
        return finding;
      }
      // The list may be late, or name no ride that still waits for a driver. The ride itself is asked then.
      const {trip: found} = await dispatch(tripLookupAction({tripId})).unwrap();
      return hasStream('routeUpdate', found.status) ? {status: 'paid', id: tripId} : finding;
    },
    list: {
      label: text('ride_payment_see_rides', 'See my rides'),
      open: () => go('Private', 'Orders'),
    },
  };
}
