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

/** The direction from one point to another: degrees clockwise from north, from 0 to below 360. */
export function bearing(from: Point, to: Point): number {
  const [start, end] = [radians(from.latitude), radians(to.latitude)];
  const across = radians(to.longitude - from.longitude);
  const east = Math.sin(across) * Math.cos(end);
  const north =
    Math.cos(start) * Math.sin(end) - Math.sin(start) * Math.cos(end) * Math.cos(across);
  return ((Math.atan2(east, north) * 180) / Math.PI + 360) % 360;
}

/** The point at this share of the straight way from one to the other. */
export const between = (from: Point, to: Point, share: number): Point => ({
  latitude: from.latitude + (to.latitude - from.latitude) * share,
  longitude: from.longitude + (to.longitude - from.longitude) * share,
});

/** The place on one leg of a road that is nearest to a point, and which share of the leg lies before it. */
export function nearestOnLeg(point: Point, from: Point, to: Point) {
  const [north, east] = [to.latitude - from.latitude, to.longitude - from.longitude];
  const along =
    (point.latitude - from.latitude) * north + (point.longitude - from.longitude) * east;
  // A leg without length has its one point.
  const share = Math.min(Math.max(along / (north ** 2 + east ** 2) || 0, 0), 1);
  const place = between(from, to, share);
  return {point: place, share, metres: metres(point, place)};
}

/**
 * The points of an encoded polyline, with five decimals or, from some services, six. A text that was cut
 * off gives the points before the cut.
 */
export function decodeLine(text: string, precision: 5 | 6 = 5): Point[] {
  const points: Point[] = [];
  const parts = 10 ** precision;
  let [north, east, at] = [0, 0, 0];
  const readChange = () => {
    let [value, weight, digit] = [0, 1, 0];
    do {
      digit = text.charCodeAt(at++) - 63;
      value += (digit % 32) * weight;
      weight *= 32;
    } while (digit >= 32);
    return value % 2 === 0 ? value / 2 : -(value + 1) / 2;
  };
  while (at < text.length) {
    north += readChange();
    east += readChange();
    if (!Number.isNaN(north + east)) {
      points.push({latitude: north / parts, longitude: east / parts});
    }
  }
  return points;
}

const CODE_DIGITS = '23456789CFGHJMPQRVWX';

/** The plus code of a point (an Open Location Code), with its usual ten digits. */
export function plusCode({latitude, longitude}: Point): string {
  // Counted in steps of 1/8000 degree; the sixth decimal takes the error of the multiplication away.
  const steps = (degrees: number) => Math.floor(Number((degrees * 8000).toFixed(6)));
  let north = steps(Math.min(latitude + 90, 180 - 1 / 8000));
  let east = steps((longitude + 540) % 360);
  let code = '';
  for (let pair = 0; pair < 5; pair++) {
    const [first, second] = [CODE_DIGITS.charAt(north % 20), CODE_DIGITS.charAt(east % 20)];
    code = `${first}${second}${pair === 1 ? '+' : ''}${code}`;
    north = Math.floor(north / 20);
    east = Math.floor(east / 20);
  }
  return code;
}
