import {shareOfTier} from './tierProgress';

it.each([
  ['between the bounds', 800, 500, 2000, 0.2],
  ['below the tier', 100, 500, 2000, 0],
  ['beyond its end', 9000, 500, 2000, 1],
  ['a top tier without an end', 20_000, 15_000, 0, 1],
  ['equal bounds, not reached', 400, 500, 500, 0],
  ['no bounds and no pearls', 0, 0, 0, 0],
])('fills the bar for %s', (_, count, lower, upper, share) => {
  expect(shareOfTier(count, lower, upper)).toBe(share);
});
