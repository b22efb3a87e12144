import type {Point} from '@/records/common';

import type {Region} from './types';

type Box = [west: number, south: number, east: number, north: number];

export const boxOf = ({latitude, longitude, latitudeDelta, longitudeDelta}: Region): Box => [
  longitude - longitudeDelta / 2,
  latitude - latitudeDelta / 2,
  longitude + longitudeDelta / 2,
  latitude + latitudeDelta / 2,
];

/** The smallest box that holds all points. */
export function boxAround(points: readonly Point[]): Box {
  const latitudes = points.map(({latitude}) => latitude);
  const longitudes = points.map(({longitude}) => longitude);
  return [
    Math.min(...longitudes),
    Math.min(...latitudes),
    Math.max(...longitudes),
    Math.max(...latitudes),
  ];
}
