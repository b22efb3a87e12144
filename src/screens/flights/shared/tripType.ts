import type {FlightOffer, Leg} from '@/records/flight';

/** "return", and what some back ends call it. */
export const isReturnTripType = (tripType?: string | null) =>
  ['return', 'round_trip'].includes(tripType ?? '');

/** What the directions of the legs tell; null when they say nothing. */
export function inferTripTypeFromSegments(legs: Leg[]): 'return' | 'oneway' | null {
  const directions = legs.flatMap(({direction}) => direction?.toLowerCase() ?? []);
  const isReturn = directions.includes('outbound') && directions.includes('inbound');
  return directions.length === 0 ? null : isReturn ? 'return' : 'oneway';
}

export const isReturnTrip = ({trip_type, itinerary}: FlightOffer) =>
  isReturnTripType(trip_type || inferTripTypeFromSegments(itinerary.segments));
