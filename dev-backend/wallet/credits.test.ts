import {devBackend} from '@dev-backend/app';
import {cancelOrder, placeOrder} from '@dev-backend/orders/orders';
import {accountsIn} from '@dev-backend/town/accounts';
import {DEFAULT_POINT} from '@dev-backend/town/areas';
import {advanceClock, changeWorld, getWorld, type World} from '@dev-backend/world';

async function post<Reply>(world: World, customer: number, path: string, body: object) {
  const answer = await devBackend.request(`/w/${world.name}/api/customer/${path}`, {
    method: 'POST',
    headers: {'Content-Type': 'application/json', Authorization: `Bearer t-${customer}`},
    body: JSON.stringify(body),
  });
  return (await answer.json()) as Reply;
}

type Wallet = {current_balance: string; history: {description: string; type: number}[]};

/** The balance and the latest row; it fails unless the rows add up to the balance. */
async function walletOf(world: World, customer: number) {
  const wallet = await post<Wallet>(world, customer, 'wallet/history', {start: 0, end: 99});
  const amounts = wallet.history.map(
    ({description, type}) =>
      Number.parseFloat(description.replace(',', '')) * (type === 2 ? -1 : 1),
  );
  expect(amounts.reduce((sum, amount) => sum + amount, 0).toFixed(2)).toBe(wallet.current_balance);
  return [wallet.current_balance, wallet.history[0]?.description];
}

const order = (world: World, customer_id: number) =>
  placeOrder(world, {
    customer_id,
    vendor_id: 1001,
    from: DEFAULT_POINT,
    to: DEFAULT_POINT,
    lines: [{product_id: 1, name: ['Feast', 'وليمة'], quantity: 1, price: 100}],
  });

it('pays for an invited friend once, with their first order', async () => {
  const world = getWorld('referral');
  changeWorld(world, {accounts: {101: {invited_by: 102, first_name: 'Nora', last_name: 'Adel'}}});
  expect(await walletOf(world, 102)).toEqual(['250.50', '15.00:You invited Salma Nasser']);

  order(world, 101);
  await walletOf(world, 102);
  order(world, 101);
  expect(await walletOf(world, 102)).toEqual(['265.50', '15.00:You invited Nora Adel']);
});

it('spares a new member the delivery, and books cashback and savings once it is delivered', async () => {
  const world = getWorld('cashback');
  changeWorld(world, {
    products: {1_008_001: {price: 10, promotion: false, choices: false, stock: 9}},
    vendors: {1008: {delivery_charge: 8}},
  });
  await post(world, 102, 'rpro/subscribe/code', {voucher_code: 'PRO30'});
  const ProductList = [{id: 1_008_001, Quantity: 4}];
  await post(world, 102, 'v3/orders/add', {
    orders: [{vendor_id: 1008, address_id: 1021, order_payment_mode: 3, ProductList}],
    total_amount: '40.00',
  });
  cancelOrder(world, order(world, 102));
  expect((await walletOf(world, 102))[0]).toBe('210.50');

  advanceClock(world, 600);
  await walletOf(world, 102);
  expect(await walletOf(world, 102)).toEqual(['211.70', '1.20:Pro cashback']);
  expect(accountsIn(world)[102]?.pro?.savings).toBe(9.2);
});

it('promises nothing for an order that was delivered before its customer joined', async () => {
  const world = getWorld('joined later');
  const track = (order_id: number) => post(world, 102, 'v3/orders/track', {order_id});
  const delivered = order(world, 102).id;
  await walletOf(world, 102);
  expect(await track(delivered)).toMatchObject({can_earn_pearls: {pearls_count: 100}});
  advanceClock(world, 600);
  expect(await track(delivered)).toMatchObject({can_earn_pearls: null});

  await post(world, 102, 'loyalty/onboarding', {});
  await post(world, 102, 'rpro/subscribe/code', {voucher_code: 'PRO30'});
  expect(await track(delivered)).toMatchObject({
    loyalty_info: {loyalty_earnings: {pearls_earned: 0, cashback_earned: 0}},
    order_cashback: null,
  });
  expect(await track(order(world, 102).id)).toMatchObject({
    loyalty_info: {loyalty_earnings: {pearls_earned: 100}},
    order_cashback: {value: 3},
  });
});
