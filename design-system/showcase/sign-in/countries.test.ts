/*
 * Searches the real list, so expected codes follow its order; "0097" finds the codes that start
 * with +97.
 */
import {COUNTRIES, filterCountries} from './countries';

test.each([
  ['uni', ['AE', 'GB', 'US']],
  ['سعودية', ['SA']],
  ['امارات', ['AE']],
  ['turkiye', ['TR']],
  ['+974', ['QA']],
  ['0097', ['QA', 'AE', 'BH', 'PS']],
  ['zzz', []],
])('a search for %s', (query, codes) => {
  expect(filterCountries(COUNTRIES, query).map(country => country.iso2)).toEqual(codes);
});
