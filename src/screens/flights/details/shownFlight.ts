import type {Fare, FlightOffer, FlightPayment, FlightStop, Leg, SubSegment} from '@/records/flight';
import {isSameId} from '@/records/shape';

type Candidates = {
  flight?: FlightOffer | null;
  verifyFlightData?: FlightOffer | null;
  verifyPaymentData?: FlightPayment | null;
};

const hasSubSegments = ({sub_segments}: Leg) => (sub_segments?.length ?? 0) > 1;

/**
 * What the checks say of this flight is fresher than the offer, and one that names every single
 * flight tells most. The checks of another flight do not count.
 */
export function chooseFlight(given: Candidates): FlightOffer | undefined {
  const {flight, verifyFlightData, verifyPaymentData} = given;
  const candidates = [verifyFlightData, verifyPaymentData?.flight, flight].flatMap(one =>
    one && (!flight || isSameId(one.id, flight.id)) ? one : [],
  );
  return candidates.find(one => one.itinerary.segments.some(hasSubSegments)) ?? candidates[0];
}

export type Block = {
  dep: Partial<FlightStop>;
  arr: Partial<FlightStop>;
  airlineData: SubSegment['airline'];
  cabinData?: Fare | null;
  duration?: string;
  aircraftType?: string;
  /** Where the customer changes planes after this flight, and how long that takes. */
  connection?: {city: string; time: string};
};

type Shown = {blocks: Block[]; total?: string};

/** A leg as its single flights; a change is told by those, or by the stop alone. */
export function blocksOf(
  leg: Leg,
  flight: Partial<Pick<FlightOffer, 'summary' | 'cabins'>> = {},
  cabin?: Fare | null,
): Shown {
  const {departure, arrival, airline, aircraft_type, layover, connections, sub_segments} = leg;
  const whole = flight.summary?.total_duration?.text;
  if (sub_segments && hasSubSegments(leg)) {
    return {
      blocks: sub_segments.map((part, index): Block => {
        const isLast = index === sub_segments.length - 1;
        const change = (!isLast && connections?.[index]) || undefined;
        return {
          dep: part.departure ?? (index === 0 ? departure : {}),
          arr: part.arrival ?? (isLast ? arrival : {}),
          airlineData:
            part.airline.name || part.airline.code
              ? part.airline
              : {...airline, flight_number: part.airline.flight_number ?? airline.flight_number},
          cabinData: cabin ?? flight.cabins?.[0],
          duration: part.flight_duration,
          aircraftType: part.aircraft_type,
          connection: change && {city: change.city, time: change.duration?.text ?? ''},
        };
      }),
      total: leg.flight_duration,
    };
  }
  const flown = {airlineData: airline, cabinData: cabin, aircraftType: aircraft_type};
  if (!layover?.is_stop) {
    return {
      blocks: [{...flown, dep: departure, arr: arrival, duration: leg.flight_duration || whole}],
    };
  }
  const stop = {
    airport: layover.airport,
    airport_name: layover.airport_name,
    city: layover.city,
  };
  return {
    blocks: [
      {
        ...flown,
        dep: departure,
        arr: stop,
        connection: {city: layover.city, time: layover.duration?.text ?? ''},
      },
      {...flown, dep: stop, arr: arrival},
    ],
    total: leg.flight_duration || whole || '',
  };
}
