import type {Point} from '@/records/common';

const EARTH_RADIUS_KM = 6371;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Kilometres between two points given in degrees. */
export function calculateDistance(
  latitude1: number,
  longitude1: number,
  latitude2: number,
  longitude2: number,
): number {
  const chord =
    Math.sin(radians(latitude2 - latitude1) / 2) ** 2 +
    Math.cos(radians(latitude1)) *
      Math.cos(radians(latitude2)) *
      Math.sin(radians(longitude2 - longitude1) / 2) ** 2;
  return 2 * EARTH_RADIUS_KM * Math.asin(Math.min(1, Math.sqrt(chord)));
}

export const metres = (from: Point, to: Point): number =>
  calculateDistance(from.latitude, from.longitude, to.latitude, to.longitude) * 1000;

/** The nearest of some points, with its distance in kilometres. Of equals the first one. */
export function nearestPoint<T extends Point>(
  points: readonly T[],
  from: Point,
): {point: T; distance: number} | undefined {
  let nearest: {point: T; distance: number} | undefined;
  for (const point of points) {
    const distance = metres(from, point) / 1000;
    if (!nearest || distance < nearest.distance) {
      nearest = {point, distance};
    }
  }
  return nearest;
}
