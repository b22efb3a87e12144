import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {orderTotal} from '@dev-backend/orders/order';
import {markets} from '@dev-backend/town/countries';
import {advanceClock, changeWorld} from '@dev-backend/world';
import {add, ware} from '@test/carts';
import {type} from '@test/checkoutSections';
import {devBackendAdapter} from '@test/devBackendAdapter';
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
import {press, pressFirst} from '@test/press';
import {sentTo} from '@test/requests';

import {hasPermission, readPosition} from '@/device/position';
import {ApiClient} from '@/services/api/ApiClient';
import {setDeliveryDeatilsAction} from '@/store/app/appSlice';
import {updateUserData} from '@/store/auth/authSlice';
import {openBasket} from '@/store/cart/basketProxy';
import {setCartToTakeAway} from '@/store/cart/cartSlice';
import {saveCountryData} from '@/store/country/countrySlice';

jest.mock('@/hooks/moves');
jest.mock('@/device/position', () => ({
  hasPermission: jest.fn(async () => false),
  readPosition: jest.fn(),
}));

it('asks for a forced slot before the phone wallet opens, and places the order for it', async () => {
  const {placed} = await openCheckout([1015001]);
  await press(/^Pay with/);
  await waitFor(() => expect(alerts()).toEqual([expect.stringMatching(/time/)]));
  expect(sentTo(ADD)).toEqual([]);

  await pressFirst(/[AP]M$/, 'radio');
  await press(/^Pay with/);
  await press('Confirm payment');
  await tracked();
  expect(placed()).toMatchObject([{payment_mode: 6, scheduled_for: expect.any(Number)}]);
});

it('keeps time, tip and way while the customer adds one thing more, not for the next order', async () => {
  const {store, openAgain, placed} = await openCheckout([1001001]);
  await press(/^Schedule/, 'radio');
  await press('Next day');
  await press('7:30 – 8:00 PM', 'radio');
  const extras = () => [
    screen.getByRole('switch', {name: 'Contactless delivery'}),
    screen.getByRole('checkbox', {name: 'QAR 3'}),
  ];
  extras().forEach(extra => fireEvent.press(extra));
  act(() => add(store, ware(1001001, {product_price: 40}), {comments: 'Spicy'}));
  openAgain();
  await screen.findByText(/7:30 – 8:00 PM/);
  extras().forEach(extra => expect(extra).toBeChecked());
  await press(/1111/, 'radio');
  await press(/^Pay QAR/);
  await tracked();
  expect(placed()).toMatchObject([{scheduled_for: expect.any(Number)}]);

  act(() => add(store, ware(1001001, {product_price: 40})));
  act(() => void store.dispatch(openBasket('1001_1')));
  openAgain();
  expect(await screen.findByRole('radio', {name: /^Now/})).toBeChecked();
  extras().forEach(extra => expect(extra).not.toBeChecked());
});

it('says that express delivery applies only while it is offered', async () => {
  const {store, openAgain} = await openCheckout([1001001]);
  const isTold = () => store.getState().app.publicAlertState.showPublicAlert;
  await press('Express delivery', 'switch');
  expect(isTold()).toBe(true);
  await press(/^Schedule/, 'radio');
  openAgain();
  await screen.findByRole('switch', {name: 'Contactless delivery'});
  expect(isTold()).toBeFalsy();
});

it('asks anew for a time that has passed while the customer was away', async () => {
  const {openAgain} = await openCheckout([1001001]);
  await press(/^Schedule/, 'radio');
  await press('Next day');
  await press('7:30 – 8:00 PM', 'radio');
  advanceClock(world, 3 * 24 * 3600);
  openAgain();
  expect(await screen.findByRole('radio', {name: /^Schedule/})).toBeChecked();
  await waitFor(() => expect(screen.queryByText(/7:30 – 8:00 PM/)).toBeNull());
  openAgain();
  await screen.findByText('Choose a delivery time');
  await waitFor(() => expect(screen.queryByText(/No times/)).toBeNull());
});

