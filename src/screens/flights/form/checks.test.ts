import type {PassengerType} from '@/records/flight';

import {validateAge, validateExpiryDate} from './checks';

beforeAll(() => jest.useFakeTimers({now: new Date('2026-08-31T23:30:00')}));
afterAll(() => jest.useRealTimers());

it.each<[PassengerType, string, string | undefined]>([
  ['infant', '2024-08-31', 'flights_age_infant_error'],
  ['infant', '2024-09-01', undefined],
  ['child', '2024-08-31', undefined],
  ['child', '2014-08-31', 'flights_age_child_error'],
  ['child', '2014-09-01', undefined],
  ['adult', '2014-08-31', undefined],
  ['adult', '2014-09-01', 'flights_age_adult_error'],
  ['adult', '2026-09-01', 'flights_dob_future'],
  ['adult', 'soon', 'flights_invalid_date'],
])('a ticket for an %s fits somebody born on %s', (type, birth, complaint) => {
  expect(validateAge(birth, type)?.[0]).toBe(complaint);
});

it.each([
  ['2026-08-31', 'flights_passport_expiry_future'],
  // February has no 31st: the six months end on 3 March.
  ['2027-03-03', 'flights_passport_validity_6_months'],
  ['2027-03-04', undefined],
])('a passport that ends on %s', (day, complaint) => {
  expect(validateExpiryDate(day)?.[0]).toBe(complaint);
});
