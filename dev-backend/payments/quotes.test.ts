import {advanceClock, getWorld} from '@dev-backend/world';

import {quotesOf} from './quotes';

const rides = quotesOf<{price: number}>('quotesOfTheTest', 10);

test('a quote is held for its time, and books once', () => {
  const world = getWorld('quotes');
  const [first, second] = [rides.add(world, {price: 12}), rides.add(world, {price: 30})];
  expect(rides.find(world, first)).toEqual({price: 12});
  rides.book(world, first);
  expect(rides.find(world, first)).toBeNull();

  advanceClock(world, 599);
  expect(rides.find(world, second)).toEqual({price: 30});
  advanceClock(world, 1);
  expect(rides.find(world, second)).toBeNull();
  expect(rides.find(world, 'made up')).toBeNull();
});
