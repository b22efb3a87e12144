// Both order checkouts on the local back end. A test that uses this mocks `@/hooks/moves`.
import {createStackNavigator} from '@react-navigation/stack';
import type {UnknownAction} from '@reduxjs/toolkit';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {ordersOf} from '@dev-backend/orders/orders';
import {textTable} from '@dev-backend/texts/textTable';
import {changeWorld, getWorld} from '@dev-backend/world';

import {resetTo} from '@/hooks/moves';
import MultiCheckoutScreen from '@/screens/checkout/MultiCheckoutScreen';
import PlaceOrder from '@/screens/checkout/PlaceOrder';
import AnalyticService from '@/services/analytics/AnalyticService';
import {ApiClient} from '@/services/api/ApiClient';
import {setDeliveryDeatilsAction} from '@/store/app/appSlice';
import {updateAuthToken} from '@/store/auth/authSlice';
import {openBasket} from '@/store/cart/basketProxy';
import {selectUnifiedBaskets} from '@/store/cart/unifiedCart';
import {createVerifyPayload, verifySetting} from '@/store/orderPlacing/createVerifyPayload';
import {askVerify} from '@/store/orderPlacing/verify';

import {add, allowBaskets, ware} from './carts';
import {devBackendAdapter} from './devBackendAdapter';
import {press, pressFirst} from './press';
import {renderOnScreen} from './renderOnScreen';
import {sentTo} from './requests';

const Stack = createStackNavigator();
export const world = getWorld('default');
export const OFFICE = {latitude: 25.2897, longitude: 51.5262, address_id: 1022, address: 'Tower'};
export const ADD = 'customer/v3/orders/add';

type Setting = {
  baskets?: string[];
  line?: object;
  customer?: number;
  balance?: number;
  before?: UnknownAction[];
};

/** Every product costs 40 and every delivery 8. With `baskets`, the checkout of these; else of the first. */
export async function openCheckout(ids: number[], setting: Setting = {}) {
  const {baskets, line, customer = 102, balance = 30, before: steps = []} = setting;
  const wares = ids.map(id => ware(id, {product_price: 40, ...line}));
  const plain = {price: 40, promotion: false, choices: false, stock: null};
  const vendor = {delivery_charge: 8, free_delivery_above: 0, minimum_order: 0, is_open: true};
  changeWorld(world, {
    products: Object.fromEntries(ids.map(id => [id, plain])),
    vendors: Object.fromEntries(wares.map(({vendor_id}) => [vendor_id, vendor])),
    balances: {102: balance},
    treasureEnds: {102: Infinity},
  });
  const {store, asked, redraw} = renderOnScreen(<></>, {customer});
  await act(() =>
    allowBaskets(store, {
      language_keys: textTable.keys,
      payment_url_part: 'http://localhost:4010/w/default/pay',
    }),
  );
  act(() => {
    store.dispatch(updateAuthToken(`t-${customer}`));
    store.dispatch(setDeliveryDeatilsAction(OFFICE));
    wares.forEach(product => add(store, product));
    const [first] = Object.keys(store.getState().multiCart.baskets);
    if (!baskets && first) {
      store.dispatch(openBasket(first));
    }
    steps.forEach(step => store.dispatch(step));
  });
  const chosen = selectUnifiedBaskets(store.getState()).filter(one =>
    baskets?.includes(one.basketId),
  );
  const reply =
    baskets &&
    (await askVerify(createVerifyPayload({baskets: chosen, ...verifySetting(store.getState())})));
  const before = ordersOf(world, customer).map(({id}) => id);
  const record = jest.spyOn(AnalyticService, 'recordEvent');
  const draw = (key: string) =>
    redraw(
      <Stack.Navigator key={key} screenOptions={{headerShown: false}}>
        <Stack.Screen
          name="Checkout"
          component={baskets ? MultiCheckoutScreen : PlaceOrder}
          initialParams={{baskets: chosen, passResponseData: reply}}
        />
      </Stack.Navigator>,
    );
  let visits = 0;
  draw('first');
  await screen.findByTestId('place_order_scroll');
  return {
    store,
    asked,
    /** Leaves the checkout, and comes back from the cart. */
    openAgain: () => draw(`visit ${(visits += 1)}`),
    leave: () => redraw(<></>),
    placed: () =>
      ordersOf(world, customer)
        .filter(({id}) => !before.includes(id))
        .reverse(),
    events: (name: string) =>
      record.mock.calls.filter(call => call[0] === name).map(call => call[2]),
  };
}

export const alerts = () => jest.mocked(Alert.alert).mock.calls.map(([, message]) => message);
export async function applyCode(code: string) {
  await press(/^Add Voucher/);
  fireEvent.changeText(await screen.findByLabelText(/promo code/i), code);
  await pressFirst('Apply');
}
export async function answerAlert(label: string) {
  const buttons = jest.mocked(Alert.alert).mock.lastCall?.[2] ?? [];
  // An amount keeps its currency on one line.
  const button = buttons.find(({text}) => text?.replace(/\u00A0/g, ' ') === label);
  await act(async () => button!.onPress?.());
}
/** Pays by card and leaves; the order is placed, but neither its answer nor a list of orders arrives. */
export async function payUnseen(leave: () => void) {
  await waitFor(() => expect(sentTo('orders/list')).toHaveLength(1));
  ApiClient.defaults.adapter = async config => {
    const answer = await devBackendAdapter(config);
    return config.url === ADD ? {...answer, data: '<html>'} : answer;
  };
  faultsIn(world).push({path: 'orders/list', answer: 'none', times: 'always'});
  await press(/1111/, 'radio');
  await press(/^Pay QAR/);
  await screen.findByText('Checking your payment');
  leave();
  ApiClient.defaults.adapter = devBackendAdapter;
  faultsIn(world).length = 0;
}
export const tracked = () =>
  waitFor(() => {
    expect(resetTo).toHaveBeenCalledTimes(1);
    return jest.mocked(resetTo).mock.calls[0]?.[1]?.params;
  });

beforeEach(() => {
  jest.mocked(resetTo).mockClear();
  jest.spyOn(Alert, 'alert').mockClear();
});
afterEach(() => {
  jest.restoreAllMocks();
  ApiClient.defaults.adapter = devBackendAdapter;
});
