import {AREAS, DEFAULT_POINT} from '@dev-backend/town/areas';
import {driverIdFor} from '@dev-backend/town/drivers';
import {metresOf, wayBetween} from '@dev-backend/town/ways';
import {now, recordsOf, type World} from '@dev-backend/world';

import {TripStatus} from '@/constants/trip';
import type {Point} from '@/records/common';

import {type TownTrip, TRIP_SECONDS} from './tripClock';

const DAY = 86_400_000;
const FIRST_NUMBER = 7001;

/** For the plainest class of car. */
export const baseFare = (pickUp: Point, dropOff: Point) =>
  Math.round((8 + (2.2 * metresOf(wayBetween(pickUp, dropOff))) / 1000) * 100) / 100;

type NewTrip = Pick<TownTrip, 'customer_id' | 'pickUp' | 'dropOff'> & Partial<Omit<TownTrip, 'id'>>;

const newTrip = (number: number, time: number, wanted: NewTrip): TownTrip => ({
  id: String(number),
  driver_id: driverIdFor(number),
  fare: baseFare(wanted.pickUp, wanted.dropOff),
  payment_method: 'cash',
  requested_at: time,
  cancelled: null,
  ...wanted,
});

function centreOf(area: number): Point {
  const {latitude, longitude} = AREAS.find(({id}) => id === area) ?? DEFAULT_POINT;
  return {latitude, longitude};
}

/** From area to area, oldest first. */
const PAST_RIDES = [
  [2, 7],
  [7, 2],
  [1, 4],
  [2, 3],
  [5, 1],
  [2, 1],
] as const;

/** The ride of customer 151 begins at the moment when a world's trips are first asked for. */
export const tripsIn = recordsOf('trips', (world): Record<string, TownTrip> => {
  const time = now(world).getTime();
  const past = PAST_RIDES.map(([from, to], index): NewTrip => {
    const requested_at = time - Math.round((PAST_RIDES.length - index) * 4.3 * DAY);
    const status = TripStatus.CANCELED_RIDER;
    const cancelled = {at: requested_at + 10_000, status, reason_id: 2};
    return {
      customer_id: 102,
      pickUp: centreOf(from),
      dropOff: centreOf(to),
      requested_at,
      cancelled: index === 2 ? cancelled : null,
    };
  });
  const underWay: NewTrip = {
    customer_id: 151,
    pickUp: centreOf(1),
    dropOff: centreOf(2),
    requested_at: time - TRIP_SECONDS.pickedUp * 1000,
  };
  const trips = [...past, underWay].map((trip, index) => newTrip(FIRST_NUMBER + index, time, trip));
  return Object.fromEntries(trips.map(trip => [trip.id, trip]));
});

/** Newest first. */
export const tripsOf = (world: World, customer_id: number): TownTrip[] =>
  Object.values(tripsIn(world))
    .filter(trip => trip.customer_id === customer_id)
    .sort((one, other) => other.requested_at - one.requested_at);

/** The ids that priced rides were given, so that no two of them share one. */
const promisedIdsIn = recordsOf('promisedTripIds', (): {last: number} => ({last: 0}));

/** The id under which a ride will be booked: its payment page has to name it before it exists. */
export function nextTripId(world: World): number {
  const promised = promisedIdsIn(world);
  promised.last =
    Math.max(FIRST_NUMBER - 1, promised.last, ...Object.keys(tripsIn(world)).map(Number)) + 1;
  return promised.last;
}

/** Makes a trip, which runs from now on. */
export function bookTrip(world: World, wanted: NewTrip, number = nextTripId(world)): TownTrip {
  const trips = tripsIn(world);
  const trip = newTrip(number, now(world).getTime(), wanted);
  trips[trip.id] = trip;
  return trip;
}

export function cancelTrip(world: World, trip: TownTrip, status = TripStatus.CANCELED_RIDER) {
  trip.cancelled ??= {at: now(world).getTime(), status};
}
