import {devBackend} from '@dev-backend/app';
import type {SignedIn} from '@dev-backend/guards';
import {orderTotal} from '@dev-backend/orders/order';
import {orderStatus} from '@dev-backend/orders/orderClock';
import {ordersIn, ordersOf} from '@dev-backend/orders/orders';
import {pagePaymentsIn} from '@dev-backend/payments/charge';
import {vouchersOf} from '@dev-backend/perks/vouchers';
import {stampsIn} from '@dev-backend/shops/page/stamps';
import {findProduct} from '@dev-backend/shops/products';
import {accountsIn} from '@dev-backend/town/accounts';
import {changeWorld, getWorld, now} from '@dev-backend/world';

import {balancesIn} from './means';
import {tippingOf} from './offers';

let worlds = 0;

type Wanted = {name?: string; customer?: number; vendor?: number; entry?: object; body?: object};

/** Orders four products at 10, delivered for 8, by a customer with 30 in the wallet. */
async function place(total: number, mode: number, wanted: Wanted = {}) {
  const {customer = 102, vendor: vendor_id = 1001, entry, body} = wanted;
  const world = getWorld(wanted.name ?? `place-${(worlds += 1)}`);
  const id = vendor_id * 1000 + 1;
  changeWorld(world, {
    products: {[id]: {price: 10, promotion: false, choices: false, stock: 9}},
    vendors: {[vendor_id]: {delivery_charge: 8}},
    balances: {[customer]: 30},
  });
  const count = Object.keys(ordersIn(world)).length;
  const order = {vendor_id, address_id: customer * 10 + 1, ProductList: [{id, Quantity: 4}]};
  const answer = await devBackend.request(`/w/${world.name}/api/customer/v3/orders/add`, {
    method: 'POST',
    headers: {'Content-Type': 'application/json', Authorization: `Bearer t-${customer}`},
    body: JSON.stringify({
      orders: [{...order, order_payment_mode: mode, ...entry}],
      total_amount: total.toFixed(2),
      ...body,
    }),
  });
  return {
    world,
    reply: (await answer.json()) as {message_en: string; payment_status?: string},
    orders: Object.values(ordersIn(world)).slice(count),
    balance: balancesIn(world)[customer],
    stock: findProduct(world, id)?.product.stock,
  };
}

const CARD = {entry: {token_id: 1}};
const shipped = (shpement_Rate_id: string) => ({
  customer: 141,
  entry: {shpement_Rate_id, provider: 'OP_QP'},
  body: {country_code: 2},
});

it.each<[string, number, number, Wanted, number, number]>([
  ['cash', 48, 1, {}, 48, 30],
  ['wallet and cash', 48, 4, {}, 48, 0],
  ['wallet and card, named by the share of the card', 18, 5, CARD, 48, 0],
  [
    'express with a tip',
    65,
    2,
    {entry: {token_id: 1, tip_amount: 5}, body: {express_delivery: true}},
    65,
    30,
  ],
  ['a courier who collects the cash', 85, 1, shipped('aramex-cash'), 85, 30],
])('takes %s', async (_, total, mode, wanted, worth, balance) => {
  const result = await place(total, mode, wanted);
  expect(result).toMatchObject({reply: {payment_status: 'succeeded'}, balance, stock: 5});
  expect(result.orders.map(orderTotal)).toEqual([worth]);
  expect(result.orders[0]?.is_express).toBe('express_delivery' in (wanted.body ?? {}));
});

it('tracks a shipped order in its own currency, to the address by its name', async () => {
  const {entry, ...abroad} = shipped('aramex-cash');
  const {world, orders} = await place(85, 1, {...abroad, entry: {...entry, address_id: 1412}});
  const answer = await devBackend.request(`/w/${world.name}/api/customer/v3/orders/track`, {
    method: 'POST',
    headers: {'Content-Type': 'application/json', Authorization: 'Bearer t-141'},
    body: JSON.stringify({order_id: orders[0]?.id, country_code: 1}),
  });
  expect(await answer.json()).toMatchObject({
    payment_summary: [{amount: 'SAR\u00A085.00'}],
    Customer_details: {location_name: 'Office'},
  });
});

it.each<[string, number, number, Wanted, RegExp]>([
  ['a total that is a cent short', 47.99, 1, {}, /amount/],
  ['the whole total for wallet and card', 48, 5, CARD, /amount/],
  ['a wallet that does not cover the order', 48, 3, {}, /wallet/],
  ['a gift paid in cash', 48, 1, {entry: {itsGift: true}}, /this way/],
  ['a code that needs another card', 42, 1, {body: {voucher_code: 'VISA15'}}, /discount/],
  ['a voucher that has expired', 40, 1, {body: {voucher_code: 'SUMMER8'}}, /expired/],
  ['an order without its forced slot', 48, 1, {vendor: 1015}, /time/],
  ['a tip for the vendor’s own rider', 51, 1, {vendor: 1014, entry: {tip_amount: 3}}, /tip/],
  ['an online rate for cash', 75, 1, shipped('aramex-paid'), /courier/],
])('refuses %s, and changes nothing', async (_, total, mode, wanted, words) => {
  expect(await place(total, mode, wanted)).toMatchObject({
    reply: {message_en: expect.stringMatching(words)},
    orders: [],
    balance: 30,
    stock: 9,
  });
});

