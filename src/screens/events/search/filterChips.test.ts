import {eventChip} from '@/records/event';

import {isDateFilterChip, normalizeFilterIds} from './filterChips';

it.each([
  ['3, 7,', ['3', '7']],
  [5, ['5']],
  ['', []],
  [undefined, []],
  [[4, null, ''], ['4']],
])('reads the ids in %j', (given, ids) => {
  expect(normalizeFilterIds(given)).toEqual(ids);
});

it.each([
  [{slug: 'event_date'}, true],
  [{type: '', slug: 'date'}, false],
  [{key: 'free', open_calendar: '1'}, true],
  [{code: 'Calendar'}, true],
])('knows whether %j opens the calendar', (fields, isDate) => {
  expect(isDateFilterChip(eventChip.read({id: 1, ...fields})!)).toBe(isDate);
});
