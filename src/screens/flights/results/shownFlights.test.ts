import {flightFilter, type FlightOffer, type Leg} from '@/records/flight';

import {firstSelection, toggled} from './filterSelection';
import {badgesOf, lowestPrice, shownFlights, workingFilters} from './shownFlights';

type Given = {
  price?: number;
  minutes?: number;
  time?: string;
  stops?: number;
  airline?: string;
  bags?: string[][];
};

const offer = (id: string, given: Given = {}): FlightOffer => {
  const {price, minutes, time = '10:00', stops = 0, airline = 'VA', bags = []} = given;
  const end = {time, airport: '', airport_name: '', city: ''};
  const leg: Leg = {
    airline: {name: '', code: airline},
    departure: end,
    arrival: end,
    flight_duration: '',
    stop_count: stops,
  };
  return {
    id,
    summary: {
      price: price === undefined ? undefined : {amount: price, currency: 'QAR'},
      total_duration: {text: '', minutes},
    },
    itinerary: {segments: [leg]},
    cabins: bags.map(kinds => ({
      title: '',
      info: kinds.map(type => ({type, text: type})),
    })),
  };
};

const DAY = [
  offer('early', {price: 900, minutes: 300, time: '05:55', bags: [['cabin'], ['check_in']]}),
  offer('noon', {price: 500, minutes: 420, time: '12:00', stops: 1, airline: 'PG'}),
  offer('late', {minutes: 200, time: '23:10', stops: 2, bags: [['cabin', 'check_in']]}),
];

it.each([
  ['a filter of each kind', [{stops: ['0', '1']}, {airlines: ['PG']}], 'noon'],
  ['more stops than one', [{stops: ['2+']}], 'late'],
  ['spans that touch: noon is no morning', [{departure_time: ['06:00-12:00']}], ''],
  ['the last span of the day', [{departure_time: ['18:00-24:00']}], 'late'],
  ['bags that one fare includes together', [{baggage: ['cabin', 'check_in']}], 'late'],
  ['a kind that the app does not know', [{seats: ['window']}], 'noon early late'],
])('shows what passes: %s', (_name, activeFilters, ids) => {
  const shown = shownFlights({
    flightResults: DAY,
    activeFilters: activeFilters as Record<string, string[]>[],
    sortBy: 'price',
  });
  expect(shown.map(({id}) => id).join(' ')).toBe(ids);
});

it.each([
  ['duration', 'late early noon'],
  ['departure_time', 'early noon late'],
  ['unheard of', 'early noon late'],
])('orders by %s', (sortBy, ids) => {
  const shown = shownFlights({flightResults: DAY, activeFilters: [], sortBy});
  expect(shown.map(({id}) => id).join(' ')).toBe(ids);
});

it('gives badges to the first of the cheapest and of the fastest, never for a missing price', () => {
  const offers = [...DAY, offer('also 500', {price: 500}), offer('free', {price: 0, minutes: 0})];
  const badge = badgesOf(offers);
  expect(offers.map(badge)).toEqual(['optimal', 'cheapest', 'fastest', null, null]);
  expect(lowestPrice(offers)).toBe(500);
  expect(lowestPrice([offer('unpriced')])).toBe(0);
});

it('keeps one choice always made, and several in the order of their taps', () => {
  const one = {type: 'radio', label: '', show_image: false, show_secondary_text: false};
  const values = ['a', 'b'].map(value => ({value, label: value}));
  expect(firstSelection({...one, values}, null)).toBe('a');
  expect(firstSelection({...one, values: []}, null)).toBeNull();
  expect(firstSelection({...one, type: 'multi_select', values}, 'a')).toEqual([]);
  expect(['a', 'b', 'a'].reduce(toggled, [])).toEqual(['b']);
});

it('offers no filter that would change nothing', () => {
  const config = {values: [{value: '1'}]};
  const filters = ['sorting', 'refundable', 'stops'].map(key => flightFilter.read({key, config})!);
  expect(workingFilters(filters).map(({key}) => key)).toEqual(['sorting', 'stops']);
});
