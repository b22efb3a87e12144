import {setTimeout as wait} from 'node:timers/promises';

import {act, screen, waitFor} from '@testing-library/react-native';
import {Alert} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {countSockets, cutSockets} from '@dev-backend/live/sockets';
import type {TownOrder} from '@dev-backend/orders/order';
import * as orderClock from '@dev-backend/orders/orderClock';
import {ordersIn} from '@dev-backend/orders/orders';
import {advanceClock, getWorld, now, runClock} from '@dev-backend/world';
import {holdAnswer} from '@test/holdAnswer';
import {leaveForAMinute} from '@test/leaveFor';
import {press} from '@test/press';
import {sentTo} from '@test/requests';
import {goBack, push, startWithPages} from '@test/vendorPages';

import {FoodDelivery} from '@/device/liveActivity';
import type * as DeviceMap from '@/device/map';
import type {Point} from '@/records/common';
import {updateAuthToken, updateUserData} from '@/store/auth/authSlice';
import {saveCountryData} from '@/store/country/countrySlice';
import {setIsThankYouPageShow} from '@/store/modal/modalSlice';
import {CURRENT_ORDERS, getOrdersActionHome} from '@/store/orders/homeOrdersRequest';
import {selectTrackOf, SetDriverRoute} from '@/store/orders/orderTrackSlice';
import {trackOrderAction} from '@/store/orders/trackRequests';
import {splashScreenAction} from '@/store/splash/splashRequests';
import {metres} from '@/utils/geo';

import OrderTrack from './OrderTrack';

jest.mock('@/device/liveActivity', () => ({
  FoodDelivery: {
    startActivity: jest.fn(),
    updateActivity: jest.fn(),
    endActivityWithOrderId: jest.fn(),
    endAllActivities: jest.fn(),
  },
}));
// The marker stands where it is sent; its glide has a test of its own.
jest.mock('@/components/map/MovingMarker', () => ({
  MovingMarker: jest.requireActual<typeof DeviceMap>('@/device/map').MapMarker,
}));

const [PLACED, IN_KITCHEN, ON_ITS_WAY] = [151_005, 151_004, 151_003];
const world = getWorld('default');
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
const orderOf = (id: number) => ordersIn(world)[id]!;
const pass = (seconds: number) => act(async () => advanceClock(world, seconds));

async function start() {
  runClock(world, false);
  ['orders', 'faults'].forEach(name => world.records.delete(name));
  const app = await startWithPages({OrderTrack}, 151);
  await act(async () => {
    await app.store.dispatch(splashScreenAction({}));
    app.store.dispatch(updateAuthToken('t-151'));
    app.store.dispatch(updateUserData({id: 151}));
  });
  return app;
}
async function open(order_id: number) {
  await push('OrderTrack', {order_id});
  await screen.findByText(String(order_id));
}
async function answerAlert(button: string) {
  const buttons = alert.mock.lastCall?.[2];
  await act(async () => buttons?.find(({text}) => text === button)?.onPress?.());
}
const driverPlace = () => orderClock.orderDriver(orderOf(ON_ITS_WAY), now(world).getTime())!;
const shownDriver = () => screen.getByLabelText('Your rider').props.coordinate as Point;
const driverIsShownAtTheirPlace = () =>
  waitFor(() => expect(metres(shownDriver(), driverPlace())).toBeLessThan(1));

it('shows each step without a pull, and leaves nothing running and nothing old at home', async () => {
  const {store} = await start();
  await act(async () => {
    await store.dispatch(getOrdersActionHome(CURRENT_ORDERS));
  });
  const isAtHome = () => store.getState().orders.ordeListHome.some(({id}) => id === PLACED);
  await open(PLACED);
  expect(sentTo('orders/track')[0]).not.toHaveProperty('latitude');
  await screen.findByText(/We have sent your order/);
  await waitFor(() => expect(countSockets(world)).toBe(1));

  await pass(31);
  await screen.findByText(/is preparing your order/);
  await pass(80);
  await screen.findByText(/is on the way to you/);
  expect(screen.queryByText('Cancel this order')).toBeNull();
  await waitFor(() => expect(countSockets(world)).toBe(2));
  await pass(130);
  await screen.findByText('How was your order?');
  await waitFor(() => expect(countSockets(world)).toBe(0));

  expect(sentTo('orders/list')).toHaveLength(1);
  expect(isAtHome()).toBe(true);
  await goBack();
  await waitFor(() => expect(isAtHome()).toBe(false));
});

