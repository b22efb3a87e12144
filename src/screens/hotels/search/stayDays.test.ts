import {stayText} from './stayDays';

it.each([
  ['2026-12-12', '2026-12-15', '12-15 Dec'],
  ['2026-12-30', '2027-01-02', '30 Dec-2 Jan'],
  ['2026-12-12T23:30:00.000Z', '2026-12-13', '12-13 Dec'],
  ['2026-12-12', undefined, ''],
])('names the days from %s to %s once for a month', (checkInDate, checkOutDate, range) => {
  expect(stayText({checkInDate, checkOutDate})).toBe(range);
});
