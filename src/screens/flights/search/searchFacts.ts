import type {FlightLocation} from '@/records/flight';
import type {FlightSearch} from '@/screens/flights/pieces/searchBody';

type Ready = FlightSearch & {from: FlightLocation; to: FlightLocation; startDate: string};

/** Whether the form describes a flight that can still be taken. */
export const isReady = (search: FlightSearch, today: string): search is Ready => {
  const {from, to, startDate, endDate, tripType} = search;
  return (
    from !== null &&
    to !== null &&
    from.code !== to.code &&
    startDate !== null &&
    startDate >= today &&
    (tripType === 'oneway' || endDate !== null)
  );
};

const DAY_MS = 86_400_000;

const cityOf = ({cityName, city}: FlightLocation) => cityName || city || '';
const countryOf = ({country, countryName}: FlightLocation) => country || countryName;

/** Undefined when a country is not known. */
function isInternational(from: FlightLocation, to: FlightLocation) {
  const [start, end] = [countryOf(from), countryOf(to)];
  return start && end ? start !== end : undefined;
}

/** What the two events of a search tell about it. */
export function searchFacts(search: Ready, now: Date) {
  const {from, to, startDate, endDate, tripType, passengers, flightClass} = search;
  const screen = {'Screen Name': 'Flights Search'};
  const lead = Math.round((Date.parse(startDate) - now.getTime()) / DAY_MS);
  return {
    clicked: {
      ...screen,
      component: 'search_button',
      from: from.code,
      to: to.code,
      trip_type: tripType,
      passengers: JSON.stringify(passengers),
      origin_city: cityOf(from),
      destination_city: cityOf(to),
      lead_time_days: Math.max(0, lead),
      is_international: isInternational(from, to),
      search_day_of_week: now.toLocaleDateString('en-US', {weekday: 'long'}),
    },
    performed: {
      ...screen,
      origin: from.code,
      destination: to.code,
      departure_date: startDate,
      return_date: (tripType === 'return' && endDate) || '',
      trip_type: tripType,
      passengers,
      cabin_class: flightClass,
    },
  };
}
