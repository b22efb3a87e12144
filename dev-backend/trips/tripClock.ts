import {FAR_AREA, nearestArea} from '@dev-backend/town/areas';
import {LANES, placeInPlan, placeOnMap} from '@dev-backend/town/streets';
import {alongWay, METRES_A_SECOND, metresOf, type OnWay, wayBetween} from '@dev-backend/town/ways';

import {hasStream, TripEvents, TripStatus} from '@/constants/trip';
import type {Point} from '@/records/common';

import {VEHICLES} from './vehicles';

/** Holds only what was decided, and when. The status follows from it and the time. */
export type TownTrip = {
  id: string;
  customer_id: number;
  driver_id: string;
  pickUp: Point;
  dropOff: Point;
  /** What the customer calls the two places. */
  names?: {pickUp: string; dropOff: string};
  fare: number;
  payment_method: string;
  /** What the wallet has paid of a ride whose rest is due in cash. */
  wallet_share?: number;
  /** Milliseconds of the world's clock. */
  requested_at: number;
  cancelled: {at: number; status: TripStatus; reason_id?: number; fee?: number} | null;
  /** A class of `vehicles.ts`. */
  vehicle_id?: string;
  /** Somebody else who rides. */
  recipient?: string;
  rating?: number;
  tip?: number;
};

/** Seconds after the request. */
export const TRIP_SECONDS = {
  created: 2,
  accepted: 15,
  approaching: 45,
  atPickUp: 60,
  pickedUp: 75,
  detour: 120,
  atDropOff: 195,
  completed: 210,
};
const {created, accepted, approaching, atPickUp, pickedUp, detour, atDropOff, completed} =
  TRIP_SECONDS;
const DETOUR_SECONDS = 10;

const STATUSES = [
  [created, TripStatus.CREATED],
  [accepted, TripStatus.ACCEPTED],
  [atPickUp, TripStatus.ARRIVED_AT_PICKUP],
  [pickedUp, TripStatus.IN_PROGRESS],
  [atDropOff, TripStatus.ARRIVED_AT_DROP_OFF],
  [completed, TripStatus.COMPLETED],
] as const;

const EVENTS = [
  [created, TripEvents.TRIP_REQUESTED],
  [accepted, TripEvents.TRIP_ASSIGNED],
  [approaching, TripEvents.DRIVER_APPROACHING_PICKUP],
  [pickedUp, TripEvents.TRIP_PICKEDUP],
  [completed, TripEvents.TRIP_COMPLETED],
] as const;

const findsNoDriver = ({dropOff}: TownTrip) => nearestArea(dropOff).id === FAR_AREA;

/** A cancelled trip stands still. */
const secondOf = ({requested_at, cancelled}: TownTrip, time: number) =>
  (Math.min(time, cancelled?.at ?? Infinity) - requested_at) / 1000;

export function tripStatus(trip: TownTrip, time: number): TripStatus {
  if (trip.cancelled && trip.cancelled.at <= time) {
    return trip.cancelled.status;
  }
  const second = secondOf(trip, time);
  if (second >= accepted && findsNoDriver(trip)) {
    return TripStatus.DRIVER_NOT_FOUND;
  }
  return STATUSES.findLast(([from]) => from <= second)?.[1] ?? TripStatus.REQUESTED;
}

/** How a ride ends that nobody drives, though its customer has not called it off: it costs nothing. */
export const UNDRIVEN = [
  TripStatus.DRIVER_NOT_FOUND,
  TripStatus.CANCELED_DRIVER,
  TripStatus.SYSTEM_CANCELLED,
  TripStatus.EXPIRED,
];

export const isActiveTrip = (trip: TownTrip, time: number) =>
  hasStream('routeUpdate', tripStatus(trip, time));

/** The latest event; nothing before the first. */
export function tripEvent(trip: TownTrip, time: number): TripEvents | undefined {
  const second = Math.min(secondOf(trip, time), findsNoDriver(trip) ? created : Infinity);
  return EVENTS.findLast(([from]) => from <= second)?.[1];
}

/** Counts the changes of status and the events so far, so it grows whenever the trip has news. */
export const tripVersion = (trip: TownTrip, time: number): number => {
  const second = Math.min(secondOf(trip, time), findsNoDriver(trip) ? accepted : Infinity);
  const moments = new Set([...STATUSES, ...EVENTS].map(([from]) => from));
  const isCancelled = trip.cancelled !== null && trip.cancelled.at <= time;
  return [...moments].filter(from => from <= second).length + Number(isCancelled);
};

/** The place so many lanes east and north of a point. */
function lanesFrom(point: Point, east: number, north: number): Point {
  const {x, y} = placeInPlan(point);
  return placeOnMap(x + east / LANES, y + north / LANES);
}

/** The car's way to the pick-up, as long as its class was offered with. */
function wayToPickUp({pickUp, vehicle_id}: TownTrip): Point[] {
  const {eta} = VEHICLES.find(({id}) => id === vehicle_id) ?? VEHICLES[0];
  // It comes from the west, where there is land everywhere.
  const way = wayBetween(lanesFrom(pickUp, -16, 10), pickUp);
  const {leg, latitude, longitude} = alongWay(
    way,
    1 - (eta * 60 * METRES_A_SECOND) / metresOf(way),
  );
  return [{latitude, longitude}, ...way.slice(leg + 1)];
}

/** The way that the map shows: the car's to the pick-up while it comes, else the ride itself. */
export function tripWay(trip: TownTrip, time: number): Point[] {
  const second = secondOf(trip, time);
  return second >= accepted && second < pickedUp && !findsNoDriver(trip)
    ? wayToPickUp(trip)
    : wayBetween(trip.pickUp, trip.dropOff);
}

export type TripCar = OnWay & {
  /** Metres a second, and seconds to the next stop, as in real traffic. */
  speed: number;
  eta_s: number;
};

/** Null while the trip has no driver, and once it has ended. */
export function tripCar(trip: TownTrip, time: number): TripCar | null {
  const second = secondOf(trip, time);
  if (second < accepted || !isActiveTrip(trip, time)) {
    return null;
  }
  const [from, to] = second < pickedUp ? [accepted, atPickUp] : [pickedUp, atDropOff];
  const place = alongWay(tripWay(trip, time), (second - from) / (to - from));
  const isOnDetour = second >= detour && second < detour + DETOUR_SECONDS;
  return {
    ...place,
    // One street beside the way, whichever direction it runs in: the app has to ask for a new route.
    ...(isOnDetour && lanesFrom(place, -1, 1)),
    speed: second < to ? METRES_A_SECOND : 0,
    eta_s: Math.round(place.remaining_m / METRES_A_SECOND),
  };
}
