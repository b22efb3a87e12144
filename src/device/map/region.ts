import type {Point} from '@/records/common';

import type {Insets, Region} from './types';

/** Degrees. */
export type Box = [west: number, south: number, east: number, north: number];

export const boxOf = ({latitude, longitude, latitudeDelta, longitudeDelta}: Region): Box => [
  longitude - longitudeDelta / 2,
  latitude - latitudeDelta / 2,
  longitude + longitudeDelta / 2,
  latitude + latitudeDelta / 2,
];

/** Degrees from edge to edge of a few houses: nearer, a single point would be a grey field. */
const SMALLEST = 0.002;

/** The smallest box that holds all points; none without a point. */
export function boxAround(points: readonly Point[]): Box | undefined {
  if (points.length === 0) {
    return undefined;
  }
  const latitudes = points.map(({latitude}) => latitude);
  const longitudes = points.map(({longitude}) => longitude);
  const [south, north] = [Math.min(...latitudes), Math.max(...latitudes)];
  const [west, east] = [Math.min(...longitudes), Math.max(...longitudes)];
  return boxOf({
    latitude: (south + north) / 2,
    longitude: (west + east) / 2,
    latitudeDelta: Math.max(north - south, SMALLEST),
    longitudeDelta: Math.max(east - west, SMALLEST),
  });
}

/** The share of the map that stays free: with less, a map cannot show anything between its bars. */
const FREE = 0.15;

const shrink = (wanted: number, length: number) => Math.min(1, (length * (1 - FREE)) / wanted);

/** What is kept clear along the edges of a map of this size. */
export function edgesOf(
  {top = 0, bottom = 0, sides = 0}: Insets,
  {width, height}: {width: number; height: number},
) {
  const tall = shrink(top + bottom || 1, height);
  const side = sides * shrink(sides * 2 || 1, width);
  return {top: top * tall, bottom: bottom * tall, left: side, right: side};
}
