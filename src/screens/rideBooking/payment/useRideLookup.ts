import {isRTL} from '@/device/direction';
import {useGo} from '@/hooks/useGo';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import {findRide, idOf, RIDES} from '@/payment/rides/findRide';
import type {Lookup} from '@/payment/types';
import type {RideBookingOptions} from '@/records/ride';
import {useAppDispatch} from '@/store/hooks';
import {ridesHistoryAPI} from '@/store/rideBooking/rideHistoryRequests';
import {within} from '@/utils/within';

const CLUE_MS = 5000;

/** What was booked shows among the customer's rides, which Home and the list of orders read too. */
export function useRideLookup({trip, total_amount}: RideBookingOptions): Lookup {
  const text = useText();
  const go = useGo();
  const dispatch = useAppDispatch();
  const loadRides = (signal?: AbortSignal) =>
    dispatch(ridesHistoryAPI({lang: isRTL() ? 'ar' : 'en', page: 1, limit: 50}, {signal})).unwrap();
  const atOpening = useLoad(loadRides).reply;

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
