import {isRTL} from '@/device/direction';
import {ridesHistoryGet, tripEtaGet} from '@/records/routes/rideHistory';
import {ask} from '@/services/api/ask';
import {
  createRequestAction,
  createRouteAction,
  POLL,
  REPEATABLE,
} from '@/store/createRequestAction';

/** What Home, the list of orders and a booking look at. */
export const recentRides = () => ({lang: isRTL() ? 'ar' : 'en', page: 1, limit: 50}) as const;

/** The language travels in the rides client's header, not in the query. */
export const ridesHistoryAPI = createRequestAction(
  'rides_history',
  ({page, limit}: {lang: 'ar' | 'en'; page: number; limit: number}, {signal}) =>
    ask(ridesHistoryGet, {page, limit}, {...POLL, signal}),
);

/** Further pages of that list. They leave the store's alone. */
export const olderRidesAction = createRouteAction(
  'rides_history_older',
  ridesHistoryGet,
  REPEATABLE,
);

export const findEtaAction = createRouteAction('movaroGo/eta', tripEtaGet, POLL);
