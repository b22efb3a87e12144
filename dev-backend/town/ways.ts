import type {Point} from '@/records/common';
import {bearing, between} from '@/utils/geo';

import {distance} from './areas';
import {LANES, placeInPlan, placeOnMap} from './streets';

/** The whole numbers from one to the other, both included. */
const steps = (from: number, to: number) =>
  Array.from({length: Math.abs(to - from) + 1}, (_, step) => from + Math.sign(to - from) * step);

function nearestCrossing(point: Point) {
  const {x, y} = placeInPlan(point);
  return {x: Math.round(x * LANES), y: Math.round(y * LANES)};
}

/**
 * A way along the streets: east or west, then north or south. From any place on it the same way leads on,
 * so a driver who asks anew is not sent back.
 */
export function wayBetween(from: Point, to: Point): Point[] {
  const [first, last] = [nearestCrossing(from), nearestCrossing(to)];
  const crossings = [
    ...steps(first.x, last.x).map(x => ({x, y: first.y})),
    ...steps(first.y, last.y)
      .slice(1)
      .map(y => ({x: last.x, y})),
  ].map(({x, y}) => placeOnMap(x / LANES, y / LANES));
  const [start, end] = [from, to].map(({latitude, longitude}) => ({latitude, longitude}));
  // Nobody drives back to the crossing behind them, or past the door.
  if (isBetween(from, crossings[0], crossings[1])) {
    crossings.shift();
  }
  if (isBetween(to, crossings.at(-1), crossings.at(-2))) {
    crossings.pop();
  }
  return [start, ...crossings, end] as Point[];
}

/** Whether a place is nearer to the second crossing than the first one is. */
const isBetween = (place: Point, first: Point | undefined, second: Point | undefined) =>
  first !== undefined && second !== undefined && distance(place, second) < distance(first, second);

function legsOf(way: readonly Point[]) {
  return way.slice(1).map((to, index) => {
    const from = way[index] ?? to;
    return {from, to, metres: distance(from, to) * 1000};
  });
}

export const metresOf = (way: readonly Point[]) =>
  legsOf(way).reduce((sum, {metres}) => sum + metres, 0);

export type OnWay = Point & {
  /** Degrees from north. */
  heading: number;
  /** Which leg of the way, and how much of it lies behind. */
  leg: number;
  part: number;
  remaining_m: number;
};

/** Where somebody is who has this share of a way, from 0 to 1, behind them. */
export function alongWay(way: readonly Point[], share: number): OnWay {
  const legs = legsOf(way);
  const whole = metresOf(way);
  const covered = whole * Math.min(Math.max(share, 0), 1);
  let rest = covered;
  for (const [leg, {from, to, metres}] of legs.entries()) {
    if (rest <= metres || leg === legs.length - 1) {
      const part = metres > 0 ? Math.min(rest / metres, 1) : 1;
      return {
        ...between(from, to, part),
        heading: Math.round(bearing(from, to)) % 360,
        leg,
        part,
        remaining_m: Math.round(whole - covered),
      };
    }
    rest -= metres;
  }
  throw new Error('A way has at least two points');
}

/** Town traffic, for the times that customers are told. The world itself runs much faster. */
export const METRES_A_SECOND = 9;

/** The usual text form of a line on a map, with so many decimal places. */
export function encodePolyline(way: readonly Point[], precision: 5 | 6): string {
  const values = way
    .flatMap(({latitude, longitude}) => [latitude, longitude])
    .map(degrees => Math.round(degrees * 10 ** precision));
  return values
    .map((value, index) => {
      const change = value - (values[index - 2] ?? 0);
      let bits = change < 0 ? ~(change << 1) : change << 1;
      let letters = '';
      for (; bits >= 32; bits >>= 5) {
        letters += String.fromCharCode((32 | (bits & 31)) + 63);
      }
      return letters + String.fromCharCode(bits + 63);
    })
    .join('');
}
