import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {orderTotal} from '@dev-backend/orders/order';
import {changeWorld} from '@dev-backend/world';
import {add, ware} from '@test/carts';
import {devBackendAdapter} from '@test/devBackendAdapter';
import {holdAnswer} from '@test/holdAnswer';
import {
  ADD,
  alerts,
  answerAlert,
  applyCode,
  OFFICE,
  openCheckout,
  tracked,
  world,
} from '@test/orderCheckout';
import {press} from '@test/press';
import {sentTo} from '@test/requests';

import {ApiClient} from '@/services/api/ApiClient';
import {setDeliveryDeatilsAction} from '@/store/app/appSlice';
import {changeDeliveryAddress} from '@/store/app/deliveryPoint';
import {removeFromBasket} from '@/store/multiCart/multiCartSlice';
import {setRemainingTime} from '@/store/treasure/treasureSlice';

jest.mock('@/hooks/moves');

it('takes the new total after a refusal, so that paying again works', async () => {
  const {placed} = await openCheckout([1001001]);
  changeWorld(world, {vendors: {1001: {delivery_charge: 12}}});
  await press('Cash on delivery', 'radio');
  await press('Pay QAR 48.00');
  await waitFor(() => expect(alerts()).toEqual([expect.stringMatching(/amount has changed/)]));
  await act(async () => jest.mocked(Alert.alert).mock.calls[0]?.[2]?.[0]?.onPress?.());

  await press('Pay QAR 52.00');
  await tracked();
  expect(placed().map(orderTotal)).toEqual([52]);
});

it('leads back to the cart, which says what has sold out, once the order is refused', async () => {
  const {asked} = await openCheckout([1001001]);
  changeWorld(world, {products: {1001001: {stock: 0}}});
  await press('Cash on delivery', 'radio');
  await press('Pay QAR 48.00');
  await waitFor(() => expect(alerts()).toEqual([expect.stringMatching(/no longer available/)]));
  expect(asked).toEqual([]);
  await answerAlert('OK');
  await waitFor(() => expect(asked).toMatchObject([{type: 'GO_BACK'}]));
  expect(alerts()).toHaveLength(1);
});

it('leads back to the cart when the order is refused, unless there is a bill from before', async () => {
  const {store, asked, openAgain} = await openCheckout([1001001]);
  changeWorld(world, {vendors: {1001: {delivers_here: false}}});
  act(() => void store.dispatch(setDeliveryDeatilsAction({...OFFICE, address_id: 1021})));
  await waitFor(() => expect(alerts()).toEqual([expect.stringMatching(/does not deliver/)]));
  await act(async () => {});
  expect(asked).toEqual([]);

  openAgain();
  await waitFor(() => expect(asked).toMatchObject([{type: 'GO_BACK'}]));
  expect(alerts()).toHaveLength(2);
});

it.each([
  ['says so', []],
  ['gives another reason', [{path: ADD, status: 400, message: 'Not now'}]],
])(
  'goes on without a voucher that another phone has used, when the refusal %s',
  async (_, faults) => {
    const {placed} = await openCheckout([1001001]);
    await applyCode('THANKS15');
    await press('Cash on delivery', 'radio');
    changeWorld(world, {vouchers: {102: []}});
    faultsIn(world).push(...faults);
    await press('Pay QAR 33.00');
    await waitFor(() => expect(alerts()).toHaveLength(1));
    await act(async () => jest.mocked(Alert.alert).mock.calls[0]?.[2]?.[0]?.onPress?.());

    await press('Pay QAR 48.00');
    await tracked();
    expect(placed().map(orderTotal)).toEqual([48]);
    // Nobody loses a code without a word.
    const why = expect.stringMatching(/voucher is not yours/);
    expect(alerts()).toEqual([...faults.map(({message}) => message), why]);
  },
);

it('tells once that a voucher has been used up, also where the hub goes on', async () => {
  const {asked, openAgain} = await openCheckout([1001001], {baskets: ['1001_1']});
  await applyCode('THANKS15');
  await press('Cash on delivery', 'radio');
  changeWorld(world, {vouchers: {102: []}});
  await press('Place Order');
  await waitFor(() => expect(alerts()).toHaveLength(1));
  await answerAlert('OK');
  await waitFor(() => expect(asked).toMatchObject([{type: 'GO_BACK'}]));
  openAgain();
  await screen.findByRole('button', {name: /^Add Voucher/});
  expect(alerts()).toHaveLength(1);
});

it('keeps code and means while the customer is away, the code as long as it fits the order', async () => {
  const {store, openAgain} = await openCheckout([1001001, 1001002], {baskets: ['1001_1']});
  act(() => add(store, ware(1001001, {product_price: 40})));
  openAgain();
  await applyCode('MIN100');
  await screen.findByRole('button', {name: /^MIN100/});
  await press('Cash on delivery', 'radio');
  openAgain();
  await screen.findByRole('button', {name: /^MIN100/});
  expect(screen.getByRole('radio', {name: 'Cash on delivery'})).toBeChecked();

  act(() => void store.dispatch(removeFromBasket({basket_id: '1001_1', product_id: 1001002})));
  openAgain();
  await screen.findByRole('button', {name: /^Add Voucher/});
  expect(alerts()).toEqual([expect.stringMatching(/^This code is for orders/)]);
});

