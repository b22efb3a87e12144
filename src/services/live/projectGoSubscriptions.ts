import {projectGoQueries} from '@/records/live';
import type {Read} from '@/records/shape';

import type {ChannelWatch} from './reconnect';
import {subscribe} from './subscribe';

const {SUB_LOCATION, SUB_PROGRESS, SUB_ROUTE} = projectGoQueries;

type Id = string | number;
type OnEvent<Query extends keyof typeof projectGoQueries> = (
  event: Read<(typeof projectGoQueries)[Query]['result']>,
) => void;

/** The streams of a trip. `hasStream` of constants/trip.ts says in which status each is open. */
export const projectGoSubscriptions = {
  routeUpdate: (tripId: Id, onEvent: OnEvent<'SUB_ROUTE'>, watch?: ChannelWatch) => ({
    unsubscribe: subscribe(SUB_ROUTE, {tripId: String(tripId)}, onEvent, watch),
  }),
  driverUpdate: (driverId: Id, onEvent: OnEvent<'SUB_LOCATION'>, watch?: ChannelWatch) => ({
    unsubscribe: subscribe(SUB_LOCATION, {driverId: String(driverId)}, onEvent, watch),
  }),
  tripProgress: (tripId: Id, onEvent: OnEvent<'SUB_PROGRESS'>, watch?: ChannelWatch) => ({
    unsubscribe: subscribe(SUB_PROGRESS, {tripId: String(tripId)}, onEvent, watch),
  }),
};