it('offers an old order again, but not in a shipping market', async () => {
  const {store} = await start();
  await open(ON_ITS_WAY);
  await pass(300);
  expect(await screen.findAllByRole('button', {name: /^(Order again|Reorder)$/})).toHaveLength(2);
  const market = {code: 2, english_name: 'Oman', currency_en: 'OMR', GCC: true, flagImg: ''};
  act(() => void store.dispatch(saveCountryData(market)));
  expect(screen.queryByRole('button', {name: /^(Order again|Reorder)$/})).toBeNull();
});

it.each(['is followed', 'is covered'])(
  'asks again and tells the reply’s time when the live record is cut off while the order %s',
  async view => {
    await start();
    await open(PLACED);
    await pass(31);
    await screen.findByText(/is preparing your order/);
    if (view === 'is covered') {
      await open(ON_ITS_WAY);
    }

    faultsIn(world).push({path: 'documents', answer: 'none', times: 'always'});
    await act(async () => {
      cutSockets(world);
      advanceClock(world, 60);
    });
    if (view === 'is covered') {
      await goBack();
    }
    await screen.findByText(/is packed/);
    const minutes = orderClock.orderEta(orderOf(PLACED), now(world).getTime());
    expect(screen.getByText(`${minutes} min`)).toBeOnTheScreen();
  },
);

it('asks again as soon as the live record is back, when the return found no network', async () => {
  await start();
  await open(PLACED);
  await pass(31);
  await screen.findByText(/is preparing your order/);
  faultsIn(world).push(
    ...['orders/track', 'documents'].map(path => ({path, answer: 'none'}) as const),
  );
  advanceClock(world, 80);
  await leaveForAMinute();
  await screen.findByText(/is on the way to you/, {}, {timeout: 10_000});
});

it('keeps each page to its own order', async () => {
  await start();
  await open(ON_ITS_WAY);
  const late = holdAnswer('customer/v3/orders/track');
  await push('OrderTrack', {order_id: IN_KITCHEN});
  await late.isAnswered();
  expect(screen.queryByText(/is on the way to you/)).toBeNull();
  await late.release();
  await screen.findByText(/is preparing your order/);

  faultsIn(world).push({path: 'orders/track', status: 500});
  await goBack();
  expect(screen.getByText(/is on the way to you/)).toBeOnTheScreen();
  await goBack();
  await waitFor(() => expect(countSockets(world)).toBe(0));
});

it('follows the driver by polling while the feed is cut, and asks for a route that was left', async () => {
  const {store} = await start();
  await open(ON_ITS_WAY);
  await waitFor(() => expect(countSockets(world)).toBe(2));
  await pass(5);
  await driverIsShownAtTheirPlace();
  expect(sentTo('customer/routes')).toEqual([]);

  const {latitude, longitude} = orderOf(ON_ITS_WAY).to;
  act(() => void store.dispatch(SetDriverRoute([{latitude: latitude + 0.1, longitude}])));
  await pass(5);
  await waitFor(() => expect(sentTo('customer/routes')).toHaveLength(1));

  faultsIn(world).push({path: 'live/realtime', answer: 'none', times: 'always'});
  act(() => cutSockets(world, 'live/realtime'));
  await pass(5);
  await driverIsShownAtTheirPlace();

  // From here on only the feed can tell where the driver is, and only of movements since it is back.
  faultsIn(world).splice(0, 1, {path: 'orders/track', status: 500, times: 'always'});
  await waitFor(
    () => {
      const isThere = metres(shownDriver(), driverPlace()) < 1;
      advanceClock(world, 5);
      expect(isThere).toBe(true);
    },
    {interval: 1000},
  );
});

