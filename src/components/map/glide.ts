import type {LatLng, Point} from '@/records/common';
import {between, metres, nearestOnLeg} from '@/utils/geo';

/** Degrees from north, 360 for north itself. NaN without a movement, -1 for unreadable points. */
export function getRotation(from: LatLng, to: LatLng): number {
  const [north, east] = [to.lat - from.lat, to.lng - from.lng];
  if (Number.isNaN(north + east)) {
    return -1;
  }
  const angle = (Math.atan(Math.abs(east) / Math.abs(north)) * 180) / Math.PI;
  if (east > 0) {
    return north > 0 ? angle : 180 - angle;
  }
  return north > 0 ? 360 - angle : 180 + angle;
}

export const latLngOf = ({latitude, longitude}: Point): LatLng => ({lat: latitude, lng: longitude});

const legsOf = (way: readonly Point[]) =>
  way.slice(1).map((to, index) => ({from: way[index] ?? to, to}));

/** A phone's position is this far out at times. */
const ON_ROAD_METRES = 40;

/** The leg of the road on which a point lies; of two as good the later. -1 beside the road. */
function legAt(road: readonly Point[], point: Point): number {
  const gaps = legsOf(road).map(({from, to}) => nearestOnLeg(point, from, to).metres);
  const least = Math.min(...gaps);
  return least > ON_ROAD_METRES ? -1 : gaps.findLastIndex(gap => gap <= least + 1);
}

/** What is left of a road for somebody at this point. */
export const roadAhead = (road: readonly Point[], point: Point) =>
  road.slice(legAt(road, point) + 1);

/** From one point to another: round the corners of the road when both lie on it, else straight. */
export function wayAlong(road: readonly Point[], from: Point, to: Point): Point[] {
  const [first, last] = [legAt(road, from), legAt(road, to)];
  return [from, ...(first < 0 ? [] : road.slice(first + 1, last + 1)), to];
}

export type OnWay = {
  point: Point;
  heading: number;
  /** The points that are still to come. */
  rest: Point[];
};

/** Where somebody is who has this share of a way behind them. None on a way without length. */
export function placeOnWay(way: readonly Point[], share: number): OnWay | undefined {
  const legs = legsOf(way)
    .map(leg => ({...leg, length: metres(leg.from, leg.to)}))
    .filter(({length}) => length > 0);
  let left = share * legs.reduce((sum, {length}) => sum + length, 0);
  for (const [index, {from, to, length}] of legs.entries()) {
    if (left <= length || index === legs.length - 1) {
      return {
        point: between(from, to, Math.min(left / length, 1)),
        heading: getRotation(latLngOf(from), latLngOf(to)),
        rest: legs.slice(index).map(leg => leg.to),
      };
    }
    left -= length;
  }
  return undefined;
}

/** Turns by a share of the shorter way round. */
export function turnTowards(from: number, to: number, share: number): number {
  const turn = ((((to - from) % 360) + 540) % 360) - 180;
  return (from + turn * share + 360) % 360;
}
