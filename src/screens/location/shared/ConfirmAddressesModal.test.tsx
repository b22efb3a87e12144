import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {Alert} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {requestsIn} from '@dev-backend/requestLog';
import {getWorld} from '@dev-backend/world';
import {renderOnScreen} from '@test/renderOnScreen';

import {storage} from '@/device/storage';
import {updateAuthToken} from '@/store/auth/authSlice';
import {setConfirmAddressModalAction} from '@/store/modal/modalSlice';

import ConfirmAddressesModal from './ConfirmAddressesModal';

const world = getWorld('default');
const LINES = [{Quantity: 1, vendor_id: 1001, platform_id: 2}];
const BASKETS = [{basket_id: '1002_1', item_count: 2}];

const keep = (partition: string, fields: Record<string, unknown>) =>
  storage.setItem(
    `persist:${partition}`,
    JSON.stringify(
      Object.fromEntries(
        Object.entries(fields).map(([name, value]) => [name, JSON.stringify(value)]),
      ),
    ),
  );

async function confirm(ProductList: object[], baskets: object[]) {
  requestsIn(world).length = 0;
  await keep('cart', {ProductList, _persist: {version: 1, rehydrated: true}});
  await keep('multiCart', {baskets, _persist: {version: 2, rehydrated: true}});
  const {store, asked} = renderOnScreen(<ConfirmAddressesModal />);
  await waitFor(() => {
    const {auth, cart, multiCart} = store.getState();
    expect([auth, cart, multiCart].every(({_persist}) => _persist.rehydrated)).toBe(true);
  });
  act(() => {
    store.dispatch(updateAuthToken('t-141'));
    store.dispatch(setConfirmAddressModalAction({isConfirmAddressModalCartOpen: true}));
  });
  fireEvent.press(await screen.findByRole('button', {name: 'Yes, deliver here'}));
  await waitFor(() => expect(requestsIn(world).length).toBeGreaterThan(0));
  return {asked, sent: requestsIn(world)[0]?.fields};
}

it.each([
  ['the cart', LINES, BASKETS, 'PlaceOrder', {vendor_id: 1001}],
  ['a single basket', [], BASKETS, 'MultiCheckoutScreen', {orders: [{vendor_id: 1002}]}],
])('takes %s to checkout', async (_, lines, baskets, screenName, body) => {
  faultsIn(world).push({path: 'orders/verify', status: 200});
  const {asked, sent} = await confirm(lines, baskets);
  await waitFor(() =>
    expect(asked.at(-1)).toMatchObject({payload: {name: 'Private', params: {screen: screenName}}}),
  );
  expect(sent).toMatchObject(body);
});

it('says why baskets cannot go on', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  faultsIn(world).push({path: 'orders/verify', status: 302, message: 'The shop is closed'});
  const {asked} = await confirm([], BASKETS);
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toBe('The shop is closed'));
  expect(asked).toHaveLength(0);
});
