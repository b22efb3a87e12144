import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {tripsIn} from '@dev-backend/trips/trips';
import {advanceClock, changeWorld, getWorld, runClock} from '@dev-backend/world';
import {startWith} from '@test/carts';
import {holdAnswer} from '@test/holdAnswer';
import {leaveForAMinute} from '@test/leaveFor';
import {press, pressFirst} from '@test/press';
import {sentTo} from '@test/requests';
import {push, startWithPages} from '@test/vendorPages';

import {ApiClient} from '@/services/api/ApiClient';
import {updateAuthToken} from '@/store/auth/authSlice';
import {CURRENT_ORDERS, getOrdersActionHome} from '@/store/orders/homeOrdersRequest';
import {selectSegmentOrders} from '@/store/orders/selectors';
import {selectRidesHistory} from '@/store/rideBooking/rideBookingSlice';

import OrdersScreen from './OrdersScreen';

const world = getWorld('default');
const LIST = 'customer/v3/orders/list';
const start = (customer?: number) => startWithPages({Home: OrdersScreen}, customer);
const list = () => screen.getByTestId('orders_list');

it('pages through 60 orders without doubles, across a refresh and a failed page', async () => {
  const {store} = await start(102);
  const ids = () => selectSegmentOrders(store.getState(), 0).map(({id}) => id);
  await screen.findByText('#102060');

  const page = holdAnswer(LIST);
  fireEvent(list(), 'endReached');
  await page.isAnswered();
  fireEvent(list(), 'refresh');
  await page.release();
  await waitFor(() => expect(ids()).toHaveLength(40));

  faultsIn(world).push({path: LIST, status: 500});
  fireEvent(list(), 'endReached');
  await press('Try again');
  await waitFor(() => expect(ids()).toHaveLength(60));

  const refresh = holdAnswer(LIST);
  fireEvent(list(), 'refresh');
  await refresh.isAnswered();
  await refresh.release();
  expect(ids()).toEqual(Array.from({length: 60}, (_, age) => 102060 - age));
});

it('goes on to the next page behind an order that it cannot read', async () => {
  const rows = (from: number, count: number) =>
    Array.from({length: count}, (_, index) => ({id: from - index, service_type: 0}));
  jest
    .spyOn(ApiClient, 'request')
    .mockResolvedValueOnce({status: 200, data: {order_list: [null, ...rows(100, 19)]}})
    .mockResolvedValueOnce({status: 200, data: {order_list: rows(81, 3)}});
  const {store} = await start(102);
  await screen.findByText('#100');
  fireEvent(list(), 'endReached');
  await waitFor(() => expect(selectSegmentOrders(store.getState(), 0)).toHaveLength(22));
});

it('takes a reply without a list for no orders', async () => {
  jest.spyOn(ApiClient, 'request').mockResolvedValueOnce({status: 200, data: {order_list: null}});
  await start(102);
  await screen.findByText('Nothing Found');
});

it('asks again when the customer comes back to the app', async () => {
  await start(102);
  await screen.findByText('#102060');
  const asked = sentTo(LIST).length;
  await leaveForAMinute();
  await waitFor(() => expect(sentTo(LIST)).toHaveLength(asked + 1));
});

it('leaves no older state of an order at home', async () => {
  runClock(world, false);
  const {store} = await start(151);
  await act(async () => {
    await store.dispatch(getOrdersActionHome(CURRENT_ORDERS));
  });
  const {orders} = store.getState();
  advanceClock(world, 60);
  await leaveForAMinute();
  await waitFor(() => expect(store.getState().orders.entities).not.toEqual(orders.entities));
  expect(store.getState().orders.ordeListHome).toBe(orders.ordeListHome);
  await push('Home', {});
  await waitFor(() =>
    expect(store.getState().orders.ordeListHome).not.toEqual(orders.ordeListHome),
  );
});

