import {AREAS, distance, FAR_AREA} from '@dev-backend/town/areas';
import {AVENUES, BOULEVARDS, LANES, placeOnMap, streetName} from '@dev-backend/town/streets';
import type {Words} from '@dev-backend/words';

import type {Point} from '@/records/common';

import {drawnArabic} from './arabicLabels';
import {LANDMARKS} from './landmarks';
import {TERRAIN, terrainAt} from './terrain';

type Position = [longitude: number, latitude: number];
type Feature = {
  type: 'Feature';
  properties: Record<string, string | number>;
  geometry: {type: string; coordinates: unknown};
};

const COLUMNS = (BOULEVARDS.length - 1) * LANES;
const ROWS = (AVENUES.length - 1) * LANES;

const position = ({longitude, latitude}: Point): Position => [
  Math.round(longitude * 1e5) / 1e5,
  Math.round(latitude * 1e5) / 1e5,
];
/** Where a place is that is counted in lanes from the south-west corner. */
const atLane = (x: number, y: number) => placeOnMap(x / LANES, y / LANES);
/** The same numbers always give the same chance, from 0 to 1. */
function chance(...numbers: number[]): number {
  let mixed = 17;
  for (const number of numbers) {
    mixed = Math.imul(mixed ^ number, 0x9e3779b1);
    mixed ^= mixed >>> 15;
  }
  return (mixed >>> 0) / 2 ** 32;
}

function feature(
  kind: string,
  type: string,
  coordinates: unknown,
  name?: Words,
  more?: Record<string, string | number>,
): Feature {
  const names = name && {name_en: name[0], name_ar: name[1], drawn_ar: drawnArabic(name[1])};
  return {type: 'Feature', properties: {kind, ...names, ...more}, geometry: {type, coordinates}};
}

/** How many houses stand in a block, from 0 to 1: many around the centres, none in the sand. */
function density(x: number, y: number): number {
  const middle = atLane(x + 0.5, y + 0.5);
  const terrain = terrainAt(middle);
  const near = AREAS.filter(({id}) => id !== FAR_AREA).map(area => distance(area, middle));
  const built = Math.exp(-((Math.min(...near) / 4) ** 2));
  return terrain || built < 0.2 ? 0 : built;
}

const CORNERS = [
  [0, 0],
  [1, 0],
  [1, 1],
  [0, 1],
] as const;

/** A few blocks are a small park instead. */
const isGreen = (x: number, y: number) => chance(x, y, 9) < 0.04;

/** The houses of one block: lots in rows, each with a little space around its house. */
function houses(x: number, y: number, built: number): Position[][][] {
  const across = 2 + Math.round(chance(x, y, 1) + built);
  const along = 2 + Math.round(chance(x, y, 2) + built);
  const lots = Array.from({length: across * along}, (_, lot) => lot);
  // Only blocks at a shore or park need a look at each house.
  const isMixed = CORNERS.some(([right, up]) => terrainAt(atLane(x + right, y + up)));
  return lots
    .filter(lot => chance(x, y, 3, lot) < 0.45 + built * 0.5)
    .filter(lot => {
      const middle = [
        x + ((lot % across) + 0.5) / across,
        y + (Math.floor(lot / across) + 0.5) / along,
      ];
      return !isMixed || !terrainAt(atLane(middle[0] ?? x, middle[1] ?? y));
    })
    .map(lot => {
      const [column, row] = [lot % across, Math.floor(lot / across)];
      const gap = (side: number) => 0.05 + chance(x, y, lot, side) * 0.1;
      // A tenth of the block on each side is street.
      const edge = (part: number, parts: number) => 0.1 + (0.8 * part) / parts;
      const west = x + edge(column + gap(4), across);
      const east = x + edge(column + 1 - gap(5), across);
      const south = y + edge(row + gap(6), along);
      const north = y + edge(row + 1 - gap(7), along);
      const corners = [
        [west, south],
        [east, south],
        [east, north],
        [west, north],
        [west, south],
      ];
      return [corners.map(([lane = 0, level = 0]) => position(atLane(lane, level)))];
    });
}

function placeOfLane(lane: number, along: number, runsNorth: boolean): Position {
  return position(runsNorth ? atLane(lane, along) : atLane(along, lane));
}

/** A lane stands where houses need it; it may end and begin again. */
function laneParts(lane: number, runsNorth: boolean, built: number[][]): Position[][] {
  const parts: Position[][] = [[]];
  const length = runsNorth ? ROWS : COLUMNS;
  for (let step = 0; step < length; step += 1) {
    const sides = runsNorth
      ? [built[lane - 1]?.[step], built[lane]?.[step]]
      : [built[step]?.[lane - 1], built[step]?.[lane]];
    if (sides.some(Boolean)) {
      const part = parts.at(-1) ?? [];
      part.push(...(part.length ? [] : [placeOfLane(lane, step, runsNorth)]));
      part.push(placeOfLane(lane, step + 1, runsNorth));
    } else if (parts.at(-1)?.length) {
      parts.push([]);
    }
  }
  return parts.filter(part => part.length > 0);
}

function streets(runsNorth: boolean, built: number[][]): Feature[] {
  const [lanes, length] = runsNorth ? [COLUMNS, ROWS] : [ROWS, COLUMNS];
  return Array.from({length: lanes + 1}, (_, lane) => {
    const isMain = lane % LANES === 0;
    const name = [
      streetName(lane / LANES, runsNorth, 0),
      streetName(lane / LANES, runsNorth, 1),
    ] as const;
    const whole = Array.from({length: length / LANES + 1}, (__, crossing) =>
      placeOfLane(lane, crossing * LANES, runsNorth),
    );
    const parts = isMain ? [whole] : laneParts(lane, runsNorth, built);
    return feature(isMain ? 'road' : 'lane', 'MultiLineString', parts, name);
  });
}

function drawTown() {
  const built = Array.from({length: COLUMNS}, (_, x) =>
    Array.from({length: ROWS}, (_, y) => density(x, y)),
  );
  const blocks = built.flatMap((column, x) => column.map((part, y) => ({x, y, part})));
  const houseBlocks = blocks.filter(({x, y, part}) => part && !isGreen(x, y));
  const greenBlocks = blocks.filter(({x, y, part}) => part && isGreen(x, y));
  const features = [
    ...TERRAIN.map(({kind, name, outline: [first, ...rest]}) => {
      const ring = first ? [first, ...rest, first].map(position) : [];
      return feature(kind, 'Polygon', [ring], name);
    }),
    feature(
      'park',
      'MultiPolygon',
      greenBlocks.map(({x, y}) => [
        [...CORNERS, CORNERS[0]].map(([right, up]) => position(atLane(x + right, y + up))),
      ]),
    ),
    feature(
      'building',
      'MultiPolygon',
      houseBlocks.flatMap(({x, y, part}) => houses(x, y, part)),
    ),
    ...streets(true, built),
    ...streets(false, built),
    ...AREAS.map(area => feature('area', 'Point', position(area), area.name)),
    ...LANDMARKS.map(place =>
      feature('place', 'Point', position(place), place.name, {emoji: place.emoji}),
    ),
  ];
  return {type: 'FeatureCollection', features};
}

let drawn: string | undefined;

/** The whole town as GeoJSON; drawn once. */
export function townMap(): string {
  drawn ??= JSON.stringify(drawTown());
  return drawn;
}
