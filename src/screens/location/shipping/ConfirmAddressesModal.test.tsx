import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {Alert} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {requestsIn} from '@dev-backend/requestLog';
import {getWorld} from '@dev-backend/world';
import {add, allowBaskets, ware} from '@test/carts';
import {renderOnScreen} from '@test/renderOnScreen';

import {updateAuthToken} from '@/store/auth/authSlice';
import {setConfirmAddressModalAction} from '@/store/modal/modalSlice';

import ConfirmAddressesModal from './ConfirmAddressesModal';

const world = getWorld('default');
const LINES = [11101001];
const BASKETS = [1002001];

async function confirm(lines: number[], baskets: number[]) {
  requestsIn(world).length = 0;
  const {store, asked} = renderOnScreen(<ConfirmAddressesModal />);
  await allowBaskets(store);
  act(() => {
    [...lines, ...baskets].forEach(id => add(store, ware(id)));
    store.dispatch(updateAuthToken('t-141'));
    store.dispatch(setConfirmAddressModalAction({isConfirmAddressModalCartOpen: true}));
  });
  fireEvent.press(await screen.findByRole('button', {name: 'Yes, deliver here'}));
  await waitFor(() => expect(requestsIn(world).length).toBeGreaterThan(0));
  return {asked, sent: requestsIn(world)[0]?.fields};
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

it('says why baskets cannot go on', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  faultsIn(world).push({path: 'orders/verify', status: 302, message: 'The shop is closed'});
  const {asked} = await confirm([], BASKETS);
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toBe('The shop is closed'));
  expect(asked).toHaveLength(0);
});
