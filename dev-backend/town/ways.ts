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

/** A way along the streets: half of it east or west, then north or south, then the other half. */
export function wayBetween(from: Point, to: Point): Point[] {
  const [first, last] = [nearestCrossing(from), nearestCrossing(to)];
  const turn = Math.round((first.x + last.x) / 2);
  const crossings = [
    ...steps(first.x, turn).map(x => ({x, y: first.y})),
    ...steps(first.y, last.y)
      .slice(1)
      .map(y => ({x: turn, y})),
    ...steps(turn, last.x)
      .slice(1)
      .map(x => ({x, y: last.y})),
  ];
  return [
    {latitude: from.latitude, longitude: from.longitude},
    ...crossings.map(({x, y}) => placeOnMap(x / LANES, y / LANES)),
    {latitude: to.latitude, longitude: to.longitude},
  ];
}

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
