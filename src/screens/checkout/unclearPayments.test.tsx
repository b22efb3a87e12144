import {act, screen, waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {placeOrder} from '@dev-backend/orders/orders';
import {changeWorld} from '@dev-backend/world';
import {add, heldBy, ware} from '@test/carts';
import {devBackendAdapter} from '@test/devBackendAdapter';
import {giveUpEarly} from '@test/giveUpEarly';
import {holdAnswer} from '@test/holdAnswer';
import {ADD, alerts, OFFICE, openCheckout, payUnseen, tracked, world} from '@test/orderCheckout';
import type {PageView} from '@test/paying';
import {press} from '@test/press';
import {sentTo} from '@test/requests';

import {resetTo} from '@/hooks/moves';
import {ApiClient} from '@/services/api/ApiClient';
import {resetCartItems, setCartToTakeAway, setVehicleNumber} from '@/store/cart/cartSlice';
import {paidLinesOf, removePaidLines} from '@/store/cart/paidLines';
import {deriveVendorTakeaway} from '@/store/multiCart/cartModes';
import {setIsTakeAway} from '@/store/vendor/vendorProductlistSlice';

jest.mock('@/hooks/moves');

/** A product of a vertical without baskets. */
const LEGACY = 3001001;

const pay = () => press(/^Pay (QAR|with)/);
const authorise = () => press('Confirm payment');

describe('without a clear answer', () => {
  it.each([
    ['card', /1111/, pay],
    ['Apple Pay', 'Apple Pay', () => pay().then(authorise)],
  ])('looks until the back end has placed the order, by %s', async (_, row, finish) => {
    const {placed, store} = await openCheckout([1001001]);
    await press(row, 'radio');
    const work = giveUpEarly(ADD);
    await finish();
    await screen.findByText('Checking your payment');
    await work.finish();

    await tracked();
    expect([placed().length, heldBy(store)]).toEqual([1, {}]);
  });

  it('finds the order of a request that hangs', async () => {
    const {placed} = await openCheckout([1001001]);
    await press('Apple Pay', 'radio');
    const held = holdAnswer(ADD);
    await pay();
    await authorise();

    expect(await tracked()).toMatchObject({params: {order_id: placed()[0]?.id}});
    await held.release();
    expect(resetTo).toHaveBeenCalledTimes(1);
  });

  it('does not take a list that says nothing for an empty one', async () => {
    const {placed} = await openCheckout([1001001]);
    await press(/1111/, 'radio');
    ApiClient.defaults.adapter = async config => {
      const answer = await devBackendAdapter(config);
      const silence = {[ADD]: '<html>', 'customer/v3/orders/list': '{"order_list": null}'};
      return {...answer, data: silence[config.url as keyof typeof silence] ?? answer.data};
    };
    await pay();
    await screen.findByRole('button', {name: 'Pay again'});
    ApiClient.defaults.adapter = devBackendAdapter;

    await tracked();
    expect(placed()).toHaveLength(1);
  });

  it('does not take for its own what another phone has ordered since the checkout opened', async () => {
    const {store} = await openCheckout([1001001]);
    await press(/1111/, 'radio');
    await waitFor(() => expect(sentTo('orders/list')).toHaveLength(1));
    const line = {product_id: 1001001, name: ['', ''] as const, quantity: 1, price: 40};
    const place = {customer_id: 102, from: OFFICE, to: OFFICE};
    placeOrder(world, {...place, vendor_id: 1001, lines: [line], delivery_charge: 8});
    faultsIn(world).push({path: ADD, status: 504});
    await pay();
    await screen.findByText('Checking your payment');
    expect(heldBy(store)['1001_1']).toEqual(['1 x 1001001']);
  });

  it('does not thank for a link that says "paid" while no money has moved', async () => {
    const {placed, store} = await openCheckout([1001001]);
    await press('Debit card', 'radio');
    await pay();
    const view = await waitFor(() => screen.UNSAFE_getByType('WebView' as never).props as PageView);
    const url = `kelvadi://?order_id=${placed()[0]?.id}`;
    await act(async () => void view.onShouldStartLoadWithRequest({url}));

    await press('See my orders');
    expect(resetTo).not.toHaveBeenCalled();
    expect(heldBy(store)['1001_1']).toEqual(['1 x 1001001']);
  });
});

describe('an order that was paid unseen', () => {
  it.each([
    ['basket', 1001001, '1001_1'],
    ['legacy cart', LEGACY, 'cart'],
  ])('takes only the paid units out of the %s', async (_, id, cart) => {
    const {store, placed, leave, openAgain} = await openCheckout([id]);
    await payUnseen(leave);
    act(() => add(store, ware(id, {product_price: 40}), {quantity: 2}));
    openAgain();
    await press(/1111/, 'radio');
    await pay();

    await tracked();
    expect([placed().length, heldBy(store)]).toEqual([1, {[cart]: [`2 x ${id}`]}]);
  });

  it('does not stand in the way of the same goods, put into the legacy cart anew', async () => {
    const {store, placed, leave, openAgain} = await openCheckout([LEGACY]);
    await payUnseen(leave);
    act(() => {
      store.dispatch(resetCartItems());
      add(store, ware(LEGACY, {product_price: 40}));
    });
    openAgain();
    await press(/1111/, 'radio');
    await pay();

    await tracked();
    expect([placed().length, alerts(), heldBy(store)]).toEqual([2, [], {}]);
  });

  it('leaves the other basket to pay when it is found while the hub verifies both', async () => {
    const baskets = ['1001_1', '1013_1'];
    const {store, placed, leave, openAgain} = await openCheckout([1001001, 1013001], {baskets});
    leave();
    const paid = store.getState().multiCart.baskets['1001_1']!.items;
    act(() => void store.dispatch(removePaidLines(paidLinesOf(paid))));
    openAgain();
    await press(/1111/, 'radio');
    await press('Place Order');

    await tracked();
    expect(placed().map(({vendor_id}) => vendor_id)).toEqual([1013]);
  });

  it('is not ordered again when another product has taken its place since the hub verified it', async () => {
    const {store, placed, leave, openAgain} = await openCheckout([1001001], {baskets: ['1001_1']});
    leave();
    const paid = store.getState().multiCart.baskets['1001_1']!.items;
    changeWorld(world, {products: {1001002: {price: 40, promotion: false, choices: false}}});
    act(() => {
      store.dispatch(removePaidLines(paidLinesOf(paid)));
      add(store, ware(1001002, {product_price: 40}));
    });
    openAgain();
    await press(/1111/, 'radio');
    await press('Place Order');

    await tracked();
    expect(placed().flatMap(({lines}) => lines.map(({product_id}) => product_id))).toEqual([
      1001002,
    ]);
  });

  it('leaves what a customer who has left has added while it was under way', async () => {
    const collected = {vendor_id: 1005, value: true};
    const before = [
      setIsTakeAway(collected),
      setCartToTakeAway(collected),
      setVehicleNumber('4711'),
    ];
    const {store, events, leave} = await openCheckout([1005001], {before});
    await press(/1111/, 'radio');
    const held = holdAnswer(ADD);
    await pay();
    await held.isAnswered();
    leave();
    act(() => add(store, ware(1005002)));
    await held.release();

    await waitFor(() => expect(events('Order Placed')).toHaveLength(1));
    expect(heldBy(store)).toEqual({'1005_1': ['1 x 1005002']});
    expect(deriveVendorTakeaway(store.getState(), 1005)).toBe(true);
    expect(resetTo).not.toHaveBeenCalled();
  });
});

it('takes only the lines of the order that it finds out of a basket that has grown since', async () => {
  const {store, placed, leave, openAgain} = await openCheckout([1001001]);
  await payUnseen(leave);
  changeWorld(world, {products: {1001002: {price: 40, promotion: false, choices: false}}});
  act(() => add(store, ware(1001002, {product_price: 40})));
  openAgain();
  await press(/1111/, 'radio');
  await press('Pay QAR 88.00');

  expect(await tracked()).toMatchObject({params: {order_id: placed()[0]?.id}});
  expect([placed().length, heldBy(store)]).toEqual([1, {'1001_1': ['1 x 1001002']}]);
  expect(alerts()).toEqual([expect.stringMatching(/earlier payment went through/)]);
});

it('sends nothing from the next checkout while the order of the last is under way', async () => {
  const {placed, events, openAgain} = await openCheckout([1001001]);
  const waiting: (() => void)[] = [];
  ApiClient.defaults.adapter = async config => {
    if (config.url === ADD) {
      await new Promise<void>(arrive => waiting.push(arrive));
    }
    return devBackendAdapter(config);
  };
  await press(/1111/, 'radio');
  await press('Pay QAR 48.00');
  await waitFor(() => expect(waiting).toHaveLength(1));
  openAgain();
  await press(/1111/, 'radio');
  await press('Pay QAR 48.00');
  await screen.findByText('Checking your payment');

  await act(async () => waiting[0]!());
  await tracked();
  expect([waiting.length, placed().length, events('Order Placed').length]).toEqual([1, 1, 1]);
});

it.each([
  ['is paid, and does not say so', undefined, {payment_status: null}, 1],
  [
    'names the order 0',
    {answer: 'garbage'},
    {order_id: 0, payment_status: 'succeeded', message_en: 'Thank you'},
    0,
  ],
] as const)('goes by the orders when the reply %s', async (_, fault, fields, orders) => {
  const {store, placed} = await openCheckout([1001001]);
  ApiClient.defaults.adapter = async config => {
    const answer = await devBackendAdapter(config);
    return config.url === ADD ? {...answer, data: {order_id: placed()[0]?.id, ...fields}} : answer;
  };
  faultsIn(world).push(...(fault ? [{path: ADD, ...fault}] : []));
  await press(/1111/, 'radio');
  await press('Pay QAR 48.00');

  await (orders ? tracked() : screen.findByText('Checking your payment'));
  expect([placed().length, '1001_1' in heldBy(store)]).toEqual([orders, orders === 0]);
});

it('goes on under the id that the order was placed with, also a text', async () => {
  const {placed, events} = await openCheckout([1001001]);
  ApiClient.defaults.adapter = async config => {
    const answer = await devBackendAdapter(config);
    const data = {order_id: String(placed()[0]?.id), isFirstOrder: true};
    return config.url === ADD ? {...answer, data} : answer;
  };
  await press('Cash on delivery', 'radio');
  await pay();

  expect(await tracked()).toMatchObject({params: {order_id: String(placed()[0]?.id)}});
  expect(events('Placed First Order')).toHaveLength(1);
});