it('asks anew for a time that has passed on a page that was left open', async () => {
  await openCheckout([1001001]);
  await press(/^Schedule/, 'radio');
  await press('Next day');
  await press('7:30 – 8:00 PM', 'radio');
  advanceClock(world, 3 * 24 * 3600);
  await press('Cash on delivery', 'radio');
  await press(/^Pay QAR/);
  await waitFor(() => expect(alerts()).toEqual(['Please choose a delivery time.']));
  await answerAlert('OK');
  await screen.findByText('Choose a delivery time');
});

it('sends a time from before only once the list of times has it again', async () => {
  const {openAgain, placed} = await openCheckout([1001001]);
  await press(/^Schedule/, 'radio');
  await press('Next day');
  await press('7:30 – 8:00 PM', 'radio');
  await press('Cash on delivery', 'radio');
  faultsIn(world).push({path: 'schedule/suggestedtime', status: 500, times: 'always'});
  openAgain();
  await press(/^Pay QAR/);
  await waitFor(() => expect(alerts()).toEqual([expect.stringMatching(/a day and a time/)]));
  expect(sentTo(ADD)).toEqual([]);

  faultsIn(world).length = 0;
  await answerAlert('OK');
  await press(/^Pay QAR/);
  await press('Close');
  await press(/^Pay QAR/);
  await tracked();
  expect(placed()).toMatchObject([{scheduled_for: expect.any(Number)}]);
});

it('keeps the time that was chosen while the shop was closed, once it has opened', async () => {
  const {openAgain} = await openCheckout([1001001]);
  const visitWhile = (is_open: boolean) => {
    changeWorld(world, {vendors: {1001: {is_open}}});
    openAgain();
  };
  visitWhile(false);
  await press(/^Choose a delivery time/);
  await pressFirst(/[AP]M$/, 'radio');
  expect(screen.queryByRole('radio', {name: /^Now/})).toBeNull();
  visitWhile(true);
  expect(await screen.findByRole('radio', {name: /^Now/})).not.toBeChecked();
  await screen.findByRole('button', {name: /[AP]M$/});
});

it('keeps a gift as it was written while the customer is away, its secret too', async () => {
  const {openAgain} = await openCheckout([1014001]);
  await press('Send as a gift', 'radio');
  await press('Close');
  fireEvent.changeText(screen.getByLabelText('Message on the card'), 'Get well');
  fireEvent.press(screen.getByRole('switch', {name: /anonymously/}));
  openAgain();
  await press('Send as a gift', 'radio');
  await press('Close');
  expect(screen.getByLabelText('Message on the card')).toHaveProp('value', 'Get well');
  expect(screen.getByRole('switch', {name: /anonymously/})).toBeChecked();
});

it('is for somebody else only while it is the order that the customer has sent to them', async () => {
  const {store, openAgain} = await openCheckout([1013001, 1001001]);
  const open = async (basket: string) => {
    act(() => void store.dispatch(openBasket(basket)));
    openAgain();
    await screen.findByRole('radio', {name: 'For me'});
  };
  const forMe = () => screen.getByRole('radio', {name: 'For me'});
  await press('Someone else', 'radio');
  await type('Your name', 'Omar');
  await type('Recipient’s name', 'Sara');
  await type('Recipient’s mobile number', '55000101');
  await press('Save');
  await screen.findByRole('button', {name: /^Sara/});

  await open('1001_1');
  expect(forMe()).toBeChecked();
  await open('1013_1');
  expect(forMe()).not.toBeChecked();
  await press('For me', 'radio');
  await open('1013_1');
  expect(forMe()).toBeChecked();
});

it('keeps the recipient of a prepared gift, and that it has become the customer’s own', async () => {
  // The telephone number stays the customer's own.
  const before = [updateUserData({customer_name: 'Omar Saleh', mobile_number: '55000102'})];
  const {openAgain} = await openCheckout([3010001], {before});
  await press(/^Omar Saleh/);
  await type('Recipient’s name', 'Sami');
  await type('Recipient’s email', 'sami@mail.example');
  await press('Save');
  openAgain();
  await press(/^Sami/);
  expect(screen.getByLabelText('Recipient’s email')).toHaveProp('value', 'sami@mail.example');
  await press('Close');
  await press('For me', 'radio');
  openAgain();
  expect(await screen.findByRole('radio', {name: 'For me'})).toBeChecked();
});

