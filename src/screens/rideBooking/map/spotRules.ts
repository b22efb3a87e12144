import type {Point} from '@/records/common';
import type {PickupPoint, RideAddress} from '@/records/ride';
import {metres, nearestPoint} from '@/utils/geo';

/** Metres: so near to a suggested point the pin jumps onto it. */
const SNAP_METRES = 20;
/** Metres between the place that was priced and the exact spot, where the operator names no limit. */
const LIMIT_METRES = 200;

export const pointOf = ({lat, long}: RideAddress): Point => ({latitude: lat, longitude: long});

export const pointsOf = (spots: readonly PickupPoint[] | null) =>
  (spots ?? []).map(({id, lat, lon}) => ({id, latitude: lat, longitude: lon}));

/** Measured to the centimetre, as the operator does. */
export const isTooFar = (spot: Point, pickUp: Point, limit?: number) =>
  Math.round(metres(spot, pickUp) * 100) / 100 > (limit || LIMIT_METRES);

/** The suggested point beside which the pin stands, if there is one. */
export function findClosestPoint(spot: Point, suggested: readonly PickupPoint[] | null) {
  const nearest = nearestPoint(pointsOf(suggested), spot);
  return nearest && nearest.distance * 1000 <= SNAP_METRES ? nearest.point : undefined;
}
