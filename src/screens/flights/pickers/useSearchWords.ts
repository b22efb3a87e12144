import {useText} from '@/hooks/useText';
import {dayText} from '@/i18n/days';
import {counted} from '@/i18n/timeUnits';
import type {FlightLocation} from '@/records/flight';
import type {FlightsState} from '@/store/flights/flightsSlice';

import {countOf} from './travellers';

/** What a flight search holds, in the words of its fields. Empty where nothing is chosen yet. */
export function useSearchWords() {
  const text = useText();
  return {
    placeOf: (place: FlightLocation | null) =>
      place
        ? [place.cityName || place.city || place.name, `(${place.code})`].filter(Boolean).join(' ')
        : '',
    datesOf: ({startDate, endDate}: Pick<FlightsState, 'startDate' | 'endDate'>) =>
      [startDate, endDate].flatMap(day => (day ? dayText(day, 'ddd D MMM') : [])).join(' - '),
    travellersOf: ({passengers, flightClass}: Pick<FlightsState, 'passengers' | 'flightClass'>) => {
      const count = countOf(passengers);
      const many = text('flights_travellers', 'travellers');
      return [
        count === 1
          ? text('flights_one_traveller', '1 traveller')
          : counted(count, {one: many, two: text('flights_two_travellers', ''), many}),
        flightClass === 'Economy'
          ? text('flights_economy', 'Economy')
          : text('flights_business_first_class', 'Business'),
      ].join(text('hotel_comma', ', '));
    },
  };
}
