import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import type {ComponentType} from 'react';
import {Alert} from 'react-native';

import {balancesIn} from '@dev-backend/checkout/means';
import {faultsIn} from '@dev-backend/faults';
import {ordersIn} from '@dev-backend/orders/orders';
import {productChangesIn} from '@dev-backend/shops/products';
import {getWorld} from '@dev-backend/world';
import {holdAnswer} from '@test/holdAnswer';
import {setOffline} from '@test/network';
import {press} from '@test/press';
import {sentTo} from '@test/requests';
import {goBack, push, startWithPages} from '@test/vendorPages';

import {KeyConstants} from '@/constants/buildSettings';

import AlternativeProducts from './AlternativeProducts';

const world = getWorld('default');
const ORDER = 151002;

const MISSING_BREAD = {
  vendor_id: 1001,
  lines: [{product_id: 1001001, name: ['Garlic Bread', ''], quantity: 1, price: 8}],
  missing: [1001001],
};

async function open(order_id: number) {
  const app = await startWithPages(
    {Page: AlternativeProducts as ComponentType, Notified: () => null},
    151,
  );
  await push('Page', {order_id});
  return app;
}

it('can be answered again after each way that a round ends, and places without the wallet', async () => {
  Object.assign(ordersIn(world)[ORDER]!, MISSING_BREAD);
  const {store} = await open(ORDER);
  const alert = jest.spyOn(Alert, 'alert');
  const told = () => alert.mock.lastCall?.[1];

  faultsIn(world).push({path: 'suggestions/verify', status: 500, message: 'Not verified.'});
  await press('Remove');
  await screen.findByText('Remove item');
  fireEvent.press(screen.getAllByRole('button', {name: 'Remove'}).at(-1)!);
  await waitFor(() => expect(told()).toBe('Not verified.'));

  await press(/Pasta of the Day/, 'radio');
  await press('Replace');
  await screen.findByText('Pay the difference');
  await press('Close');

  await press('Replace');
  await waitFor(() => expect(sentTo('suggestions/verify')).toHaveLength(3));
  setOffline(true);
  await press('Use my wallet');
  await waitFor(() => expect(told()).toBe('Check your internet connection'));
  setOffline(false);

  // An operator's build stays signed in after a 401.
  jest.replaceProperty(KeyConstants, 'IS_DEV_MODE', false);
  const outcomes = [
    [400, 'Not placed: 400'],
    [403, 'Not placed: 403'],
    [504, expect.stringContaining('may have been sent')],
  ] as const;
  for (const [status, words] of outcomes) {
    const verified = sentTo('suggestions/verify').length;
    faultsIn(world).push({path: 'suggestions/place', status, message: `Not placed: ${status}`});
    if (status === 403) {
      faultsIn(world).push({path: 'orders/suggestions', status: 401});
    }
    await press('Replace');
    await waitFor(() => expect(sentTo('suggestions/verify')).toHaveLength(verified + 1));
    await press('Use my wallet');
    await waitFor(() => expect(told()).toEqual(words));
  }

  await press('Replace');
  await waitFor(() => expect(sentTo('suggestions/verify')).toHaveLength(7));
  await press('Pay on delivery');
  expect(await screen.findByText(/To pay on delivery: QAR.10.00/)).toBeTruthy();
  expect(sentTo('suggestions/place').at(-1)).toMatchObject({
    order_id: ORDER,
    useWalletBalance: false,
    selected_products: [{product_id: 1001002, reference_id: 1, quantity: 1, Quantity: 1}],
    removed_products: [],
  });
  // Nor does home's card ask for the choices any more.
  const card = () => store.getState().orders.ordeListHome.find(({id}) => id === ORDER);
  await waitFor(() => expect(card()).toMatchObject({has_suggestions: 0}));
  expect(balancesIn(world)[151]).toBe(80);
});

