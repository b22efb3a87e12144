import type {Point} from '@/records/common';
import {nearestPoint} from '@/utils/geo';

/** `minDistance` is in metres. Of equals the first point is the nearest. */
function findNearestPoint(latitude: number, longitude: number, points: Point[] = []) {
  const found = nearestPoint(points, {latitude, longitude});
  return {
    nearestPoint: found?.point ?? null,
    nearestPointIndex: found ? points.indexOf(found.point) : null,
    minDistance: found ? found.distance * 1000 : Number.MAX_VALUE,
  };
}

const USUAL_STRAY_METRES = 250;

/** The route without what lies behind the driver; nothing when the driver has left it. */
export function followRoute(route: Point[], driver: Point, PolylineRefresh?: number) {
  const {nearestPointIndex, minDistance} = findNearestPoint(
    driver.latitude,
    driver.longitude,
    route,
  );
  if (minDistance > (PolylineRefresh || USUAL_STRAY_METRES)) {
    return undefined;
  }
  return nearestPointIndex ? [driver, ...route.slice(nearestPointIndex)] : route;
}
