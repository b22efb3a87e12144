import type {Day} from '@/i18n/days';

import {type DayRange, placeOf, tapDay} from './dayRange';

const may = (date: number): Day => `2027-05-${String(date).padStart(2, '0')}` as Day;

test.each<[string, number[], DayRange]>([
  ['a later day completes it', [10, 14], {start: may(10), end: may(14)}],
  ['an earlier one begins anew', [10, 8], {start: may(8), end: null}],
  ['the same day changes nothing', [10, 10], {start: may(10), end: null}],
  ['a complete one gives way to a new one', [10, 14, 12], {start: may(12), end: null}],
])('taps make a range: %s', (_case, taps, range) => {
  expect(taps.map(may).reduce(tapDay, {start: null, end: null})).toEqual(range);
});

test('days know their place in the range', () => {
  const places = (range: DayRange) => [9, 10, 11, 12, 13].map(date => placeOf(range, may(date)));
  expect(places({start: may(10), end: may(12)})).toEqual([null, 'first', 'between', 'last', null]);
  expect(places({start: may(10), end: null})).toEqual([null, 'only', null, null, null]);
});
