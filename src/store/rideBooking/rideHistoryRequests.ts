import {isRTL} from '@/device/direction';
import type {RidesHistory} from '@/records/rideHistory';
import {ridesHistoryGet, tripEtaGet} from '@/records/routes/rideHistory';
import {ask} from '@/services/api/ask';
import {
  createRequestAction,
  createRouteAction,
  POLL,
  REPEATABLE,
} from '@/store/createRequestAction';
import type {AppThunk} from '@/store/store';

/** What Home, the list of orders and a booking look at. */
export const recentRides = () => ({lang: isRTL() ? 'ar' : 'en', page: 1, limit: 50}) as const;

/** An advert may stand between the start and home. */
const FRESH_MS = 30_000;

let early:
  | {token: string | null; until: number; rides: Promise<RidesHistory | undefined>}
  | undefined;

/** The language travels in the rides client's header, not in the query. */
export const ridesHistoryAPI = createRequestAction(
  'rides_history',
  ({page, limit}: {lang: 'ar' | 'en'; page: number; limit: number}, {signal}) => {
    // Whoever asks now may have booked since the start.
    early = undefined;
    return ask(ridesHistoryGet, {page, limit}, {...POLL, signal});
  },
);

/**
 * Asks for the rides before home is there. The answer waits for `askHomeRides`: their partition joins with
 * home, and what reaches the store before that is lost.
 */
export const askRidesEarly = (): AppThunk => (_, getState) => {
  const {page, limit} = recentRides();
  early = {
    token: getState().auth.token,
    until: Date.now() + FRESH_MS,
    rides: ask(ridesHistoryGet, {page, limit}, POLL).catch(() => undefined),
  };
};

/** Gives home the rides: those that the start has asked for, once. */
export const askHomeRides = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const held = early;
  early = undefined;
  const isRight = held && held.token === getState().auth.token && Date.now() < held.until;
  const rides = isRight ? await held.rides : undefined;
  if (rides) {
    dispatch(ridesHistoryAPI.fulfilled(rides, 'start', recentRides()));
  } else if (getState().auth.isLogin) {
    void dispatch(ridesHistoryAPI(recentRides()));
  }
};

/** Further pages of that list. They leave the store's alone. */
export const olderRidesAction = createRouteAction(
  'rides_history_older',
  ridesHistoryGet,
  REPEATABLE,
);

export const findEtaAction = createRouteAction('movaroGo/eta', tripEtaGet, POLL);