it('leaves the driver where they were while their phone has not found itself', async () => {
  await start();
  await open(ON_ITS_WAY);
  await waitFor(() => expect(countSockets(world)).toBe(2));
  await pass(5);
  await driverIsShownAtTheirPlace();
  const last = shownDriver();
  const place = {...driverPlace(), latitude: 0, longitude: 0};
  const told = jest.spyOn(orderClock, 'orderDriver').mockReturnValue(place);
  await pass(5);
  await waitFor(() => expect(told).toHaveBeenCalled());
  await act(() => wait(50));
  told.mockRestore();
  expect(shownDriver()).toEqual(last);
});

it('keeps the driver and the door in the picture until the customer moves the map', async () => {
  await start();
  await open(ON_ITS_WAY);
  const map = () => screen.getByTestId('map').props;
  const area = () => {
    const [south, north] = (map().shown as Point[]).map(({latitude}) => latitude);
    const [west, east] = (map().shown as Point[]).map(({longitude}) => longitude);
    return {south, north, west, east, size: north! - south! + east! - west!};
  };
  await waitFor(() => expect(map().shown).toBeDefined());
  const first = area().size;
  await pass(90);
  await waitFor(() => expect(area().size).toBeLessThan(first / 2));
  for (const {latitude, longitude} of [driverPlace(), orderOf(ON_ITS_WAY).to]) {
    expect(latitude).toBeGreaterThan(area().south! - 0.0001);
    expect(latitude).toBeLessThan(area().north! + 0.0001);
    expect(longitude).toBeGreaterThan(area().west! - 0.0001);
    expect(longitude).toBeLessThan(area().east! + 0.0001);
  }
  expect(screen.queryByRole('button', {name: 'Show the whole route'})).toBeNull();

  act(() => void map().onRegionChangeStart({}, {isGesture: true}));
  await press('Show the whole route');
  expect(screen.queryByRole('button', {name: 'Show the whole route'})).toBeNull();
});

it('tells the notice of an order, on its map or without one, and the promise to be on time', async () => {
  const {store} = await start();
  orderOf(ON_ITS_WAY).payment_mode = 1;
  await open(ON_ITS_WAY);
  expect(screen.getByText(/ready in cash/)).toBeOnTheScreen();
  expect(screen.getByText('On-time assurance')).toBeOnTheScreen();
  await press('Details');
  expect(await screen.findByText('On time, or we make it up')).toBeOnTheScreen();
  await press('Got it');

  orderOf(IN_KITCHEN).is_takeaway = true;
  await open(IN_KITCHEN);
  const info_message = 'Please come to the side door.';
  const reply = {...selectTrackOf(store.getState(), IN_KITCHEN)!, info_message};
  act(() => void store.dispatch(trackOrderAction.fulfilled(reply, '', {order_id: IN_KITCHEN})));
  expect(screen.getByText(info_message)).toBeOnTheScreen();
});

it('cancels with a reason, and tells why when it is too late', async () => {
  const {events} = await start();
  await open(PLACED);
  await press('Cancel this order');
  await press('Cancel order');
  expect(alert.mock.lastCall?.[1]).toBe('Please choose a reason');
  expect(events('Cancel order')).toMatchObject([{'Screen Name': 'Order Track', 'Vendor ID': 1001}]);

  await press('The address is wrong', 'radio');
  await press('I ordered by mistake', 'radio');
  await press('Cancel order');
  await answerAlert('Yes');
  await screen.findByText('Order cancelled');
  expect(sentTo('order/cancel')).toMatchObject([
    {order_id: PLACED, selected_canceld_resone_index: 0},
  ]);
  expect(alert.mock.lastCall?.[1]).toBe('Your order has been cancelled.');

  await open(IN_KITCHEN);
  await press('Cancel this order');
  await press('It takes too long', 'radio');
  await press('Cancel order');
  await pass(70);
  await answerAlert('Yes');
  await waitFor(() =>
    expect(alert.mock.lastCall?.[1]).toBe('This order can no longer be cancelled.'),
  );
});

