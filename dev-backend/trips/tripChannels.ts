import {readText} from '@dev-backend/asked';
import {feed} from '@dev-backend/live/channel';
import {every} from '@dev-backend/live/watch';
import {encodePolyline, METRES_A_SECOND, metresOf} from '@dev-backend/town/ways';

import {projectGoQueries} from '@/records/live';

import {tripCar, tripEvent, tripVersion, tripWay} from './tripClock';
import {tripsIn} from './trips';

const {SUB_LOCATION, SUB_PROGRESS, SUB_ROUTE} = projectGoQueries;

export const tripLocations = feed(SUB_LOCATION, (world, time, variables) => {
  const driverId = readText(variables.driverId);
  const trip = Object.values(tripsIn(world)).findLast(
    one => one.driver_id === driverId && tripCar(one, time),
  );
  const at = every(2, time, trip?.requested_at ?? 0);
  const car = trip && tripCar(trip, at);
  if (!trip || !car) {
    return undefined;
  }
  const {latitude, longitude, heading, speed} = car;
  return {
    driverId,
    tripId: trip.id,
    latitude,
    longitude,
    heading,
    speed,
    timestamp: Math.floor(at / 1000),
  };
});

export const tripProgress = feed(SUB_PROGRESS, (world, time, {tripId}) => {
  const trip = tripsIn(world)[readText(tripId)];
  const at = every(5, time, trip?.requested_at ?? 0);
  const car = trip && tripCar(trip, at);
  if (!trip || !car) {
    return undefined;
  }
  return {
    tripId: trip.id,
    ver: tripVersion(trip, at),
    idx: car.leg,
    frac: car.part,
    remaining_m: car.remaining_m,
    eta_s: car.eta_s,
    lat: car.latitude,
    lon: car.longitude,
    heading: car.heading,
    ts: Math.floor(at / 1000),
  };
});

export const tripRoutes = feed(SUB_ROUTE, (world, time, {tripId}) => {
  const trip = tripsIn(world)[readText(tripId)];
  const status = trip && tripEvent(trip, time);
  if (!trip || !status) {
    return undefined;
  }
  const way = tripWay(trip, time);
  return {
    tripId: trip.id,
    version: tripVersion(trip, time),
    polyline6: encodePolyline(way, 6),
    status,
    distance_m: Math.round(metresOf(way)),
    duration_m: Math.ceil(metresOf(way) / METRES_A_SECOND / 60),
  };
});
