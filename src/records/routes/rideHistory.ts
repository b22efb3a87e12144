import {ridesHistory} from '@/records/rideHistory';
import {route, sends} from '@/records/route';
import {number, record} from '@/records/shape';

export const ridesHistoryGet = route({
  method: 'GET',
  path: 'ride/api/v1/history',
  api: 'rides',
  body: sends<{page: number; limit: number}>(),
  reply: ridesHistory,
});

export const tripEtaGet = route({
  method: 'GET',
  path: 'ride/api/v1/trip/eta/:tripId',
  api: 'rides',
  body: sends<{tripId: string}>(),
  /** Seconds to the next stop. */
  reply: record({eta_s: number}),
});
