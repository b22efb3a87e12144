import {compareVersions} from './compareVersions';

it.each([
  ['1.2', '1.2.0', '==', true],
  ['1.2', '1.2.0', '<', false],
  ['1.10', '1.9', '<', false],
  ['1.9.9', '2', undefined, true],
  ['2.0.1', '2', '>', true],
  ['2', '2.0', '>=', true],
  ['2', '2.1', '==', false],
  ['1', '2', '!=', false],
  [1.2, '1.3', '<', false],
  [undefined, '1.3', '<', false],
])('%s and %s with %s: %s', (a, b, operator, holds) => {
  expect(compareVersions(a, b, operator)).toBe(holds);
});
