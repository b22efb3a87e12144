import {devBackend} from '@dev-backend/app';
import {ordersOf} from '@dev-backend/orders/orders';
import {advanceClock, changeWorld, getWorld, type World} from '@dev-backend/world';

let worlds = 0;
const newWorld = () => getWorld(`rewards-${(worlds += 1)}`);

/** Asks as customer 112, who has 800 pearls on the second tier. With a body it is a POST. */
async function ask(world: World, path: string, body?: object) {
  const answer = await devBackend.request(`/w/${world.name}/api/customer/${path}`, {
    headers: {'Content-Type': 'application/json', Authorization: 'Bearer t-112'},
    ...(body && {method: 'POST', body: JSON.stringify(body)}),
  });
  return answer.json() as Promise<unknown>;
}

it.each([
  ['a higher tier', {redeemable_id: 6002}, /higher tier/],
  ['a price above the balance', {redeemable_id: 6004}, /enough pearls/],
  ['a sold-out gift', {redeemable_id: 6028, address_id: 1120}, /out of stock/],
  ['a gift without an address', {redeemable_id: 6001}, /no such address/],
  ['the address of somebody else', {redeemable_id: 6001, address_id: 1021}, /no such address/],
])('refuses %s, and spends nothing', async (_, body, message) => {
  const world = newWorld();
  expect(await ask(world, 'loyalty/redeem', body)).toMatchObject({
    message: expect.stringMatching(message),
  });
  expect(await ask(world, 'loyalty/transactions')).toMatchObject({data: {totalBalance: 800}});
});

it('gives a one-time reward once, and a voucher to its owner only', async () => {
  const world = newWorld();
  await ask(world, 'loyalty/redeem', {redeemable_id: 6003});
  expect(await ask(world, 'loyalty/redeem', {redeemable_id: 6003})).toMatchObject({status: 400});
  expect(await ask(world, 'loyalty/redemptions/11301/download')).toMatchObject({status: 404});
});

it('books the pearls that checkout and tracking have promised, once the order is delivered', async () => {
  const world = newWorld();
  changeWorld(world, {
    products: {1001001: {price: 10.7, promotion: false, choices: false}},
    vendors: {1001: {delivery_charge: 8}},
  });
  const order = {
    vendor_id: 1001,
    address_id: 1120,
    order_payment_mode: 1,
    ProductList: [{id: 1001001, Quantity: 4}],
  };
  const promised = '"pearls_earned":42';
  expect(JSON.stringify(await ask(world, 'v2/orders/verify', {orders: [order]}))).toContain(
    promised,
  );
  await ask(world, 'v3/orders/add', {orders: [order], total_amount: '50.80'});
  const order_id = ordersOf(world, 112)[0]?.id;
  expect(JSON.stringify(await ask(world, 'v3/orders/track', {order_id}))).toContain(promised);

  const latest = () => ask(world, 'loyalty/transactions?end=1');
  expect(await latest()).toMatchObject({
    data: {totalBalance: 800, transactions: [{value: 42, status: 'pending'}]},
  });
  advanceClock(world, 300);
  await latest();
  expect(await latest()).toMatchObject({
    data: {totalBalance: 842, transactions: [{value: 42, status: null}]},
  });
});
