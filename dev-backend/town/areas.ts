import type {Words} from '@dev-backend/words';

import type {Point} from '@/records/common';

export type Area = Point & {id: number; name: Words};

/** An area's id is its `location_id`. */
export const AREAS: readonly Area[] = [
  {id: 1, name: ['Old Harbour', 'المرفأ القديم'], latitude: 25.2856, longitude: 51.531},
  {id: 2, name: ['Palm Gardens', 'حدائق النخيل'], latitude: 25.3877, longitude: 51.5215},
  {id: 3, name: ['Lagoon', 'البحيرة'], latitude: 25.372, longitude: 51.55},
  {id: 4, name: ['University', 'الجامعة'], latitude: 25.376, longitude: 51.49},
  {id: 5, name: ['Westfields', 'الحقول الغربية'], latitude: 25.31, longitude: 51.44},
  {id: 6, name: ['South Gate', 'البوابة الجنوبية'], latitude: 25.24, longitude: 51.52},
  {id: 7, name: ['Airport', 'المطار'], latitude: 25.26, longitude: 51.565},
  {id: 8, name: ['Dunes', 'الكثبان'], latitude: 25.21, longitude: 51.41},
];

/** The operator's cells have no numbers. */
export const cellOf = ({id}: Area) => `cell-${id}`;

/** Where the app begins before it knows better: Palm Gardens. */
export const DEFAULT_POINT: Point = {latitude: 25.3877, longitude: 51.5215};

/** The area that no vendor delivers to and where no driver goes. */
export const FAR_AREA = 8;

export const TOWN = {south: 25.2, north: 25.42, west: 51.4, east: 51.58};

/** Degrees around the town that still belong to the country. */
const COUNTRYSIDE = 0.1;

export function isInCountry({latitude, longitude}: Point): boolean {
  return (
    latitude >= TOWN.south - COUNTRYSIDE &&
    latitude <= TOWN.north + COUNTRYSIDE &&
    longitude >= TOWN.west - COUNTRYSIDE &&
    longitude <= TOWN.east + COUNTRYSIDE
  );
}

export function nearestArea(point: Point): Area {
  const [first, ...others] = AREAS as [Area, ...Area[]];
  return others.reduce(
    (nearest, area) => (distance(area, point) < distance(nearest, point) ? area : nearest),
    first,
  );
}

const KM_PER_DEGREE = 111.2;

/** Kilometres as the crow flies; exact enough for one town. */
export function distance(from: Point, to: Point): number {
  const north = from.latitude - to.latitude;
  const east = (from.longitude - to.longitude) * Math.cos((from.latitude * Math.PI) / 180);
  return Math.hypot(north, east) * KM_PER_DEGREE;
}
