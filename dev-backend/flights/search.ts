import {readNumber, readText} from '@dev-backend/asked';

import type {Params} from '@/records/common';
import {isRecord} from '@/records/shape';

import {type Airport, findAirport} from './airports';

const CLASSES = ['Economy', 'Business'] as const;

export type Search = {
  from: Airport;
  to: Airport;
  /** Days; `back` is missing on a one-way trip. */
  out: string;
  back?: string;
  adults: number;
  children: number;
  infants: number;
  cabin: (typeof CLASSES)[number];
};

const DAY = /^\d{4}-\d{2}-\d{2}$/;
const MOST_TRAVELLERS = 9;

const isSound = ({from, to, out, back = out, adults, children, infants}: Search) =>
  from !== to &&
  DAY.test(out) &&
  DAY.test(back) &&
  back >= out &&
  adults >= 1 &&
  infants <= adults &&
  adults + children + infants <= MOST_TRAVELLERS;

/** Null for a search that finds nothing to fly. */
export function readSearch(fields: Params): Search | null {
  const legs = (Array.isArray(fields.flight_info) ? fields.flight_info : []).filter(isRecord);
  const [first = {}, second] = legs;
  const [from, to] = [findAirport(first.origin), findAirport(first.destination)];
  const isReturn = fields.route_type === 'return' && second !== undefined;
  if (!from || !to || (fields.route_type === 'return' && !second)) {
    return null;
  }
  const search: Search = {
    from,
    to,
    out: readText(first.departure_date).slice(0, 10),
    ...(isReturn && {back: readText(second.departure_date).slice(0, 10)}),
    adults: readNumber(fields.adults) ?? 1,
    children: readNumber(fields.children) ?? 0,
    infants: readNumber(fields.infants) ?? 0,
    cabin: CLASSES.find(one => one === fields.cabin_type) ?? 'Economy',
  };
  return isSound(search) ? search : null;
}

/** Names a search whole, so that an offer can be made again from its id alone. */
export const codeOf = ({from, to, out, back = '', adults, children, infants, cabin}: Search) =>
  [from.code, to.code, out, back, `${adults}-${children}-${infants}`, cabin].join('_');

export function searchOf(code: string): Search | null {
  const [from, to, out = '', back, travellers = '', cabin] = code.split('_');
  const [adults, children, infants] = travellers.split('-');
  return readSearch({
    flight_info: [
      {origin: from, destination: to, departure_date: out},
      ...(back ? [{origin: to, destination: from, departure_date: back}] : []),
    ],
    route_type: back ? 'return' : 'oneway',
    cabin_type: cabin,
    adults,
    children,
    infants,
  });
}
