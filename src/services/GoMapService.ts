import type {Point} from '@/records/common';
import {bearing, between, decodeLine, metres, nearestOnLeg} from '@/utils/geo';

type RoutePlace = {
  snappedPoint: Point;
  segmentIndex: number;
  /** The share of that leg which lies before the place. */
  segmentProgress: number;
  deviationMeters: number;
};

type Deviation = {isOffRoute: boolean; shouldReroute: boolean; offRoutePoints: Point[]};

/** A line on a map, with points that can be read and replaced. */
type DrawnLine = {points: Point[]};

/** Between two positions farther apart, a car is not seen driving. */
const FAR_JUMP_METRES = 5000;
const [SHORTEST_GLIDE_MS, LONGEST_GLIDE_MS] = [500, 3000];
/** Metres a second: of a car that does not tell its speed, and the least that is believed. */
const [USUAL_SPEED, LEAST_SPEED] = [2, 0.5];
/** Degrees, for two points that are one. */
const LEAST_SPAN = 0.01;

/** The geometry of a trip that is followed. There is one such trip, so it also remembers a driver's stray. */
export const GoMapService = {
  /** So far beside the route a driver has left it. */
  OFF_ROUTE_METERS: 10,
  /** So long they have to stay away until a new route is asked for. */
  OFF_ROUTE_SECONDS: 3,
  RAW_TRAIL_DECIM_M: 5,
  offRouteSince: null as number | null,
  offRouteActive: false,
  offRoutePoints: [] as Point[],

  distance: (latitude1: number, longitude1: number, latitude2: number, longitude2: number) =>
    metres(
      {latitude: latitude1, longitude: longitude1},
      {latitude: latitude2, longitude: longitude2},
    ),
  haversine: metres,

  closestPointOnSegment(point: Point, start: Point, end: Point) {
    const {share, metres: distance, ...nearest} = nearestOnLeg(point, start, end);
    return {point: nearest.point, progress: share, distance};
  },

  /** Of legs equally near the first one counts. A route of one point is that point. */
  projectOnRoute(point: Point, route: readonly Point[]): RoutePlace {
    let place: RoutePlace = {
      snappedPoint: route[0] ?? point,
      segmentIndex: 0,
      segmentProgress: 0,
      deviationMeters: 0,
    };
    for (const [index, end] of route.slice(1).entries()) {
      const found = nearestOnLeg(point, route[index] ?? end, end);
      if (index === 0 || found.metres < place.deviationMeters) {
        place = {
          snappedPoint: found.point,
          segmentIndex: index,
          segmentProgress: found.share,
          deviationMeters: found.metres,
        };
      }
    }
    return place;
  },

  appendDeviationPoint(point: Point) {
    const last = GoMapService.offRoutePoints.at(-1);
    GoMapService.offRouteActive = true;
    if (!last || metres(last, point) >= GoMapService.RAW_TRAIL_DECIM_M) {
      GoMapService.offRoutePoints.push(point);
    }
  },
  clearDeviationPaths() {
    GoMapService.offRouteActive = false;
    GoMapService.offRoutePoints = [];
  },

  /** Whether a driver so many metres beside the route has left it, and whether it is time for a new one. */
  handleDeviation(point: Point, deviationMeters: number): Deviation {
    const now = Date.now();
    if (!(deviationMeters >= GoMapService.OFF_ROUTE_METERS)) {
      GoMapService.resetDeviationState();
      return {isOffRoute: false, shouldReroute: false, offRoutePoints: []};
    }
    GoMapService.appendDeviationPoint(point);
    const since = GoMapService.offRouteSince;
    const shouldReroute = since !== null && now - since >= GoMapService.OFF_ROUTE_SECONDS * 1000;
    GoMapService.offRouteSince = shouldReroute ? null : (since ?? now);
    return {isOffRoute: true, shouldReroute, offRoutePoints: [...GoMapService.offRoutePoints]};
  },

  /** The route from where this point lies on it. */
  clipPolyline(route: Point[], point: Point): Point[] {
    if (route.length < 2) {
      return route;
    }
    const {snappedPoint, segmentIndex} = GoMapService.projectOnRoute(point, route);
    return [snappedPoint, ...route.slice(segmentIndex + 1)];
  },
  /** The same for two lines on a map: the second one gets what is left of the first. */
  handleDeviationLegacy(index: number, share: number, source?: DrawnLine, target?: DrawnLine) {
    if (!source || !target || source.points.length < 2) {
      return [];
    }
    const [from, to] = [source.points[index], source.points[index + 1]];
    const rest = source.points.slice(index + 1);
    target.points = from && to ? [between(from, to, share), ...rest] : rest;
    return target.points;
  },

  getRotation: bearing,
  decodePolyline6: (text?: string | null) => decodeLine(text ?? '', 6),
  decodePolyline5: (text?: string | null) => decodeLine(text ?? '', 5),

  /** How long a car glides to its new place, in milliseconds; 0 when it has hardly moved. */
  calculateMovingDuration(point: Point, previous: Point, speed?: number): number {
    const way = metres(previous, point);
    if (way < 1) {
      return 0;
    }
    if (way > FAR_JUMP_METRES) {
      return SHORTEST_GLIDE_MS;
    }
    const time = (way / (speed && speed > LEAST_SPEED ? speed : USUAL_SPEED)) * 1000;
    return Math.min(Math.max(time, SHORTEST_GLIDE_MS), LONGEST_GLIDE_MS);
  },

  resetDeviationState() {
    GoMapService.offRouteSince = null;
    GoMapService.clearDeviationPaths();
  },
  getDeviationState: () => ({
    isActive: GoMapService.offRouteActive,
    points: [...GoMapService.offRoutePoints],
    timeSinceStart:
      GoMapService.offRouteSince === null ? null : Date.now() - GoMapService.offRouteSince,
  }),
  configureDeviation(settings: {
    offRouteMeters?: number;
    offRouteSeconds?: number;
    trailDecimationMeters?: number;
  }) {
    GoMapService.OFF_ROUTE_METERS = settings.offRouteMeters ?? GoMapService.OFF_ROUTE_METERS;
    GoMapService.OFF_ROUTE_SECONDS = settings.offRouteSeconds ?? GoMapService.OFF_ROUTE_SECONDS;
    GoMapService.RAW_TRAIL_DECIM_M =
      settings.trailDecimationMeters ?? GoMapService.RAW_TRAIL_DECIM_M;
  },

  /** The part of the map that shows both points. */
  getInitialRegion(one?: Point | null, other?: Point | null) {
    if (!one || !other) {
      return null;
    }
    return {
      ...between(one, other, 0.5),
      latitudeDelta: 2 * Math.abs(one.latitude - other.latitude) || LEAST_SPAN,
      longitudeDelta: 2 * Math.abs(one.longitude - other.longitude) || LEAST_SPAN,
    };
  },
};
