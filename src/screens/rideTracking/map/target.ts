import {TripStatus} from '@/constants/trip';
import type {Point} from '@/records/common';
import type {Trip} from '@/records/ride';

type End = {lat?: number; lng?: number};

export type Target = {kind: 'pickUp' | 'dropOff'; point: Point};

const TARGETS: Partial<Record<string, Target['kind']>> = {
  [TripStatus.REQUESTED]: 'pickUp',
  [TripStatus.CREATED]: 'pickUp',
  [TripStatus.ACCEPTED]: 'pickUp',
  [TripStatus.ARRIVED_AT_PICKUP]: 'pickUp',
  [TripStatus.IN_PROGRESS]: 'dropOff',
  [TripStatus.ARRIVED_AT_DROP_OFF]: 'dropOff',
};

export const pointOf = (end: End | undefined): Point | undefined =>
  end?.lat !== undefined && end.lng !== undefined
    ? {latitude: end.lat, longitude: end.lng}
    : undefined;

/** Where the car is heading: to the customer, then with them to the drop-off. */
export function targetOf({trip: {status}, ride}: Trip): Target | undefined {
  const kind = TARGETS[status];
  const point = kind && pointOf(ride?.[kind]);
  return point && {kind, point};
}
