// The errands' checkout on the local back end. A test that uses this mocks `@/hooks/moves`.
import {createStackNavigator} from '@react-navigation/stack';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';

import {ordersIn, ordersOf} from '@dev-backend/orders/orders';
import {textTable} from '@dev-backend/texts/textTable';
import {changeWorld, getWorld} from '@dev-backend/world';

import {resetTo} from '@/hooks/moves';
import {errandDetailGet, parcelVerify, purchaseAsk, purchaseVerify} from '@/records/routes/errands';
import PlaceOrderServices from '@/screens/errands/checkout/PlaceOrderServices';
import {quotationTotal} from '@/screens/errands/quotations/quotationTotal';
import {ask} from '@/services/api/ask';
import {setDeliveryDeatilsAction} from '@/store/app/appSlice';
import {setCartComments} from '@/store/cart/cartSlice';
import {errandFields} from '@/store/errands/errandFields';
import type {AppStore} from '@/store/store';

import {add, allowBaskets, ware} from './carts';
import {renderOnScreen} from './renderOnScreen';

const Stack = createStackNavigator();
export const world = getWorld('default');
export type Kind = 'parcel' | 'purchase';

const OFFICE = {latitude: 25.2897, longitude: 51.5262, address_id: 1022, address: 'Tower'};
const contact = {address_id: null, contact_number: '55123456'};
/** Across town, which costs 25. */
const PARCEL = {
  pickup_location: {...OFFICE, ...contact, contact_name: 'Noor'},
  dropoff_location: {latitude: 25.376, longitude: 51.49, ...contact, contact_name: 'Omar'},
  items: [{description: 'A set of keys'}],
  comment: 'Ring twice',
  location_id: undefined,
};

const NEIGHBOUR = {latitude: 25.2957, longitude: 51.5262, ...contact, contact_name: 'Lina'};

async function parcelParams(isNear: boolean) {
  const verify_params = isNear ? {...PARCEL, dropoff_location: NEIGHBOUR} : PARCEL;
  const {data} = await ask(parcelVerify, verify_params);
  return {passRespanceData: data, isPickUpAddress: true, verify_params};
}

/** Everything of the first shop's offer. */
async function purchaseParams(store: AppStore) {
  const fields = errandFields(store.getState());
  const items = [{item_desc: 'Milk', quantity: 2}];
  const wanted = {delivery_address: 1022, items, comment: '', is_confirmed: true};
  const {order_id = 0} = await ask(purchaseAsk, {...fields, ...wanted, location_id: undefined});
  ordersIn(world)[order_id]!.placed_at -= 30_000;
  const {quotations} = await ask(errandDetailGet, {...fields, order_id, location_id: undefined});
  const [offer] = quotations;
  const whole = offer!.items.map(({id}) => id);
  const {selected_quotation} = quotationTotal(offer!, whole);
  const passRespanceData = await ask(purchaseVerify, {...fields, order_id, selected_quotation});
  return {passRespanceData, order_id, selected_quotation};
}

/** Opened by a customer whose cart holds a dinner with a comment. */
export async function openErrand(kind: Kind, {balance = 10, isNear = false} = {}) {
  changeWorld(world, {balances: {102: balance}});
  const {store, redraw} = renderOnScreen(<></>, {customer: 102});
  const payment_url_part = 'http://localhost:4010/w/default/pay';
  await act(() => allowBaskets(store, {language_keys: textTable.keys, payment_url_part}));
  act(() => {
    store.dispatch(setDeliveryDeatilsAction(OFFICE));
    add(store, ware(1001001));
    store.dispatch(setCartComments('No onions'));
  });
  const cart = () => {
    const {cart: legacy, multiCart} = store.getState();
    return JSON.stringify([legacy, multiCart]);
  };
  const dinner = cart();
  const params = await (kind === 'parcel' ? parcelParams(isNear) : purchaseParams(store));
  redraw(
    <Stack.Navigator screenOptions={{headerShown: false}}>
      <Stack.Screen name="Errand" component={PlaceOrderServices} initialParams={params} />
    </Stack.Navigator>,
  );
  await screen.findByTestId('pay_button');
  return {
    store,
    total: params.passRespanceData.charges.total_price,
    isDinnerUntouched: () => cart() === dinner,
    /** The newest order of the customer, which is the errand's. */
    placed: () => ordersOf(world, 102)[0]!,
  };
}

export const pay = () => act(async () => fireEvent.press(screen.getByTestId('pay_button')));
export const told = (words: RegExp) =>
  waitFor(() => expect(jest.mocked(Alert.alert).mock.lastCall?.[1]).toMatch(words));
/** What has opened over the listing. */
export const opened = async () => {
  await waitFor(() => expect(resetTo).toHaveBeenCalledTimes(1));
  return jest.mocked(resetTo).mock.calls[0]?.[1]?.params;
};

beforeEach(() => {
  jest.mocked(resetTo).mockClear();
  jest.spyOn(Alert, 'alert').mockReset();
});
