import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';

import {balancesIn} from '@dev-backend/checkout/means';
import {faultsIn} from '@dev-backend/faults';
import {orderTotal} from '@dev-backend/orders/order';
import {markets} from '@dev-backend/town/countries';
import {changeWorld} from '@dev-backend/world';
import {add, heldBy, ware} from '@test/carts';
import {devBackendAdapter} from '@test/devBackendAdapter';
import {
  ADD,
  alerts,
  answerAlert,
  applyCode,
  OFFICE,
  openCheckout,
  payUnseen,
  press,
  tracked,
  world,
} from '@test/orderCheckout';
import {sentTo} from '@test/requests';

import {ApiClient} from '@/services/api/ApiClient';
import {setDeliveryDeatilsAction} from '@/store/app/appSlice';
import {setCartToTakeAway} from '@/store/cart/cartSlice';
import {saveCountryData} from '@/store/country/countrySlice';
import {setRemainingTime} from '@/store/treasure/treasureSlice';

jest.mock('@/hooks/moves');
jest.mock('react-native-webview', () => ({WebView: 'WebView'}));

it('places one order for two taps, empties its basket only, and tells of the cart as it was', async () => {
  const {store, placed, events} = await openCheckout([1001001, 1013001]);
  await press('radio', 'Cash on delivery');
  const pay = screen.getByRole('button', {name: 'Pay QAR 48.00'});
  await act(async () => [fireEvent.press(pay), fireEvent.press(pay)]);

  const opened = await tracked();
  const order_id = placed()[0]?.id;
  expect(opened).toEqual({screen: 'OrderTrack', params: {order_id, isFromPlaceOrder: true}});
  expect(placed().map(orderTotal)).toEqual([48]);
  expect(heldBy(store)).toEqual({'1013_1': ['1 x 1013001']});
  expect(store.getState().cart.isMultiCartProxy).toBe(false);
  expect(events('Order Placed')).toMatchObject([
    {'Vendor id': 1001, 'Cart Value': 40, order_items_count: 1, cart_vendors_count: 2},
  ]);
  expect(events('complete-checkout-restaurants')).toEqual([{vendor_name: 'Shop 1001'}]);
});

it('pays several baskets by wallet and card, with tip and donation counted once', async () => {
  const baskets = ['7001_7', '7002_7', '1001_1'];
  const {store, placed} = await openCheckout([7001001, 7002001, 1001001, 1013001], {baskets});
  await applyCode('MINUS5');
  await screen.findByText('QAR 5 off');
  await press('radio', /1111/);
  await press('switch', /from Wallet/);
  await press('switch', 'Express delivery');
  await press('checkbox', 'QAR 3');
  await press('button', 'Add: Water for a Day');
  // Goods 120, express twice 20, tips twice 3, donation 10; less the code's 5 and the wallet's 30.
  expect(screen.getAllByText('QAR 141.00')).not.toEqual([]);
  await press('button', 'Place Order');

  await tracked();
  expect(sentTo(ADD)).toMatchObject([
    {
      total_amount: '141.00',
      voucher_code: 'MINUS5',
      multi_basket: 1,
      orders: [
        {
          vendor_id: 1001,
          tip_amount: 3,
          order_payment_mode: 5,
          order_payment_mode_plus: 'token_credit',
          charityProducts: {cartTotalValue: 10},
        },
        {
          vendor_id: 7001,
          tip_amount: 3,
          charityProducts: null,
          ProductList: [{id: 7001001}, {id: 7002001}],
        },
      ],
    },
  ]);
  expect(placed().map(orderTotal)).toEqual([71.33, 99.67]);
  expect(balancesIn(world)[102]).toBe(0);
  expect(heldBy(store)).toEqual({'1013_1': ['1 x 1013001']});
});

it.each<[string, () => unknown, RegExp]>([
  ['a declined card', () => press('radio', /0007/), /declined/],
  ['a refusal', () => faultsIn(world).push({path: ADD, status: 400, message: 'Closed'}), /Closed/],
])('keeps the cart after %s, says so once, and takes the next payment', async (_, spoil, words) => {
  const {store, placed} = await openCheckout([1001001]);
  await press('radio', /1111/);
  await spoil();
  await press('button', 'Pay QAR 48.00');
  await waitFor(() => expect(alerts()).toEqual([expect.stringMatching(words)]));
  expect([placed(), heldBy(store)['1001_1']]).toEqual([[], ['1 x 1001001']]);

  await press('radio', 'Cash on delivery');
  await press('button', 'Pay QAR 48.00');
  await tracked();
  expect(placed()).toHaveLength(1);
});

