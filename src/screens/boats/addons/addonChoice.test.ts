import type {BoatAddon} from '@/records/boat';

import {bodyOf, setHours, stepAddon, toggleAddon, totalOf} from './addonChoice';

const addon = (name: string, rest: Partial<BoatAddon> = {}): BoatAddon => ({
  name,
  per_hour: false,
  ...rest,
});

it('counts in steps, from the lowest to the highest number that is sold', () => {
  const drinks = addon('Drinks', {per_qty: 2, max_quantity: 5});
  let chosen = toggleAddon([], drinks);
  const seen = [1, 1, 1, -1, -1].map(direction => {
    chosen = stepAddon(chosen, 'Drinks', direction as 1 | -1);
    return chosen[0]?.quantity;
  });
  expect(seen).toEqual([4, 5, 5, 3, 2]);
  expect(toggleAddon(chosen, drinks)).toEqual([]);
});

it('gives all hourly ones the same hours, each up to its limit, in the order of selection', () => {
  const offered = [
    addon('Jet ski', {per_hour: true, max_hour: 3}),
    addon('Guide', {per_hour: true, max_hour: 2}),
    addon('Grill'),
  ];
  const chosen = setHours(offered.reduceRight(toggleAddon, []), 3);
  expect(bodyOf(chosen)).toEqual([
    {name: 'Grill', quantity: 0, duration: 0},
    {name: 'Guide', quantity: 0, duration: 2},
    {name: 'Jet ski', quantity: 0, duration: 3},
  ]);
});

it('names no total while the price of something selected is not known', () => {
  const guide = {...addon('Guide', {price: 50, per_hour: true}), quantity: 0, hours: 2};
  expect(totalOf(300, [guide])).toBe(400);
  expect(totalOf(300, [guide, ...toggleAddon([], addon('Grill'))])).toBeUndefined();
  expect(totalOf(undefined, [guide])).toBeUndefined();
});
