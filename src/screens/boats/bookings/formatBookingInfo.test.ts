import {formatBookingInfo} from './formatBookingInfo';

it.each([
  ['9:30 AM', 3, '7 March 2025, 3h, From 9:30 AM until 12:30 PM'],
  ['12:15 am', 2, '7 March 2025, 2h, From 12:15 AM until 2:15 AM'],
  ['9:00 PM', 4, '7 March 2025, 4h, From 9:00 PM until 1:00 AM'],
  ['21:00', 4, ''],
])('reads a trip that begins at %s', (time, duration, line) => {
  expect(formatBookingInfo({date: '2025-03-07', time, selectedCategory: {duration}})).toBe(line);
});

it('says nothing of a day that is none', () => {
  expect(formatBookingInfo({date: 'soon', time: '9:30 AM'})).toBe('');
});