it('opens without a kept code that is refused for the new address', async () => {
  const {asked, openAgain} = await openCheckout([1001001]);
  await applyCode('MINUS5');
  await screen.findByRole('button', {name: /^MINUS5/});
  const refusal = {status: 302, message_en: 'Not at this address', show_change_address: true};
  ApiClient.defaults.adapter = async config => {
    const answer = await devBackendAdapter(config);
    return String(config.data).includes('MINUS5') ? {...answer, data: refusal} : answer;
  };
  openAgain();
  await screen.findByRole('button', {name: /^Add Voucher/});
  expect([asked, alerts()]).toEqual([[], ['Not at this address']]);
});

it('asks before a means costs the code, and pays the new total only once it is agreed', async () => {
  const {placed} = await openCheckout([1001001]);
  await applyCode('VISA15');
  await press('Cash on delivery', 'radio');
  await press('Pay QAR 42.00');
  await screen.findByText('This code needs a Visa card');
  expect(sentTo(ADD)).toEqual([]);

  await press('Go on without the code');
  await waitFor(() => expect(alerts()).toEqual(['Your order now comes to QAR\u00A048.00.']));
  expect(sentTo(ADD)).toEqual([]);

  await answerAlert('Pay QAR 48.00');
  await tracked();
  expect(sentTo(ADD)[0]).toMatchObject({voucher_code: '', total_amount: '48.00'});
  expect(placed().map(orderTotal)).toEqual([48]);
});

it('keeps the code, and pays nothing, when a yes is taken back while its price is awaited', async () => {
  await openCheckout([1001001]);
  await applyCode('VISA15');
  await press('Cash on delivery', 'radio');
  await press('Pay QAR 42.00');
  const hanging = holdAnswer('customer/v2/orders/verify');
  await press('Go on without the code');
  await hanging.isAnswered();
  // After a long wait the loader that covers it may be closed.
  const no = screen.getByText('Pay another way', {includeHiddenElements: true});
  await act(async () => fireEvent.press(no));
  await hanging.release();
  await screen.findByRole('button', {name: 'Pay QAR 42.00'});
  expect([alerts(), sentTo(ADD)]).toEqual([[], []]);
});

it('asks nothing in the next checkout about a payment that the customer has left', async () => {
  const {openAgain} = await openCheckout([1001001]);
  await applyCode('VISA15');
  await press('Cash on delivery', 'radio');
  const late = holdAnswer('customer/orders/verify/payment');
  await press('Pay QAR 42.00');
  await late.isAnswered();
  openAgain();
  await screen.findByRole('button', {name: /^VISA15/});
  await late.release();
  expect(screen.queryByText('This code needs a Visa card')).toBeNull();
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
  await press('Cash on delivery', 'radio');
  await press('Pay QAR 48.00');
  await press('Go on');
  await tracked();
  expect(placed()).toHaveLength(1);
});

it.each<[string, string[] | undefined]>([
  ['Pay QAR 78.00', undefined],
  ['Place Order', ['1006_1']],
])('keeps a treasure that goes with the means (%s)', async (pay, baskets) => {
  const {placed} = await openCheckout([1006001, 1006002], {baskets, line: {treasureId: 1}});
  await screen.findByText('Treasure discount');
  await press(/1111/, 'radio');
  await press(pay);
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

  await press(/1111/, 'radio');
  await press(pay);
  await tracked();
  expect([alerts(), placed().map(orderTotal)]).toEqual([[], [88]]);
});

it('keeps its bill when a verification names no total', async () => {
  await openCheckout([1001001]);
  await press('Cash on delivery', 'radio');
  ApiClient.defaults.adapter = async config => ({...(await devBackendAdapter(config)), data: {}});
  await applyCode('MINUS5');
  await waitFor(() => expect(alerts()).toEqual([expect.stringMatching(/server error/)]));
  expect(screen.getByText('Pay QAR 48.00', {includeHiddenElements: true})).toBeTruthy();
});

it('verifies a new address, and does not pay the old total when that fails', async () => {
  const {store} = await openCheckout([1001001]);
  await press('Cash on delivery', 'radio');
  changeWorld(world, {vendors: {1001: {delivery_charge: 12}}});
  const fault = {path: 'orders/verify', status: 500};
  faultsIn(world).push({...fault, message: 'Try later'}, {...fault, message: ''});
  act(() => void store.dispatch(setDeliveryDeatilsAction({...OFFICE, address_id: 1021})));
  await waitFor(() => expect(alerts()).toEqual(['Try later']));
  await press('Pay QAR 48.00');
  await waitFor(() => expect(alerts()[1]).toMatch(/server error .* \(error 500\)$/));

  await press('Pay QAR 48.00');
  await screen.findByRole('button', {name: 'Pay QAR 52.00'});
  expect(sentTo(ADD)).toEqual([]);
});

it('orders nothing to the old address while the chosen one waits for its ids', async () => {
  const {store} = await openCheckout([1001001]);
  await press('Cash on delivery', 'radio');
  const lookup = holdAnswer('customer/location/resolve');
  act(() => void store.dispatch(changeDeliveryAddress({...OFFICE, address_id: 1021})));
  await press('Pay QAR 48.00');
  await lookup.release();
  expect(sentTo(ADD)).toEqual([]);

  await press('Pay QAR 48.00');
  await tracked();
  expect(sentTo(ADD)).toMatchObject([{orders: [{address_id: 1021}]}]);
});