it('keeps each segment to its own orders, and lists trips', async () => {
  const {store, asked} = await start(102);
  act(() => void startWith(store, {isGoEnabled: true}));
  await screen.findByText('#102060');

  const late = holdAnswer(LIST);
  await press('Market', 'tab');
  await late.isAnswered();
  await press('Grocery', 'tab');
  await screen.findByText('#102058');
  await late.release();
  expect(new Set(selectSegmentOrders(store.getState(), 5).map(one => one.platform_id))).toEqual(
    new Set([5]),
  );

  await press('Rides', 'tab');
  await pressFirst('Rebook');
  expect(asked).toMatchObject([{payload: {name: 'RIDE_NAVIGATOR', params: {screen: 'Ride'}}}]);
});

it('pages through 120 trips, of which the store keeps the latest', async () => {
  const [trip] = Object.values(tripsIn(world));
  const old = Array.from({length: 114}, (_, age) => ({...trip!, id: `${age}`, requested_at: -age}));
  changeWorld(world, {trips: Object.fromEntries(old.map(one => [one.id, one]))});
  const {store} = await start(102);
  act(() => void startWith(store, {isGoEnabled: true}));
  await press('Rides', 'tab');
  await screen.findAllByText('Rebook');
  const count = () => (list().props.data as unknown[]).length;
  expect(count()).toBe(50);

  fireEvent(list(), 'endReached');
  await waitFor(() => expect(count()).toBe(100));
  // One more ride has ended meanwhile.
  changeWorld(world, {trips: {new: {...trip, id: 'new'}}});
  fireEvent(list(), 'refresh');
  await waitFor(() => expect(count()).toBe(101));
  fireEvent(list(), 'endReached');
  await waitFor(() => expect(count()).toBe(121));
  expect(selectRidesHistory(store.getState())?.completedTrips).toHaveLength(50);
});

it('orders again though the row has scrolled away meanwhile', async () => {
  const {store, asked} = await start(102);
  await screen.findByText('#102060');
  const details = holdAnswer('customer/orders/reorder');
  await pressFirst('Reorder');
  await details.isAnswered();
  const noRows = {type: 'orders/fulfilled', payload: {order_list: []}, meta: {arg: {}}};
  act(() => void store.dispatch(noRows));
  expect(screen.queryByText('#102060')).toBeNull();
  await details.release();
  await waitFor(() => expect(asked).toMatchObject([{payload: {name: 'Common'}}]));
});

it('leads each kind of order to its screen', async () => {
  const {store, asked, events} = await start();
  await screen.findByText('Sign in to see your orders');
  expect(sentTo(LIST)).toEqual([]);

  const order_list = [
    {id: 1, service_type: 0, vendor_name: 'Short', has_suggestions: 1, is_current_order: true},
    {id: 2, service_type: 0, vendor_name: 'Cancelled', order_status: 8, isEnableReorder: true},
    {id: 3, service_type: 1, service_name: 'Unanswered', order_status: 0},
    {id: 4, service_type: 5, service_name: 'Cleaning', booking_reference: 'B4'},
  ];
  jest.spyOn(ApiClient, 'request').mockResolvedValueOnce({status: 200, data: {order_list}});
  act(() => void store.dispatch(updateAuthToken('t-102')));
  for (const name of [/^Short, 1 ·/, 'Details', /^Unanswered/, /^Cleaning/]) {
    await pressFirst(name);
  }

  expect(asked.map(({payload}) => payload)).toMatchObject([
    {params: {screen: 'AlternativeProducts', params: {order_id: 1}}},
    {params: {screen: 'OrderTrack', params: {order_id: 2}}},
    {params: {screen: 'LaundryDetailsPage', params: {bookingUID: 'B4'}}},
  ]);
  expect(store.getState().app.flowData).toMatchObject({
    flow: 'homeCleaning',
    source: 'orders_list',
  });
  expect(events('Order clicked').slice(2)).toEqual([
    {'Screen name': 'Current orders', 'Order Id': 3, 'Service type': 1},
    {
      'Screen name': 'Current orders',
      'Order Id': 4,
      'Service type': 5,
      home_cleaning_entry_source: 'orders_list',
      home_cleaning_order_id: 4,
    },
  ]);
});
