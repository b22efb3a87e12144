import {flightBooking} from '@/records/flight';

import {getItineraryRows} from './itineraryRows';

const leg = (from: string, to: string, more?: object) => ({
  dep: {time: '10:00', airport: from},
  arr: {time: '12:00', code: to},
  ...more,
});
const rowsOf = (booking: object) =>
  getItineraryRows(flightBooking.read(booking)!).map(
    ({departure, arrival, duration, stops, flightNumber}) =>
      [
        departure.airport ?? departure.code,
        arrival.airport ?? arrival.code,
        duration,
        stops,
        flightNumber,
      ].join(' '),
  );

const total = {total_duration: {text: '9h'}, stop_count: 2};

it.each([
  [
    'two legs',
    {segments: [leg('A', 'B', {duration: '2h', stops: 0, flightNumber: 'X1'}), leg('B', 'A')]},
    ['A B 2h 0 X1', 'B A  0 '],
  ],
  [
    'three legs, which lead there in two',
    {
      legs: [leg('A', 'B', {flight_number: 'X1'}), leg('B', 'C'), leg('C', 'A', {stops_count: []})],
      summary: total,
    },
    ['A C 9h 2 X1', 'C A  0 '],
  ],
  [
    'three legs of one way',
    {
      segments: ['AB', 'BC', 'CD'].map(([from = '', to = '']) =>
        leg(from, to, {direction: 'outbound', stop_count: 1}),
      ),
      summary: total,
    },
    ['A D 9h 3 '],
  ],
  [
    'a return trip without legs',
    {
      outbound_departure_time: '10:00',
      outbound_departure_code: 'A',
      outbound_arrival: {airport: 'B'},
      inbound_departure: {airport: 'B'},
      inbound_arrival_code: 'A',
      outbound_flight_type: '1 stop',
      flight_numbers: ['X1', 'X2'],
    },
    ['A B  1 stop X1', 'B A   X2'],
  ],
  [
    'one way, told by its summary',
    {summary: {origin: 'A', destination: 'B', ...total}, airline: {flightNumber: 'X1'}},
    ['A B 9h  X1'],
  ],
  ['nothing', {}, ['    ']],
])('draws %s', (_, booking, rows) => expect(rowsOf(booking)).toEqual(rows));
