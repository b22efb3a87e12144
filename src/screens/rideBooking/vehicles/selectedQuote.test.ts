import type {RideQuote} from '@/records/ride';

import {selectedQuote} from './selectedQuote';

const quote = (id: string, vehicleType: string, enabled = true) =>
  ({id, vehicleType, enabled}) as RideQuote;

const quotes = [
  quote('1', 'black', false),
  quote('2', 'go'),
  quote('3', 'family'),
  quote('4', 'family'),
  quote('5', ''),
];

test.each<[what: string, tapped: RideQuote | null, wanted: string | undefined, id: string]>([
  ['the first that can be had', null, undefined, '2'],
  ['the class that the customer came with', null, 'family', '3'],
  ['another one when that cannot be had', null, 'black', '2'],
  ['the tapped one, beside another of its class', quote('4', 'family'), 'go', '4'],
  ['the tapped one, without a class', quote('5', ''), 'go', '5'],
  ['its class in a new list', quote('old', 'family'), 'go', '3'],
])('marks %s', (_, tapped, vehicleType, id) => {
  expect(selectedQuote(quotes, tapped, {vehicleType})?.id).toBe(id);
});
