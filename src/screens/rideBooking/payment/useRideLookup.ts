import {useGo} from '@/hooks/useGo';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import {payerOf} from '@/payment/doubts';
import {dropEndedRides, findRide, idOf, RIDES} from '@/payment/rides/findRide';
import type {Lookup} from '@/payment/types';
import type {RideBookingOptions} from '@/records/ride';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {recentRides, ridesHistoryAPI} from '@/store/rideBooking/rideHistoryRequests';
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
    find: async doubt => findRide(await loadRides(), doubt),
    list: {
      label: text('ride_payment_see_rides', 'See my rides'),
      open: () => go('Private', 'Orders'),
    },
  };
}
