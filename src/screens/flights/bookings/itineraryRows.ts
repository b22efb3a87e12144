import type {BookedEnd, FlightBooking, Leg} from '@/records/flight';

export type ItineraryRow = {
  departure: BookedEnd;
  arrival: BookedEnd;
  duration: string;
  /** How often it stops; words where the booking has only those. */
  stops: number | string | undefined;
  airline: {code?: string; logo_url?: string};
  flightNumber?: string;
};

type Direction = 'outbound' | 'inbound';

const stopsOf = ({stops_count, stop_count, stops}: Leg) => stops_count ?? stop_count ?? stops;

/** The first that says who it is. */
const airlineOf = (...named: (ItineraryRow['airline'] | undefined)[]) =>
  named.find(one => one?.code || one?.logo_url) ?? {};

/** Older bookings name their flights at other places. */
export const legsOf = (booking: FlightBooking): Leg[] =>
  booking.segments ??
  booking.legs ??
  booking.itinerary?.segments ??
  booking.flight?.itinerary?.segments ??
  [];

const sumStops = (legs: Leg[]) => {
  const known = legs.map(stopsOf).filter(stops => stops !== undefined);
  return known.length > 0 ? known.reduce((sum, stops) => sum + stops, 0) : undefined;
};

/** The flights of each way. Without a direction, the first half of several leads there, the rest back. */
function waysOf(legs: Leg[]): Leg[][] {
  const towards = (direction: Direction) => legs.filter(leg => leg.direction === direction);
  const [out, back] = [towards('outbound'), towards('inbound')];
  if (out.length + back.length === legs.length) {
    return [out, back].filter(way => way.length > 0);
  }
  const half = Math.ceil(legs.length / 2);
  return [legs.slice(0, half), legs.slice(half)];
}

function flatReturn(booking: FlightBooking): ItineraryRow[] | undefined {
  const {outbound_departure, outbound_departure_time} = booking;
  const {inbound_departure, inbound_departure_time} = booking;
  if (
    !(outbound_departure ?? outbound_departure_time) ||
    !(inbound_departure ?? inbound_departure_time)
  ) {
    return undefined;
  }
  const endAt = (direction: Direction, end: 'departure' | 'arrival'): BookedEnd =>
    booking[`${direction}_${end}`] ?? {
      time: booking[`${direction}_${end}_time`],
      airport: booking[`${direction}_${end}_code`],
    };
  return (['outbound', 'inbound'] as const).map(direction => ({
    departure: endAt(direction, 'departure'),
    arrival: endAt(direction, 'arrival'),
    duration: booking[`${direction}_duration`] ?? '',
    stops: booking[`${direction}_flight_type`],
    airline: booking.airline ?? booking.summary?.primary_carrier ?? {},
  }));
}

/** The numbers that a booking names beside its flights. */
function flatNumbers(booking: FlightBooking): (string | undefined)[] {
  const {summary, airline} = booking;
  const listed = booking.flight_numbers ?? booking.flightNumbers ?? [];
  const outbound = booking.outbound_flight_number ?? summary?.outbound_flight_number;
  const inbound = booking.inbound_flight_number ?? summary?.inbound_flight_number;
  const single =
    booking.flight_number ??
    booking.flightNumber ??
    airline?.flight_number ??
    airline?.flightNumber;
  return listed.length > 0 ? listed : outbound ? [outbound, inbound] : [single];
}

function singleRow(booking: FlightBooking, leg?: Leg): ItineraryRow {
  const {summary, airline, duration, flight_type} = booking;
  const merge = (own: BookedEnd = {}, other: BookedEnd = {}, last?: string): BookedEnd => ({
    time: own.time || other.time,
    airport: own.airport || own.code || other.airport || last,
  });
  return {
    departure: merge(booking.departure, leg?.departure, summary?.origin),
    arrival: merge(booking.arrival, leg?.arrival, summary?.destination),
    duration: leg?.flight_duration || duration || summary?.total_duration?.text || '',
    stops: (leg && stopsOf(leg)) ?? flight_type,
    airline: airlineOf(leg?.airline, airline, summary?.primary_carrier),
  };
}

/** One row for each way of the trip, whichever form the booking has. */
export function getItineraryRows(booking: FlightBooking): ItineraryRow[] {
  const legs = legsOf(booking);
  const {summary} = booking;
  if (legs.length >= 2) {
    return waysOf(legs).map(way => {
      const [first] = way;
      return {
        departure: first?.departure ?? {},
        arrival: way.at(-1)?.arrival ?? {},
        duration: (way.length === 1 ? first?.flight_duration : summary?.total_duration?.text) ?? '',
        stops: sumStops(way) ?? summary?.stop_count ?? 0,
        airline: airlineOf(first?.airline, summary?.primary_carrier, booking.airline),
        flightNumber: first?.airline.flight_number,
      };
    });
  }
  const [leg] = legs;
  const rows = flatReturn(booking) ?? [singleRow(booking, leg)];
  const own = leg?.airline.flight_number;
  const numbers = own ? [own] : flatNumbers(booking);
  return rows.map((row, at) => ({...row, flightNumber: numbers[at]}));
}