it('takes only the lines of the order that it finds out of a basket that has grown since', async () => {
  const {store, placed, leave, openAgain} = await openCheckout([1001001]);
  await payUnseen(leave);
  changeWorld(world, {products: {1001002: {price: 40, promotion: false, choices: false}}});
  act(() => add(store, ware(1001002, {product_price: 40})));
  openAgain();
  await press('radio', /1111/);
  await press('button', 'Pay QAR 88.00');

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
  await press('radio', /1111/);
  await press('button', 'Pay QAR 48.00');
  await waitFor(() => expect(waiting).toHaveLength(1));
  openAgain();
  await press('radio', /1111/);
  await press('button', 'Pay QAR 48.00');
  await screen.findByText('Checking your payment');

  await act(async () => waiting[0]!());
  await tracked();
  expect([waiting.length, placed().length, events('Order Placed').length]).toEqual([1, 1, 1]);
});

it('takes the new total after a refusal, so that paying again works', async () => {
  const {placed} = await openCheckout([1001001]);
  changeWorld(world, {vendors: {1001: {delivery_charge: 12}}});
  await press('radio', 'Cash on delivery');
  await press('button', 'Pay QAR 48.00');
  await waitFor(() => expect(alerts()).toEqual([expect.stringMatching(/amount has changed/)]));
  await act(async () => jest.mocked(Alert.alert).mock.calls[0]?.[2]?.[0]?.onPress?.());

  await press('button', 'Pay QAR 52.00');
  await tracked();
  expect(placed().map(orderTotal)).toEqual([52]);
});

it.each([
  ['is paid, and does not say so', undefined, {payment_status: null}, 1],
  ['names the order 0', {answer: 'garbage'}, {order_id: 0, payment_status: 'succeeded'}, 0],
] as const)('goes by the orders when the reply %s', async (_, fault, fields, orders) => {
  const {store, placed} = await openCheckout([1001001]);
  ApiClient.defaults.adapter = async config => {
    const answer = await devBackendAdapter(config);
    return config.url === ADD ? {...answer, data: {order_id: placed()[0]?.id, ...fields}} : answer;
  };
  faultsIn(world).push(...(fault ? [{path: ADD, ...fault}] : []));
  await press('radio', /1111/);
  await press('button', 'Pay QAR 48.00');

  await (orders ? tracked() : screen.findByText('Checking your payment'));
  expect([placed().length, '1001_1' in heldBy(store)]).toEqual([orders, orders === 0]);
});

it('asks before a means costs the code, and pays the new total only once it is agreed', async () => {
  const {placed} = await openCheckout([1001001]);
  await applyCode('VISA15');
  await press('radio', 'Cash on delivery');
  await press('button', 'Pay QAR 42.00');
  await screen.findByText('This code needs a Visa card');
  expect(sentTo(ADD)).toEqual([]);

  await press('button', 'Go on without the code');
  await waitFor(() => expect(alerts()).toEqual(['Your order now comes to QAR\u00A048.00.']));
  expect(sentTo(ADD)).toEqual([]);

  await answerAlert('Pay QAR 48.00');
  await tracked();
  expect(sentTo(ADD)[0]).toMatchObject({voucher_code: '', total_amount: '48.00'});
  expect(placed().map(orderTotal)).toEqual([48]);
});

it('takes one yes from a back end that asks about every payment', async () => {
  const confirmation = {title: 'Sure?', description: '', confirmText: 'Go on', cancelText: 'No'};
  ApiClient.defaults.adapter = async config => {
    const answer = await devBackendAdapter(config);
    const asks = {shouldVerifyPayment: true, data: {confirmation}};
    const data: unknown = typeof answer.data === 'string' ? JSON.parse(answer.data) : answer.data;
    return config.url?.includes('orders/verify')
      ? {...answer, data: {...(data as object), ...asks}}
      : answer;
  };
  const {placed} = await openCheckout([1001001]);
  await press('radio', 'Cash on delivery');
  await press('button', 'Pay QAR 48.00');
  await press('button', 'Go on');
  await tracked();
  expect(placed()).toHaveLength(1);
});

it.each<[string, string[] | undefined]>([
  ['Pay QAR 78.00', undefined],
  ['Place Order', ['1006_1']],
])('keeps a treasure that goes with the means (%s)', async (pay, baskets) => {
  const {placed} = await openCheckout([1006001, 1006002], {baskets, line: {treasureId: 1}});
  await screen.findByText('Treasure discount');
  await press('radio', /1111/);
  await press('button', pay);
  await tracked();
  expect(sentTo('verify/payment')).toHaveLength(1);
  expect(placed()).toMatchObject([{discount: 10}]);
});

