import {projectGoQueries} from '@/records/live';
import type {Read} from '@/records/shape';

import {subscribe} from './subscribe';

const {SUB_LOCATION, SUB_PROGRESS, SUB_ROUTE} = projectGoQueries;

type Id = string | number;
type OnEvent<Query extends keyof typeof projectGoQueries> = (
  event: Read<(typeof projectGoQueries)[Query]['result']>,
) => void;

/** The streams of a trip. `hasStream` of constants/trip.ts says in which status each is open. */
export const projectGoSubscriptions = {
  routeUpdate: (tripId: Id, onEvent: OnEvent<'SUB_ROUTE'>) => ({
    unsubscribe: subscribe(SUB_ROUTE, {tripId: String(tripId)}, onEvent),
  }),
  driverUpdate: (driverId: Id, onEvent: OnEvent<'SUB_LOCATION'>) => ({
    unsubscribe: subscribe(SUB_LOCATION, {driverId: String(driverId)}, onEvent),
  }),
  tripProgress: (tripId: Id, onEvent: OnEvent<'SUB_PROGRESS'>) => ({
    unsubscribe: subscribe(SUB_PROGRESS, {tripId: String(tripId)}, onEvent),
  }),
};
