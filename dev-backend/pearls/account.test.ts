import {devBackend} from '@dev-backend/app';
import {cancelOrder, placeOrder} from '@dev-backend/orders/orders';
import {accountsIn} from '@dev-backend/town/accounts';
import {DEFAULT_POINT} from '@dev-backend/town/areas';
import {advanceClock, getWorld} from '@dev-backend/world';

import {expiringOf, movementsOf, spendPearls} from './account';
import {pastMovements} from './pastMovements';

const sum = (movements: {value: number}[]) => movements.reduce((all, {value}) => all + value, 0);

it.each([0, 50, 800, 2500, 7000, 20_000])(
  'gives a balance of %i a past that adds up to it',
  balance => {
    const past = pastMovements(balance, 0);

    expect(sum(past)).toBe(balance);
    expect(past.filter(({type, value}) => (type === 'earn' ? value <= 0 : value >= 0))).toEqual([]);
  },
);

it('holds the pearls of an order as pending, and books them once when it is delivered', async () => {
  const world = getWorld('pearls');
  const standing = async () => {
    const headers = {Authorization: 'Bearer t-111'};
    const answer = await devBackend.request('/w/pearls/api/customer/loyalty', {headers});
    return ((await answer.json()) as {data: object}).data;
  };
  const order = (price: number) =>
    placeOrder(world, {
      customer_id: 111,
      vendor_id: 1001,
      from: DEFAULT_POINT,
      to: DEFAULT_POINT,
      lines: [{product_id: 1, name: ['Feast', 'وليمة'], quantity: 2, price}],
    });
  order(230.25);
  cancelOrder(world, order(40));
  expect(await standing()).toMatchObject({
    loyalty_data: {tier_level: 1, available_pearls: 50},
    pearl_info: {pending_pearls: {value: 460}},
  });

  advanceClock(world, 600);
  await standing();
  expect(await standing()).toMatchObject({
    loyalty_data: {tier_level: 2, available_pearls: 510, progress_pearls: 510},
    pearl_info: {pending_pearls: {value: 0}},
  });
  const account = accountsIn(world)[111];
  expect(account && sum(movementsOf({world, account}))).toBe(510);
});

it('counts down to the day on which the oldest pearls end, less those that were spent', async () => {
  const world = getWorld('old pearls');
  const account = accountsIn(world)[112]!;
  const member = {world, account};
  const headers = {Authorization: 'Bearer t-112'};
  const ask = () => devBackend.request('/w/old pearls/api/customer/loyalty', {headers});
  await ask();
  expect(expiringOf(member)).toEqual({value: 80, days: 12});

  spendPearls(member, 30, ['Gift', 'هدية']);
  advanceClock(world, 11 * 86_400);
  await ask();
  expect(expiringOf(member)).toEqual({value: 50, days: 1});

  advanceClock(world, 86_400);
  await ask();
  expect(expiringOf(member)).toBeUndefined();
  expect([account.pearls?.available, sum(movementsOf(member))]).toEqual([720, 720]);
});