it.each<[string, string[] | undefined]>([
  ['Pay QAR 88.00', undefined],
  ['Place Order', ['1006_1']],
])('takes the bill without the treasure when its time is up (%s)', async (pay, baskets) => {
  const setting = {baskets, line: {treasureId: 1}, before: [setRemainingTime('00:01')]};
  const {store, placed} = await openCheckout([1006001, 1006002], setting);
  await screen.findByText('Treasure discount');
  changeWorld(world, {treasureEnds: {102: 1}});
  act(() => void store.dispatch(setRemainingTime('')));
  await waitFor(() => expect(screen.queryByText('Treasure discount')).toBeNull());

  await press('radio', /1111/);
  await press('button', pay);
  await tracked();
  expect([alerts(), placed().map(orderTotal)]).toEqual([[], [88]]);
});

it('keeps its bill when a verification names no total', async () => {
  await openCheckout([1001001]);
  await press('radio', 'Cash on delivery');
  ApiClient.defaults.adapter = async config => ({...(await devBackendAdapter(config)), data: {}});
  await applyCode('MINUS5');
  await waitFor(() => expect(alerts()).toEqual([expect.stringMatching(/server error/)]));
  expect(screen.getByText('Pay QAR 48.00', {includeHiddenElements: true})).toBeTruthy();
});

it('verifies a new address, and does not pay the old total when that fails', async () => {
  const {store} = await openCheckout([1001001]);
  await press('radio', 'Cash on delivery');
  changeWorld(world, {vendors: {1001: {delivery_charge: 12}}});
  faultsIn(world).push({path: 'orders/verify', status: 500, message: 'Try later'});
  act(() => void store.dispatch(setDeliveryDeatilsAction({...OFFICE, address_id: 1021})));
  await waitFor(() => expect(alerts()).toEqual(['Try later']));

  await press('button', 'Pay QAR 48.00');
  await screen.findByRole('button', {name: 'Pay QAR 52.00'});
  expect(sentTo(ADD)).toEqual([]);
});

it('asks for a forced slot before the phone wallet opens, and places the order for it', async () => {
  const {placed} = await openCheckout([1015001]);
  await press('button', /^Pay with/);
  await waitFor(() => expect(alerts()).toEqual([expect.stringMatching(/time/)]));
  expect(sentTo(ADD)).toEqual([]);

  await press('radio', /[AP]M$/);
  await press('button', /^Pay with/);
  await press('button', 'Confirm payment');
  await tracked();
  expect(placed()).toMatchObject([{payment_mode: 6, scheduled_for: expect.any(Number)}]);
});

it('places a takeaway order with its vehicle, and forgets both afterwards', async () => {
  const before = [setCartToTakeAway({vendor_id: 1005})];
  const {store, placed} = await openCheckout([1005001], {before});
  fireEvent.changeText(screen.getByLabelText(/^Vehicle number/), '4711');
  await press('radio', /1111/);
  await press('button', 'Pay QAR 40.00');
  await tracked();
  expect(sentTo(ADD)[0]?.orders).toMatchObject([{delivery_type: 6, vehicle_number: '4711'}]);
  expect(placed()).toMatchObject([{is_takeaway: true}]);
  expect(store.getState().cart).toMatchObject({takeaway_id: null, vehicleNumber: ''});
});

it('stays a takeaway order when it cannot be delivered', async () => {
  const before = [setCartToTakeAway({vendor_id: 1005})];
  const {placed} = await openCheckout([1005001], {before});
  changeWorld(world, {vendors: {1005: {delivers_here: false}}});
  await press('radio', /1111/);
  await press('radio', 'Delivery');
  await waitFor(() => expect(alerts()).toEqual([expect.stringMatching(/does not deliver/)]));

  await waitFor(async () => {
    await press('button', 'Pay QAR 40.00');
    expect(placed()).toMatchObject([{is_takeaway: true}]);
  });
  expect(alerts()).toHaveLength(1);
});

const ABROAD = {
  customer: 141,
  before: [
    saveCountryData(markets('').find(({code}) => code === 2) as never),
    setDeliveryDeatilsAction({latitude: 0, longitude: 0, address_id: 1411}),
  ],
};

it('pays one courier for several baskets', async () => {
  const baskets = ['1001_1', '1013_1'];
  const {placed} = await openCheckout([1001001, 1013001], {...ABROAD, baskets});
  await press('radio', 'Cash on delivery');
  await press('button', 'Place Order');
  await tracked();
  expect(placed().map(orderTotal)).toEqual([85, 40]);
});

it('pays the price of the courier who fits the means', async () => {
  const {placed} = await openCheckout([1001001], ABROAD);
  await screen.findByRole('button', {name: /75\.00$/});
  await press('radio', 'Cash on delivery');
  await press('button', /85\.00$/);
  await tracked();
  expect(placed().map(orderTotal)).toEqual([85]);
});
