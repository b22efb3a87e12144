import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {orderTotal} from '@dev-backend/orders/order';
import {markets} from '@dev-backend/town/countries';
import {changeWorld} from '@dev-backend/world';
import {devBackendAdapter} from '@test/devBackendAdapter';
import {ADD, alerts, OFFICE, openCheckout, tracked, world} from '@test/orderCheckout';
import {press, pressFirst} from '@test/press';
import {sentTo} from '@test/requests';

import {ApiClient} from '@/services/api/ApiClient';
import {setDeliveryDeatilsAction} from '@/store/app/appSlice';
import {setCartToTakeAway} from '@/store/cart/cartSlice';
import {saveCountryData} from '@/store/country/countrySlice';

jest.mock('@/hooks/moves');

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

it('pays the price of the courier who fits the means', async () => {
  const {placed} = await openCheckout([1001001], ABROAD);
  await screen.findByRole('button', {name: /75\.00$/});
  await press('Cash on delivery', 'radio');
  await press(/85\.00$/);
  await tracked();
  expect(placed().map(orderTotal)).toEqual([85]);
});
