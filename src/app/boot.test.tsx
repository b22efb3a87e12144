import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {AppRegistry} from 'react-native';

import {ordersOf} from '@dev-backend/orders/orders';
import {changeWorld, getWorld} from '@dev-backend/world';
import {openQuestions} from '@test/androidPhone';
import {requestsTo} from '@test/requests';

import {deviceInfo} from '@/device/deviceInfo';
import {storage} from '@/device/storage';
import {rootNavigationRef} from '@/navigation/rootReference';
import store from '@/store/store';

// The phone's own adapters run; only the packages below them are replaced.
jest.unmock('@/device/push');
jest.unmock('@/device/push/localNotices');
jest.mock('expo-location', () => jest.requireActual('@test/androidPhone').location);
jest.mock('expo-notifications', () => jest.requireActual('@test/androidPhone').notifications);
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

/** Compiles most of the app, on a machine that may be busy. */
const PATIENCE = {timeout: 90_000};

const GARLIC_BREAD = 1001001;

type Drawn = ReturnType<typeof screen.toJSON>;

/** A browser shows a string that stands outside a text; a phone does not. */
function looseStrings(drawn: Drawn | string, parent = ''): string[] {
  if (typeof drawn === 'string') {
    return drawn === '' || /Text|TSpan/.test(parent) ? [] : [`"${drawn}" in ${parent}`];
  }
  const nodes = Array.isArray(drawn) ? drawn : drawn ? [drawn] : [];
  return nodes.flatMap(({type, children}) =>
    (children ?? []).flatMap(child => looseStrings(child, type)),
  );
}

const asked = () => openQuestions.map(({permission}) => permission);

async function find(role: 'button' | 'tab' | 'radio', name: string | RegExp) {
  const found = await screen.findByRole(role, {name}, PATIENCE);
  expect(looseStrings(screen.toJSON())).toEqual([]);
  return found;
}

async function allow(permission: string) {
  await waitFor(() => expect(asked()).not.toEqual([]), PATIENCE);
  expect(asked()).toEqual([permission]);
  await act(async () => openQuestions[0]?.allow());
}

it('starts on a phone, and goes from the first question to an order, a ride and the assistant', async () => {
  const errors: string[] = [];
  jest.spyOn(console, 'error').mockImplementation((...given: unknown[]) => {
    // The app's own timers go on between the steps of this test.
    if (!String(given[0]).includes('not wrapped in act')) {
      errors.push(given.map(String).join(' '));
    }
  });
  // The welcome pages come by a timer, and would cover whichever step is under way.
  await storage.setItem('isFirstTime', 'false');
  // A phone with the newest version, or the update sheet would cover home.
  jest.replaceProperty(deviceInfo, 'appVersion', '1.0.0');
  const world = getWorld('default');
  changeWorld(world, {
    favourites: {102: {products: [GARLIC_BREAD]}},
    products: {[GARLIC_BREAD]: {price: 42}},
  });
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  require('../../index');
  const Root = register.mock.calls.findLast(([name]) => name === 'main')![1]();
  render(<Root />);

  fireEvent.press(await find('button', 'English'));
  const share = await find('button', 'Share Location');
  expect(asked()).toEqual([]);
  fireEvent.press(share);
  await allow('location');

  const skip = await find('button', 'Skip');
  expect(asked()).toEqual([]);
  fireEvent.press(skip);
  const account = await find('tab', 'Account');
  await allow('notices');

  fireEvent.press(account);
  fireEvent.press(await find('button', 'Sign in'));
  fireEvent.changeText(await screen.findByLabelText('Mobile number', {}, PATIENCE), '55000102');
  fireEvent.press(await find('button', 'Continue'));
  fireEvent.changeText(await screen.findByLabelText('Enter the code', {}, PATIENCE), '123456');
  await screen.findByText('Omar Saleh', {}, PATIENCE);

  fireEvent.press(await find('button', 'Favourites'));
  fireEvent.press(await find('tab', 'Products'));
  fireEvent.press(await find('button', 'Add: Garlic Bread'));
  await waitFor(() => expect(store.getState().multiCart.baskets).not.toEqual({}), PATIENCE);
  act(() => rootNavigationRef.navigate('Bottom', {screen: 'Basket'}, {pop: true}));
  fireEvent.press(await find('button', 'Checkout'));
  fireEvent.press(await find('radio', 'Cash on delivery'));
  fireEvent.press(await find('button', 'Place Order'));
  await find('button', 'Track Order');
  expect(ordersOf(world, 102)[0]?.lines).toMatchObject([{product_id: GARLIC_BREAD}]);

  act(() => rootNavigationRef.navigate('RIDE_NAVIGATOR'));
  fireEvent.press(await find('button', /^Where to/));
  const field = await screen.findByLabelText('Where to?', {}, PATIENCE);
  fireEvent.changeText(field, 'airport');
  fireEvent.press(await find('button', /^Airport/));
  fireEvent.press(await find('radio', /^Comfort/));
  fireEvent.press(await find('button', /^Choose Comfort/));
  const confirm = await find('button', /^Confirm/);
  await waitFor(() => expect(confirm).toBeEnabled(), PATIENCE);
  fireEvent.press(confirm);
  fireEvent.press(await find('radio', /1111/));
  fireEvent.press(await screen.findByTestId('pay_button', {}, PATIENCE));
  await screen.findAllByText(/^Finding your driver/, {}, PATIENCE);

  act(() => rootNavigationRef.navigate('MovaroAIModal'));
  await find('button', 'Find pizza near me');
  await waitFor(() => {
    // It does nothing until the conversation is connected.
    const suggestion = screen.queryByRole('button', {name: 'Find pizza near me'});
    if (suggestion) {
      fireEvent.press(suggestion);
    }
    expect(suggestion).toBeNull();
  }, PATIENCE);
  await screen.findAllByText('Build Your Pizza', {}, PATIENCE);

  const start = requestsTo('bootstrap').at(-1);
  expect(start?.fields).toMatchObject({fcmToken: 'phone-token', latitude: 25.2856});
  expect(looseStrings(screen.toJSON())).toEqual([]);
  expect(asked()).toEqual([]);

  // A new letter or display size: Android builds the page anew, in the same engine.
  screen.unmount();
  render(<Root />);
  await find('tab', 'Account');
  expect(errors).toEqual([]);
}, 300_000);
