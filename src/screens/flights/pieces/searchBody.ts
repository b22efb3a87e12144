import {isRTL} from '@/device/direction';
import type {FlightSearchBody} from '@/records/routes/flights';
import type {FlightsState} from '@/store/flights/flightsSlice';

export type FlightSearch = Pick<
  FlightsState,
  'from' | 'to' | 'startDate' | 'endDate' | 'tripType' | 'passengers' | 'flightClass'
>;

/** The request for a page of what the form describes. */
export function searchBody(search: FlightSearch, page = 1): FlightSearchBody {
  const {startDate, endDate, tripType, passengers, flightClass} = search;
  const [origin, destination] = [search.from?.code ?? '', search.to?.code ?? ''];
  return {
    flight_info: [
      {departure_date: startDate ?? '', origin, destination},
      ...(tripType === 'return' && endDate
        ? [{departure_date: endDate, origin: destination, destination: origin}]
        : []),
    ],
    cabin_type: flightClass || 'Economy',
    route_type: tripType,
    adults: passengers.adults || 1,
    children: passengers.children || 0,
    infants: passengers.infants || 0,
    currency: 'QAR',
    language_id: isRTL() ? 1 : 0,
    pagination: {page},
  };
}