it.each([
  ['only the answer to the choices was lost', []],
  ['another phone has chosen before', [expect.stringMatching(/already been updated/)]],
])('goes on to the tracking when %s', async (reason, told) => {
  const alert = jest.spyOn(Alert, 'alert').mockClear();
  const order = Object.assign(ordersIn(world)[ORDER]!, MISSING_BREAD);
  const {asked} = await open(ORDER);
  await press(/Pasta of the Day/, 'radio');
  await press('Replace');
  await screen.findByText('Pay the difference');
  if (told.length > 0) {
    order.missing = [];
  } else {
    faultsIn(world).push({path: 'suggestions/place', answer: 'lost'});
  }
  await press('Pay on delivery');
  const page = {name: 'Private', params: {screen: 'OrderTrack', params: {order_id: ORDER}}};
  await waitFor(() => expect(asked).toMatchObject([{payload: {routes: [{name: 'Bottom'}, page]}}]));
  expect(alert.mock.calls.map(([, message]) => message)).toEqual(told);
});

it('tells nothing of a failure to whoever has left meanwhile', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockClear();
  Object.assign(ordersIn(world)[ORDER]!, MISSING_BREAD);
  await open(ORDER);
  faultsIn(world).push({path: 'suggestions/verify', status: 500});
  const reading = holdAnswer('customer/orders/suggestions');
  await press(/Pasta of the Day/, 'radio');
  await press('Replace');
  await reading.isAnswered();
  await push('Notified', {});
  await reading.release();
  expect(alert).not.toHaveBeenCalled();
});

it('leads whoever no longer wants the order to its page, where it can be cancelled', async () => {
  Object.assign(ordersIn(world)[ORDER]!, MISSING_BREAD);
  const {asked} = await open(ORDER);
  await press('Track order');
  const params = {screen: 'OrderTrack', params: {order_id: ORDER}};
  expect(asked).toMatchObject([{payload: {name: 'Private', params}}]);
});

it("keeps the choices while another page covers this one, and to itself when that is another order's", async () => {
  const orders = ordersIn(world);
  const bread = MISSING_BREAD.lines[0]!;
  const soup = {...bread, product_id: 1001003, name: ['Soup', ''], quantity: 2};
  Object.assign(orders[ORDER]!, {
    ...MISSING_BREAD,
    lines: [bread, soup],
    missing: [1001001, 1001003],
  });
  const other = {...structuredClone(orders[ORDER]!), id: 151099, missing: [1001003]};
  orders[other.id] = other;
  await open(ORDER);
  await press(/Pasta of the Day/, 'radio');
  expect(screen.queryByText(/^One piece/)).toBeNull();
  await press('Replace');
  await screen.findByText('Soup');
  expect(screen.getByText(/^One piece/)).toBeTruthy();

  await push('Notified', {});
  await goBack();
  await waitFor(() => expect(sentTo('orders/suggestions')).toHaveLength(2));
  await screen.findByText('Soup');
  await press('Previous');
  await screen.findByRole('radio', {name: /Pasta of the Day/, checked: true});

  await push('Page', {order_id: other.id});
  await press(/Pasta of the Day/, 'radio');
  await press('Replace');
  await waitFor(() => expect(sentTo('suggestions/verify')).toHaveLength(1));
  expect(sentTo('suggestions/verify')).toMatchObject([
    {order_id: other.id, selected_products: [{reference_id: 2}], removed_products: []},
  ]);

  await press('Close');
  await goBack();
  await screen.findByText('Garlic Bread');
});

it('returns to the item whose replacement has sold out before it was confirmed', async () => {
  const soup = {...MISSING_BREAD.lines[0]!, product_id: 1001003, name: ['Soup', '']};
  Object.assign(ordersIn(world)[ORDER]!, {
    ...MISSING_BREAD,
    lines: [...MISSING_BREAD.lines, soup],
    missing: [1001001, 1001003],
  });
  await open(ORDER);
  await press(/Pasta of the Day/, 'radio');
  await press('Replace');
  await screen.findByText('Soup');
  productChangesIn(world)[1001002] = {stock: 0};
  await press(/Cola/, 'radio');
  await press('Replace');
  await screen.findByText('Garlic Bread');
  expect(screen.getByRole('button', {name: 'Replace'})).toBeDisabled();
});

it('says why it cannot load, and leaves', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  await open(151005);
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toBe('Nothing is missing from this order.'));
  await waitFor(() => expect(screen.queryByText('Alternative Products')).toBeNull());
});
