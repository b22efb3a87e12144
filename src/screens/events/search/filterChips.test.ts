import {normalizeFilterIds} from './filterChips';

it.each([
  ['3, 7,', ['3', '7']],
  [5, ['5']],
  ['', []],
  [undefined, []],
  [[4, null, ''], ['4']],
])('reads the ids in %j', (given, ids) => {
  expect(normalizeFilterIds(given)).toEqual(ids);
});
