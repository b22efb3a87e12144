import type {Point} from '@/records/common';
import {
  driverPingGet,
  nearbyCarsGet,
  rideRouteGet,
  tripCancel,
  tripCancelCheck,
  tripGet,
  tripRate,
  tripRebook,
  tripTip,
} from '@/records/routes/rides';
import {ask} from '@/services/api/ask';
import {
  createRequestAction,
  createRouteAction,
  POLL,
  REPEATABLE,
} from '@/store/createRequestAction';

async function askTrip({tripId}: {tripId: string}, {signal}: {signal: AbortSignal}) {
  const found = await ask(tripGet, {tripId}, {...POLL, signal, params: {tripId}});
  return {...found, trip: {...found.trip, id: found.trip.id || tripId}};
}

export const rideTrackingAction = createRequestAction('movaroGo/tripTracking', askTrip);
/** For a trip that no page shows: one in the store counts as seen by the customer. */
export const tripLookupAction = createRequestAction('movaroGo/tripLookup', askTrip);

export const validateCancelAction = createRequestAction(
  'movaroGo/validateCancel',
  ({tripId}: {tripId: string}, {signal}) =>
    // The customer picks a reason anew after it.
    ask(tripCancelCheck, {tripId}, {...REPEATABLE, signal, params: {tripId}}),
);
/** The driver goes on meanwhile: after a silence the customer can ask again. */
export const rideTrackingCancelAction = createRouteAction(
  'movaroGo/tripTrackingCancel',
  tripCancel,
  REPEATABLE,
);
/** No screen uses it: a ride is booked again from its places. */
export const rideRebookAction = createRouteAction('movaroGo/rebook', tripRebook);
export const rateTripAction = createRouteAction('movaroGo/rateTrip', tripRate, REPEATABLE);
export const driverTipAction = createRouteAction('movaroGo/driverTip', tripTip);

type Nearby = {coordinates: Point; radius?: number; limit?: number; maxPingAgeSec?: number};

export const findNearbyDriversAction = createRequestAction(
  'movaroGo/nearbyDrivers',
  ({coordinates, radius = 10, limit = 10, maxPingAgeSec = 120}: Nearby, {signal}) => {
    const {latitude: lat, longitude: lng} = coordinates;
    return ask(nearbyCarsGet, {lat, lng, radius, limit, maxPingAgeSec}, {...POLL, signal});
  },
);
export const findDriverLastPing = createRouteAction('movaroGo/findLastPing', driverPingGet, POLL);

/** Both ends are "lat,lng". */
export const rerouteAction = createRequestAction(
  'movaroGo/reroute',
  (ends: {origin: string; destination: string}, {signal}) =>
    ask(rideRouteGet, {...ends, points: true}, {...POLL, signal}),
);