it('gives up the usual tip once its switch is off, and asks nobody who pays in cash', async () => {
  const name = 'usual-tip';
  const tip = {token_id: 1, tip_amount: 5, save_tip_amount: true};
  const orders: [number, number, object, boolean][] = [
    [53, 2, tip, true],
    [48, 1, {save_tip_amount: false}, true],
    [48, 2, {token_id: 1}, true],
    [48, 2, {token_id: 1, save_tip_amount: false}, false],
  ];
  for (const [total, mode, entry, isUsual] of orders) {
    const {world, reply} = await place(total, mode, {name, entry});
    expect(reply.payment_status).toBe('succeeded');
    const asked = {world, account: accountsIn(world)[102], market: 1, language: 0} as SignedIn;
    expect(tippingOf(asked).save_tip_amount).toBe(isUsual);
  }
});

it('uses up the voucher that an order was bought with', async () => {
  await place(33, 1, {body: {voucher_code: 'thanks15'}});
  const world = getWorld(`place-${worlds}`);
  const vouchers = vouchersOf({world, account: accountsIn(world)[102]!});
  expect(vouchers.find(({code}) => code === 'THANKS15')?.state).toBe('used');
});

const cancel = ({name}: {name: string}, customer: number, order_id?: number) =>
  devBackend.request(`/w/${name}/api/customer/order/cancel`, {
    method: 'POST',
    headers: {'Content-Type': 'application/json', Authorization: `Bearer t-${customer}`},
    body: JSON.stringify({order_id, selected_canceld_resone_index: 0}),
  });

it('gives a code for the first order back when that is cancelled', async () => {
  const wanted = {customer: 111, entry: {address_id: 1110}, body: {voucher_code: 'FIRST'}};
  const {world, orders} = await place(28, 1, wanted);
  await cancel(world, 111, orders[0]?.id);
  expect((await place(28, 1, {...wanted, name: world.name})).orders).toHaveLength(1);
});

it('takes the stamps of a cancelled coffee back', async () => {
  const cafe = 11_226;
  const {world, orders} = await place(48, 1, {vendor: cafe});
  expect(stampsIn(world)[102]).toMatchObject({[cafe]: 4});
  await cancel(world, 102, orders[0]?.id);
  expect(stampsIn(world)[102]).toMatchObject({[cafe]: 0});
});

it('takes neither money nor stock while the bank’s page is open', async () => {
  expect(await place(18, 5, {entry: {token_id: 3}})).toMatchObject({
    reply: {payment_status: 'pending'},
    orders: [{started_at: null}],
    balance: 30,
    stock: 9,
  });
});

it('ends an order that was left unpaid once another is paid, unless its page is paid after all', async () => {
  const {world} = await place(18, 5, {entry: {token_id: 3}});
  const statuses = () =>
    ordersOf(world, 102)
      .slice(0, 2)
      .map(order => orderStatus(order, now(world).getTime()));
  await place(48, 1, {name: world.name});
  expect(statuses()).toEqual([0, 8]);
  pagePaymentsIn(world)[0]!.settle();
  expect(statuses()).toEqual([0, 0]);
});

it('takes no payment for an order that its customer has cancelled, and gives back only what it took', async () => {
  const {world, orders} = await place(18, 5, {entry: {token_id: 3}});
  await cancel(world, 102, orders[0]?.id);
  expect(pagePaymentsIn(world)).toMatchObject([{state: 'cancelled'}]);
  expect(findProduct(world, orders[0]!.lines[0]!.product_id)?.product.stock).toBe(9);
});

it('tells the slot of a scheduled order as it was sent, and no minutes', async () => {
  const slot = {is_pre_order: true, preorder_date_time: '2031-03-04 18:30:00'};
  const {world, orders} = await place(48, 1, {entry: slot});
  const ask = async (path: string, body: object) => {
    const answer = await devBackend.request(`/w/${world.name}/api/customer/v3/orders/${path}`, {
      method: 'POST',
      headers: {'Content-Type': 'application/json', Authorization: 'Bearer t-102'},
      body: JSON.stringify(body),
    });
    return answer.json();
  };
  const {preorder_date_time} = slot;
  expect(await ask('list', {is_from: 'landing'})).toMatchObject({
    order_list: [{preorder_date_time, eta: expect.stringMatching(/^Mar 4, 6:30\sPM$/)}],
  });
  expect(await ask('track', {order_id: orders[0]?.id})).toMatchObject({data: {preorder_date_time}});
});
