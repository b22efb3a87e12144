import {useState} from 'react';

import {useIsSeen} from '@/hooks/useIsSeen';
import {useLoad} from '@/hooks/useLoad';
import type {RideTripSummary} from '@/records/rideHistory';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectRidesHistory} from '@/store/rideBooking/rideBookingSlice';
import {
  olderRidesAction,
  recentRides,
  ridesHistoryAPI,
} from '@/store/rideBooking/rideHistoryRequests';

const PAGE = recentRides().limit;
const NO_TRIPS: RideTripSummary[] = [];

const joined = (newer: RideTripSummary[], older: RideTripSummary[]) => {
  const known = new Set(newer.map(({id}) => id));
  return [...newer, ...older.filter(({id}) => !known.has(id))];
};

/** The latest trips are the store's, which home asks for again and again. Earlier ones stay with the page. */
export function useRidePages() {
  const dispatch = useAppDispatch();
  const isSeen = useIsSeen();
  const history = useAppSelector(selectRidesHistory);
  const first = useLoad(
    async signal => isSeen && dispatch(ridesHistoryAPI(recentRides(), {signal})).unwrap(),
    isSeen,
  );

  const [loaded, setLoaded] = useState({pages: 1, trips: NO_TRIPS, isAll: false});
  const past = joined(history?.completedTrips ?? NO_TRIPS, loaded.trips);
  const [endReachedAt, setEndReachedAt] = useState<number>();
  const isDue =
    isSeen &&
    first.status !== 'loading' &&
    endReachedAt === past.length &&
    past.length >= PAGE &&
    !loaded.isAll;
  const next = useLoad(async signal => {
    if (isDue) {
      const page = loaded.pages + 1;
      const asked = dispatch(olderRidesAction({page, limit: PAGE}, {signal}));
      const {completedTrips = NO_TRIPS} = await asked.unwrap();
      // All of them, or the next ride to end would push one out between the store's and these.
      const trips = joined(past, completedTrips);
      setLoaded({pages: page, trips, isAll: trips.length === past.length});
    }
  }, isDue && loaded.pages);

  return {
    first,
    next: isDue ? next : undefined,
    isLoaded: history !== null,
    active: history?.activeTrips ?? NO_TRIPS,
    past,
    loadMore: () => setEndReachedAt(past.length),
  };
}
