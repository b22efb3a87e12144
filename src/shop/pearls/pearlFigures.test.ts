import {findCurrentTier, getPearlsFromPrice} from './pearlFigures';

it.each([
  [25, 10, 2],
  ['50', '10', 5],
  [0.29, 0.01, 29],
  [9.99, 10, null],
  [25, 0, null],
  [-25, -10, null],
  [undefined, 10, null],
])('a price of %j at the rate %j earns %j pearls', (price, rate, pearls) => {
  expect(getPearlsFromPrice(price, rate)).toBe(pearls);
});

it("finds a member's tier by its level before its id, and the first one only for others", () => {
  const tiers = [
    {id: 30, level: 1},
    {id: 20, level: 2},
  ];
  expect(findCurrentTier(tiers, {tier_level: 2, tier_id: 30})?.id).toBe(20);
  expect(findCurrentTier(tiers, {tier_level: 4, tier_id: 20})?.id).toBe(20);
  expect(findCurrentTier(tiers, {tier_level: 4, tier_id: 40})).toBeNull();
  expect(findCurrentTier(tiers)?.id).toBe(30);
});
