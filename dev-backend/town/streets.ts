import {say, type Words} from '@dev-backend/words';

import type {LanguageId} from '@/constants/enumerations';
import type {Point} from '@/records/common';

import {DEFAULT_POINT, nearestArea, TOWN} from './areas';

/** Main roads that run from west to east, from the south on. */
export const AVENUES: readonly Words[] = [
  ['Dune Road', 'شارع الكثبان'],
  ['Falcon Road', 'شارع الصقر'],
  ['South Ring', 'الدائري الجنوبي'],
  ['Pearl Road', 'شارع اللؤلؤ'],
  ['Harbour Road', 'شارع المرفأ'],
  ['Market Road', 'شارع السوق'],
  ['Museum Road', 'شارع المتحف'],
  ['Orchard Road', 'شارع البستان'],
  ['Library Road', 'شارع المكتبة'],
  ['Garden Road', 'شارع الحديقة'],
  ['Heron Road', 'شارع البلشون'],
  ['North Ring', 'الدائري الشمالي'],
];

/** Main roads that run from south to north, from the west on. */
export const BOULEVARDS: readonly Words[] = [
  ['Caravan Street', 'شارع القافلة'],
  ['Well Street', 'شارع البئر'],
  ['Oasis Street', 'شارع الواحة'],
  ['Saffron Street', 'شارع الزعفران'],
  ['Lantern Street', 'شارع الفانوس'],
  ['Clock Tower Street', 'شارع برج الساعة'],
  ['Palm Street', 'شارع النخيل'],
  ['Dhow Street', 'شارع السنبوك'],
  ['Corniche', 'الكورنيش'],
  ['Island Street', 'شارع الجزيرة'],
];

/** Lanes between two main roads. */
export const LANES = 8;

const COLUMNS = BOULEVARDS.length - 1;
const ROWS = AVENUES.length - 1;

/** The crossings of the main roads, by column and row; none is exactly where a ruler would put it. */
const CROSSINGS: Point[][] = BOULEVARDS.map((_, column) =>
  AVENUES.map((__, row) => ({
    latitude:
      TOWN.south + ((TOWN.north - TOWN.south) * row) / ROWS + bend(column * 3 + row * 7 + 1),
    longitude:
      TOWN.west + ((TOWN.east - TOWN.west) * column) / COLUMNS + bend(column * 5 + row * 2 + 4),
  })),
);

function bend(seed: number): number {
  return Math.sin(seed * 12.9898) * 0.0024;
}

function between(from: Point, to: Point, part: number): Point {
  return {
    latitude: from.latitude + (to.latitude - from.latitude) * part,
    longitude: from.longitude + (to.longitude - from.longitude) * part,
  };
}

function crossing(column: number, row: number): Point {
  return CROSSINGS[column]?.[row] ?? DEFAULT_POINT;
}

/** Where a place of the street plan is on the map: whole numbers are main roads. */
export function placeOnMap(x: number, y: number): Point {
  const column = Math.min(Math.max(Math.floor(x), 0), COLUMNS - 1);
  const row = Math.min(Math.max(Math.floor(y), 0), ROWS - 1);
  const south = between(crossing(column, row), crossing(column + 1, row), x - column);
  const north = between(crossing(column, row + 1), crossing(column + 1, row + 1), x - column);
  return between(south, north, y - row);
}

/** The opposite of `placeOnMap`. */
export function placeInPlan({latitude, longitude}: Point): {x: number; y: number} {
  const perDegree = {x: COLUMNS / (TOWN.east - TOWN.west), y: ROWS / (TOWN.north - TOWN.south)};
  let x = (longitude - TOWN.west) * perDegree.x;
  let y = (latitude - TOWN.south) * perDegree.y;
  // The crossings lie so close to a true grid that a few corrections suffice.
  for (let step = 0; step < 4; step += 1) {
    const reached = placeOnMap(x, y);
    x += (longitude - reached.longitude) * perDegree.x;
    y += (latitude - reached.latitude) * perDegree.y;
  }
  return {x, y};
}

/** The name of the street that runs along a line of the plan. */
export function streetName(line: number, runsNorth: boolean, language: LanguageId): string {
  const lane = Math.round(line * LANES);
  const main = (runsNorth ? BOULEVARDS : AVENUES)[lane / LANES];
  const number = (runsNorth ? 100 : 300) + lane;
  return main?.[language] ?? say([`Street ${number}`, `شارع ${number}`], {language});
}

export const CITY: Words = ['Vudiv City', 'مدينة فوديف'];

/** An address in one line, with the comma of its language. */
export const addressLine = (parts: readonly string[], language: LanguageId): string =>
  parts.filter(Boolean).join(language ? '، ' : ', ');

export type PostalAddress = {
  building: string;
  street: string;
  zone: string;
  area: string;
  city: string;
};

/** What a postman would write for a point of the town. */
export function postalAddress(point: Point, language: LanguageId): PostalAddress {
  const {x, y} = placeInPlan(point);
  const offset = (value: number) => Math.abs(value * LANES - Math.round(value * LANES));
  const runsNorth = offset(x) < offset(y);
  const along = Math.abs(runsNorth ? y : x);
  const area = nearestArea(point);
  return {
    building: String(1 + (Math.floor(along * LANES * 6) % 240)),
    street: streetName(runsNorth ? x : y, runsNorth, language),
    zone: String(40 + area.id),
    area: area.name[language],
    city: CITY[language],
  };
}
