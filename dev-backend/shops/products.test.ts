import {getWorld} from '@dev-backend/world';

import {choiceLists} from './choices/choices';
import {priceLine} from './priceLine';
import {menuOf} from './products';
import {vendorsIn} from './town';

const world = getWorld('products');
const vendors = vendorsIn(world);

it('prices a line by its own prices, whatever the line claims', () => {
  const {choices} = menuOf(world, vendors[1001]!)[1]!;
  const {options, addons, removes} = choiceLists(1001002, choices!, 0);
  const claim = <T extends object>(entry: T, added: boolean) => ({...entry, price: 0, added});
  const line = {
    product_id: 1001002,
    product_price: 1,
    Quantity: 2,
    optionList: [{options: options[0]!.options.map(one => claim(one, one.price >= 4))}],
    adonsList: addons.map(one => claim(one, one.price === 3)),
    removeList: removes.map(one => claim(one, true)),
  };
  expect(priceLine(world, line)).toMatchObject({
    total: expect.closeTo(49.2),
    listedTotal: 54,
    isComplete: true,
  });
  expect(priceLine(world, {id: 1001008})).toMatchObject({total: 32, isComplete: false});
  expect(priceLine(world, {id: 1001999})).toBeUndefined();
});

it('has one long menu, and choices for a good share of all dishes', () => {
  const long = menuOf(world, vendors[1012]!);
  expect([long.length, new Set(long.map(one => one.category.name[0])).size]).toEqual([800, 40]);

  const dishes = [1002, 1003, 1005, 1006, 1015, 11201].flatMap(id => menuOf(world, vendors[id]!));
  const share = dishes.filter(one => one.choices).length / dishes.length;
  expect(share).toBeGreaterThan(0.25);
  expect(share).toBeLessThan(0.8);
});
