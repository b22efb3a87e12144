import {Hono} from 'hono';

import {readNumber, readText, type TownEnv} from '@dev-backend/asked';
import {diceOf} from '@dev-backend/pictures/dice';
import {refuse} from '@dev-backend/refuse';
import {serveCustomer} from '@dev-backend/serve';
import {distance, TOWN} from '@dev-backend/town/areas';
import {findDriver} from '@dev-backend/town/drivers';
import {alongWay, METRES_A_SECOND, metresOf, type OnWay, wayBetween} from '@dev-backend/town/ways';
import {now} from '@dev-backend/world';

import type {Point} from '@/records/common';
import {driverPingGet, nearbyCarsGet} from '@/records/routes/rides';

import {tripCar} from './tripClock';
import {tripsIn} from './trips';

export const carRoutes = new Hono<TownEnv>();

const CARS = 24;

/** Each car goes round between three corners of the town, and starts at its own moment. */
const ROUNDS = Array.from({length: CARS}, (_, index) => {
  const {between} = diceOf(`car ${index}`);
  const corner = (): Point => ({
    latitude: between(TOWN.south + 0.03, TOWN.north - 0.02),
    longitude: between(TOWN.west + 0.03, TOWN.east - 0.02),
  });
  const corners = [corner(), corner(), corner()] as const;
  const way = [
    ...wayBetween(corners[0], corners[1]),
    ...wayBetween(corners[1], corners[2]),
    ...wayBetween(corners[2], corners[0]),
  ];
  return {driverId: `d${index + 1}`, way, seconds: metresOf(way) / METRES_A_SECOND};
});

const cruising = ({way, seconds}: (typeof ROUNDS)[number], time: number): OnWay =>
  alongWay(way, ((time / 1000) % seconds) / seconds);

const motionOf = ({heading}: OnWay) => JSON.stringify({heading, speed: METRES_A_SECOND});

serveCustomer(carRoutes, nearbyCarsGet, ({world, fields}) => {
  const time = now(world).getTime();
  const from = {latitude: readNumber(fields.lat) ?? 0, longitude: readNumber(fields.lng) ?? 0};
  const radius = readNumber(fields.radius) ?? 10;
  return {
    vehicles: ROUNDS.map(round => ({driverId: round.driverId, at: cruising(round, time)}))
      .map(car => ({...car, away: distance(from, car.at)}))
      .filter(({away}) => away <= radius)
      .sort((one, other) => one.away - other.away)
      .slice(0, readNumber(fields.limit) ?? 10)
      .map(({driverId, at}) => ({
        driverId,
        latitude: at.latitude,
        longitude: at.longitude,
        location: motionOf(at),
      })),
  };
});

serveCustomer(carRoutes, driverPingGet, ({world, fields}, context) => {
  const driverId = readText(fields.driverId);
  const time = now(world).getTime();
  const trip = Object.values(tripsIn(world)).findLast(
    one => one.driver_id === driverId && tripCar(one, time),
  );
  const round = ROUNDS.find(one => one.driverId === driverId);
  const at = (trip && tripCar(trip, time)) ?? (round && cruising(round, time));
  return at && findDriver(driverId)
    ? {location: {lat: at.latitude, lon: at.longitude, location: motionOf(at)}}
    : refuse(context, 404, ['This driver is not known.', 'هذا السائق غير معروف.']);
});
