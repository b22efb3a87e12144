import {Hono} from 'hono';

import {type Asked, readNumber, readText, type TownEnv} from '@dev-backend/asked';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {nearestArea} from '@dev-backend/town/areas';
import {findDriver} from '@dev-backend/town/drivers';
import {tilePicture} from '@dev-backend/town/pictures';
import {say, type Words} from '@dev-backend/words';
import {now} from '@dev-backend/world';

import {TripStatus} from '@/constants/trip';
import type {rideTripSummary} from '@/records/rideHistory';
import {ridesHistoryGet, tripEtaGet} from '@/records/routes/rideHistory';
import type {Sent} from '@/records/shape';

import {isActiveTrip, type TownTrip, tripCar, tripStatus} from './tripClock';
import {tripsOf} from './trips';

export const tripHistoryRoutes = new Hono<TownEnv>();

const SEARCHING = ['Finding your driver', 'نبحث عن سائق'] as const;
const CANCELLED = ['Cancelled', 'ملغاة'] as const;

const STATUS_TEXTS: Record<TripStatus, Words> = {
  [TripStatus.REQUESTED]: SEARCHING,
  [TripStatus.CREATED]: SEARCHING,
  [TripStatus.ACCEPTED]: ['Your driver is coming', 'السائق في الطريق إليك'],
  [TripStatus.ARRIVED_AT_PICKUP]: ['Your driver is here', 'وصل السائق'],
  [TripStatus.IN_PROGRESS]: ['On the way', 'في الطريق'],
  [TripStatus.ARRIVED_AT_DROP_OFF]: ['You have arrived', 'لقد وصلت'],
  [TripStatus.COMPLETED]: ['Completed', 'مكتملة'],
  [TripStatus.CANCELED_RIDER]: CANCELLED,
  [TripStatus.CANCELED_DRIVER]: CANCELLED,
  [TripStatus.SYSTEM_CANCELLED]: CANCELLED,
  [TripStatus.EXPIRED]: ['Expired', 'منتهية'],
  [TripStatus.DRIVER_NOT_FOUND]: ['No driver found', 'لم نجد سائقاً'],
};

function summaryOf(trip: TownTrip, asked: Asked): Sent<typeof rideTripSummary> {
  const {world} = asked;
  const time = now(world).getTime();
  const progress = tripStatus(trip, time);
  const hasDriver = tripCar(trip, time) !== null || progress === TripStatus.COMPLETED;
  const driver = hasDriver ? findDriver(trip.driver_id) : undefined;
  const address = trip.names?.dropOff || say(nearestArea(trip.dropOff).name, asked);
  const takesPlace = isActiveTrip(trip, time) || progress === TripStatus.COMPLETED;
  return {
    id: trip.id,
    status: {progress, text: say(STATUS_TEXTS[progress], asked)},
    imageUrl: tilePicture(asked, '🚕'),
    driver: driver && {
      name: say(driver.name, asked),
      make: driver.car.make,
      model: driver.car.model,
    },
    dropOff: {address},
    title: takesPlace ? say(['Ride', 'مشوار'], asked) : say(STATUS_TEXTS[progress], asked),
    description: address,
    totalFare: (takesPlace ? trip.fare : trip.cancelled?.fee)?.toFixed(2),
    createdAt: new Date(trip.requested_at).toISOString(),
  };
}

serveCustomer(tripHistoryRoutes, ridesHistoryGet, asked => {
  const {world, account, fields} = asked;
  const time = now(world).getTime();
  const trips = tripsOf(world, account.id);
  const limit = readNumber(fields.limit) ?? 50;
  const start = ((readNumber(fields.page) ?? 1) - 1) * limit;
  return {
    activeTrips: trips.filter(trip => isActiveTrip(trip, time)).map(trip => summaryOf(trip, asked)),
    completedTrips: trips
      .filter(trip => !isActiveTrip(trip, time))
      .slice(start, start + limit)
      .map(trip => summaryOf(trip, asked)),
  };
});

serveCustomer(tripHistoryRoutes, tripEtaGet, ({world, account, fields}, context) => {
  const trip = tripsOf(world, account.id).find(({id}) => id === readText(fields.tripId));
  return trip
    ? {eta_s: tripCar(trip, now(world).getTime())?.eta_s ?? null}
    : refuse(context, 404, ['This trip does not exist.', 'هذه الرحلة غير موجودة.']);
});