it('knows a cancellation whose answer was lost', async () => {
  await start();
  await open(PLACED);
  await press('Cancel this order');
  await press('I ordered by mistake', 'radio');
  await press('Cancel order');
  faultsIn(world).push({path: 'order/cancel', answer: 'lost'});
  await answerAlert('Yes');
  await waitFor(() => expect(alert.mock.lastCall?.[1]).toBe('Your order has been cancelled.'));
});

it('makes do with a reply that has no reasons to cancel and no line above the time', async () => {
  const {store} = await start();
  await open(PLACED);
  const reply = selectTrackOf(store.getState(), PLACED)!;
  const bare = {...reply, cancel_reasons: [], data: {...reply.data, within_message: ''}};
  act(() => void store.dispatch(trackOrderAction.fulfilled(bare, '', {order_id: PLACED})));
  expect(screen.getByText(/^\d+ min$/)).toBeOnTheScreen();

  await press('Cancel this order');
  await press('It takes too long', 'radio');
  await press('Cancel order');
  await answerAlert('Yes');
  await screen.findByText('Order cancelled');
  expect(sentTo('order/cancel')).toMatchObject([{selected_canceld_resone_index: 1}]);
});

it('unfolds what was chosen for a line', async () => {
  await start();
  const chosen = (id: number) => [{id, added: true}];
  const sent = {
    product_id: 1001002,
    optionList: [{id: 100100201, options: chosen(100100203)}],
    adonsList: chosen(100100205),
    removeList: chosen(100100207),
  };
  orderOf(PLACED).lines = [
    {product_id: 1001002, name: ['Pasta', ''], quantity: 1, price: 26, sent},
  ];
  await open(PLACED);
  await press('Show details');

  for (const choice of ['Toppings Prawns (QAR 6.00)', 'Parmesan( QAR 3 )', 'Without Chilli']) {
    expect(screen.getByText(choice)).toBeOnTheScreen();
  }
});

it('greets with the new order, not the former, and starts its live activity once', async () => {
  const {store} = await start();
  await act(() => store.dispatch(trackOrderAction({order_id: IN_KITCHEN})));
  act(() => void store.dispatch(setIsThankYouPageShow({isThankYouPageShow: true})));
  await push('OrderTrack', {order_id: PLACED});
  await screen.findByText(/keep you posted/);
  await act(() => store.dispatch(trackOrderAction({order_id: PLACED})));

  expect(jest.mocked(FoodDelivery!.startActivity).mock.calls).toEqual([
    [
      '151005',
      expect.any(String),
      expect.stringMatching(/^\d+ min$/),
      0.25,
      'Arriving in',
      'kelvadi://kelvadi/?platform_id=1&order_id=151005',
    ],
  ]);
  await press('Track Order');
  expect(store.getState().modal.isThankYouPageShow).toBe(false);
});

it.each<[string, Partial<TownOrder>, string]>([
  ['take-away', {is_takeaway: true}, 'Pick up here'],
  ['shipped', {courier: 'dhl'}, 'DHL'],
  ['scheduled', {scheduled_for: Date.now() + 86_400_000}, 'Scheduled'],
  ['unpaid', {started_at: null}, 'Waiting for payment'],
])('shows no rider for an order that is %s', async (_, change, told) => {
  await start();
  Object.assign(orderOf(ON_ITS_WAY), change);
  await open(ON_ITS_WAY);

  expect(screen.getByText(told)).toBeOnTheScreen();
  expect(screen.queryByLabelText('Your rider')).toBeNull();
});

it('offers another try when the first reply fails', async () => {
  await start();
  faultsIn(world).push({path: 'orders/track', answer: 'garbage'});
  await push('OrderTrack', {order_id: PLACED});
  await press('Try again');

  expect(await screen.findByText(/We have sent your order/)).toBeOnTheScreen();
});
