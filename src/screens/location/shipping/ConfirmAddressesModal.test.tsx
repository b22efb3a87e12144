import {StackActions} from '@react-navigation/native';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {add, allowBaskets, ware} from '@test/carts';
import {holdAnswer} from '@test/holdAnswer';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {onAppEvent} from '@/device/appEvents';
import {rootNavigationRef} from '@/navigation/rootReference';
import type {Country} from '@/records/startup';
import {getGCCAddressesAction} from '@/store/addresses/addressRequests';
import {setDeliveryDeatilsAction} from '@/store/app/appSlice';
import {updateAuthToken} from '@/store/auth/authSlice';
import {openBasket} from '@/store/cart/basketProxy';
import {paidLinesOf, removePaidLines} from '@/store/cart/paidLines';
import {setOnCheckoutClicked} from '@/store/common/commonSlice';
import {saveCountryData} from '@/store/country/countrySlice';
import {setConfirmAddressModalAction} from '@/store/modal/modalSlice';
import type {AppStore} from '@/store/store';

import ConfirmAddressesModal from './ConfirmAddressesModal';

const world = getWorld('default');
const LINES = [11101001];
const BASKETS = [1002001];

async function confirm(lines: number[], baskets: number[], prepare?: (store: AppStore) => unknown) {
  const {store, asked} = renderOnScreen(<ConfirmAddressesModal />);
  await allowBaskets(store);
  act(() => {
    [...lines, ...baskets].forEach(id => add(store, ware(id)));
    store.dispatch(updateAuthToken('t-141'));
    prepare?.(store);
    store.dispatch(setConfirmAddressModalAction({isConfirmAddressModalCartOpen: true}));
  });
  fireEvent.press(await screen.findByRole('button', {name: 'Yes, deliver here'}));
  await waitFor(() => expect(sentTo('orders/verify').length).toBeGreaterThan(0));
  return {store, asked, sent: sentTo('orders/verify')[0]};
}

it.each([
  ['the cart', LINES, BASKETS, 'PlaceOrder', {vendor_id: 11101}],
  ['a single basket', [], BASKETS, 'MultiCheckoutScreen', {orders: [{vendor_id: 1002}]}],
])('takes %s to checkout', async (_, lines, baskets, screenName, body) => {
  faultsIn(world).push({path: 'orders/verify', status: 200});
  const {asked, sent} = await confirm(lines, baskets);
  await waitFor(() =>
    expect(asked.at(-1)).toMatchObject({payload: {name: 'Private', params: {screen: screenName}}}),
  );
  expect(sent).toMatchObject(body);
});

it('asks about the address as it was saved last', async () => {
  const {store} = renderOnScreen(<ConfirmAddressesModal />);
  await act(async () => {
    store.dispatch(updateAuthToken('t-141'));
    store.dispatch(saveCountryData({code: 4, GCC: true} as Country));
    await store.dispatch(getGCCAddressesAction({start: 0, end: 20}));
    const place = {latitude: 0, longitude: 0, address_id: 1412, address: 'Former Street 1'};
    store.dispatch(setDeliveryDeatilsAction(place));
    store.dispatch(setConfirmAddressModalAction({isConfirmAddressModalCartOpen: true}));
  });
  expect(await screen.findByText(/^8 Almond Street/)).toBeTruthy();
  expect(store.getState().app.deliveryDetails?.address).toMatch(/^8 Almond Street/);
});

it.each([
  [{status: 302, message: 'The shop is closed'}, /^The shop is closed$/],
  [{status: 500, message: ''}, /server error .* \(error 500\)$/],
])('says why baskets cannot go on (%#)', async (fault, words) => {
  const alert = jest.spyOn(Alert, 'alert');
  faultsIn(world).push({path: 'orders/verify', ...fault});
  const {asked} = await confirm([], BASKETS);
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(words));
  expect(asked).toHaveLength(0);
});

it('has the cart screen look for what has sold out when the cart is refused', async () => {
  const checkLines = jest.fn();
  const stop = onAppEvent('cartRefused', checkLines);
  faultsIn(world).push({path: 'orders/verify', status: 200, message: 'Not this way.'});
  const {asked} = await confirm(LINES, []);
  await waitFor(() => expect(checkLines).toHaveBeenCalledTimes(1));
  stop();
  expect(asked).toEqual([]);
});

it('verifies the basket that the cart screen shows, whatever other baskets there are', async () => {
  faultsIn(world).push({path: 'orders/verify', status: 200});
  const open = (store: AppStore) => store.dispatch(openBasket('1013_1'));
  const {store, asked, sent} = await confirm([], [1001001, 1013001], open);
  await waitFor(() => expect(asked).toMatchObject([{payload: {params: {screen: 'PlaceOrder'}}}]));
  expect(sent).toMatchObject({vendor_id: 1013});
  expect(store.getState().cart.proxyCheckoutInProgress).toBe(true);
});

it('stays when an order of the hub has failed, and keeps its line out of the next try', async () => {
  faultsIn(world).length = 0;
  const alert = jest.spyOn(Alert, 'alert');
  const {store, asked} = await confirm(LINES, [1019002], ({dispatch}) => {
    dispatch(updateAuthToken('t-102'));
    dispatch(setDeliveryDeatilsAction({latitude: 25.38, longitude: 51.52, address_id: 1021}));
    dispatch(setOnCheckoutClicked(true));
  });
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toMatch(/no longer available/));
  expect(store.getState().multiCart.unavailable_items).toMatchObject([{basket_id: '1019_1'}]);
  expect(asked).toEqual([]);
});

it('hands on no bill with goods that turned out to be paid for', async () => {
  faultsIn(world).push({path: 'orders/verify', status: 200});
  const answer = holdAnswer('customer/v2/orders/verify');
  const {store, asked} = await confirm([...LINES, 11101002], []);
  const paid = paidLinesOf(store.getState().cart.items.slice(0, 1));
  act(() => void store.dispatch(removePaidLines(paid)));
  await answer.release();
  expect(asked[0]).toHaveProperty('payload.params.params.passRespanceData', {});
});

it('opens no checkout over a page that has come meanwhile', async () => {
  faultsIn(world).push({path: 'orders/verify', status: 200});
  const answer = holdAnswer('customer/v2/orders/verify');
  const {asked} = await confirm(LINES, []);
  act(() => rootNavigationRef.dispatch(StackActions.push('Test')));
  await answer.release();
  expect(asked).toEqual([]);
});
