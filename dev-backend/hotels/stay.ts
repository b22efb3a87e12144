import {readNumber, readText} from '@dev-backend/asked';

import type {Params, Point} from '@/records/common';
import {isRecord} from '@/records/shape';

import type {TownHotel} from './hotels';

export type Guests = {adults: number; children: number; ages?: number[]};
export type Stay = {checkIn: string; checkOut: string; nights: number; rooms: Guests[]};

const DAY = 86_400_000;
const MOST_NIGHTS = 30;

/** Null for days that are no stay. */
export function readStay(fields: Params): Stay | null {
  const [checkIn, checkOut] = [readText(fields.checkInDate), readText(fields.checkOutDate)];
  const nights = Math.round((Date.parse(checkOut) - Date.parse(checkIn)) / DAY);
  const rooms = (Array.isArray(fields.occupancies) ? fields.occupancies : [])
    .filter(isRecord)
    .map(room => ({
      adults: readNumber(room.numOfAdults) ?? 1,
      children: readNumber(room.numOfChildren) ?? 0,
      ages: Array.isArray(room.childAges) ? room.childAges.map(Number) : [],
    }));
  return nights >= 1 && nights <= MOST_NIGHTS && rooms.length > 0
    ? {checkIn, checkOut, nights, rooms}
    : null;
}

/** Where a search looks: the destination's point, if it names one. */
export function readDestination(fields: Params, otherwise: Point): Point {
  const place = isRecord(fields.suggestion) ? fields.suggestion : {};
  const [latitude, longitude] = [readNumber(place.lat), readNumber(place.long)];
  return latitude && longitude ? {latitude, longitude} : otherwise;
}

/** Two adults pay the room's price, each further guest a part of it. */
const weightOf = ({adults, children}: Guests) =>
  1 + Math.max(adults - 2, 0) * 0.3 + children * 0.12 - (adults === 1 ? 0.1 : 0);

/** Of the plainest rooms, for the whole stay. */
export const priceOf = ({price, discount}: TownHotel, {nights, rooms}: Stay) =>
  Math.round(
    price * (1 - discount / 100) * nights * rooms.reduce((sum, room) => sum + weightOf(room), 0),
  );
