import type {Words} from '@dev-backend/words';

import type {Point} from '@/records/common';

type Shape = {
  kind: 'water' | 'park' | 'sand' | 'airfield';
  name?: Words;
  outline: Point[];
};

/** Rounds the corners of an outline drawn by hand, given as longitude and latitude. */
function smooth(corners: [longitude: number, latitude: number][], rounds = 3): Point[] {
  let line = corners.map(([longitude, latitude]) => ({latitude, longitude}));
  for (let round = 0; round < rounds; round += 1) {
    line = line.flatMap((from, index) => {
      const to = line[(index + 1) % line.length] ?? from;
      return [0.25, 0.75].map(part => ({
        latitude: from.latitude + (to.latitude - from.latitude) * part,
        longitude: from.longitude + (to.longitude - from.longitude) * part,
      }));
    });
  }
  return line;
}

const SEA: [number, number][] = [
  [51.95, 25.0],
  [51.6, 25.0],
  [51.592, 25.16],
  [51.586, 25.2],
  [51.581, 25.23],
  [51.59, 25.262],
  [51.578, 25.274],
  [51.556, 25.279],
  [51.547, 25.288],
  [51.552, 25.298],
  [51.57, 25.306],
  [51.579, 25.325],
  [51.585, 25.343],
  [51.572, 25.356],
  [51.568, 25.37],
  [51.575, 25.386],
  [51.584, 25.404],
  [51.59, 25.44],
  [51.6, 25.65],
  [51.95, 25.65],
];

/** What is neither street nor house. Later shapes lie over earlier ones. */
export const TERRAIN: Shape[] = [
  {
    kind: 'sand',
    outline: smooth([
      [51.37, 25.17],
      [51.455, 25.175],
      [51.462, 25.215],
      [51.44, 25.248],
      [51.41, 25.268],
      [51.37, 25.262],
    ]),
  },
  {kind: 'water', name: ['Pearl Bay', 'خليج اللؤلؤ'], outline: smooth(SEA)},
  {
    kind: 'water',
    name: ['The Lagoon', 'البحيرة'],
    outline: smooth([
      [51.538, 25.362],
      [51.546, 25.3595],
      [51.5495, 25.364],
      [51.5465, 25.3685],
      [51.5415, 25.367],
      [51.5375, 25.3695],
      [51.534, 25.366],
    ]),
  },
  {
    kind: 'park',
    name: ['Palm Gardens Park', 'حديقة النخيل'],
    outline: smooth([
      [51.5235, 25.3825],
      [51.529, 25.383],
      [51.5295, 25.387],
      [51.5265, 25.389],
      [51.5232, 25.3865],
    ]),
  },
  {
    kind: 'park',
    name: ['Orchard Park', 'حديقة البستان'],
    outline: smooth([
      [51.494, 25.327],
      [51.503, 25.325],
      [51.5075, 25.331],
      [51.503, 25.337],
      [51.4955, 25.336],
    ]),
  },
  {
    kind: 'park',
    name: ['Harbour Green', 'منتزه المرفأ'],
    outline: smooth([
      [51.5345, 25.2885],
      [51.541, 25.287],
      [51.5425, 25.2915],
      [51.5365, 25.2935],
    ]),
  },
  {
    kind: 'airfield',
    outline: smooth(
      [
        [51.566, 25.232],
        [51.574, 25.231],
        [51.5775, 25.255],
        [51.5695, 25.256],
      ],
      2,
    ),
  },
];

export function terrainAt(point: Point): Shape['kind'] | undefined {
  return TERRAIN.findLast(({outline}) => isInside(point, outline))?.kind;
}

function isInside({latitude, longitude}: Point, outline: Point[]): boolean {
  let inside = false;
  outline.forEach((from, index) => {
    const to = outline[(index + 1) % outline.length] ?? from;
    const crosses = from.latitude > latitude !== to.latitude > latitude;
    const part = (latitude - from.latitude) / (to.latitude - from.latitude);
    if (crosses && longitude < from.longitude + part * (to.longitude - from.longitude)) {
      inside = !inside;
    }
  });
  return inside;
}