it('places a takeaway order with its vehicle, and forgets both afterwards', async () => {
  const before = [setCartToTakeAway({vendor_id: 1005})];
  const {store, placed} = await openCheckout([1005001], {before});
  fireEvent.changeText(screen.getByLabelText(/^Vehicle number/), '4711');
  await press(/1111/, 'radio');
  await press('Pay QAR 40.00');
  await tracked();
  expect(sentTo(ADD)[0]?.orders).toMatchObject([{delivery_type: 6, vehicle_number: '4711'}]);
  expect(placed()).toMatchObject([{is_takeaway: true}]);
  expect(store.getState().cart).toMatchObject({takeaway_id: null, vehicleNumber: ''});
});

it('measures the way to a takeaway order from the phone, else from the delivery place', async () => {
  changeWorld(world, {vendors: {1005: {latitude: 25.3, longitude: 51.5}}});
  jest.mocked(hasPermission).mockResolvedValue(true);
  jest.mocked(readPosition).mockResolvedValue({latitude: 25.4, longitude: 51.5});
  const before = [setCartToTakeAway({vendor_id: 1005})];
  const {openAgain} = await openCheckout([1005001], {before});
  await screen.findByText('11.1 km');
  jest.mocked(readPosition).mockRejectedValue(new Error('No position in time'));
  openAgain();
  await screen.findByText('2.9 km');
  jest.mocked(hasPermission).mockResolvedValue(false);
});

it('leads back to the hub when one of several shops has closed', async () => {
  const {store, asked} = await openCheckout([1001001, 1013001], {baskets: ['1001_1', '1013_1']});
  changeWorld(world, {vendors: {1013: {is_open: false}}});
  act(() => void store.dispatch(setDeliveryDeatilsAction({...OFFICE, address_id: 1021})));
  await waitFor(() => expect(alerts()).toEqual([expect.stringMatching(/is closed/)]));
  await waitFor(() => expect(asked).toMatchObject([{type: 'GO_BACK'}]));
});

it('becomes a delivery for good by two taps', async () => {
  const before = [setCartToTakeAway({vendor_id: 1005})];
  const {store} = await openCheckout([1005001], {before});
  await press(/1111/, 'radio');
  await screen.findByRole('button', {name: 'Pay QAR 40.00'});
  const waiting: (() => void)[] = [];
  ApiClient.defaults.adapter = async config => {
    await new Promise<void>(arrive => waiting.push(arrive));
    return devBackendAdapter(config);
  };
  const delivery = screen.getByRole('radio', {name: 'Delivery'});
  await act(async () => [fireEvent.press(delivery), fireEvent.press(delivery)]);
  while (waiting.length > 0) {
    await act(async () => {
      waiting.shift()?.();
      await new Promise(setImmediate);
    });
  }
  await screen.findByRole('button', {name: 'Pay QAR 48.00'});
  expect(store.getState().cart.takeaway_id).toBeNull();
});

it('stays a takeaway order when it cannot be delivered', async () => {
  const before = [setCartToTakeAway({vendor_id: 1005})];
  const {placed} = await openCheckout([1005001], {before});
  changeWorld(world, {vendors: {1005: {delivers_here: false}}});
  await press(/1111/, 'radio');
  await press('Delivery', 'radio');
  await waitFor(() => expect(alerts()).toEqual([expect.stringMatching(/does not deliver/)]));

  await waitFor(async () => {
    await press('Pay QAR 40.00');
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
  await press('Cash on delivery', 'radio');
  await press('Place Order');
  await tracked();
  expect(placed().map(orderTotal)).toEqual([85, 40]);
});

it('pays the price of the courier who fits the means, and a code leaves what he takes', async () => {
  const {placed} = await openCheckout([1001001], ABROAD);
  await screen.findByRole('button', {name: /75\.00$/});
  await press('Cash on delivery', 'radio');
  await screen.findByRole('button', {name: /85\.00$/});
  const shipping = () => screen.getAllByText(/45\.00$/).length;
  const before = shipping();
  await applyCode('MINUS5');
  await screen.findByRole('button', {name: /80\.00$/});
  expect(shipping()).toBe(before);
  await press(/80\.00$/);
  await tracked();
  expect(placed().map(orderTotal)).toEqual([80]);
});
