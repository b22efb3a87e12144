import {setTimeout as wait} from 'node:timers/promises';

import {act, screen, waitFor} from '@testing-library/react-native';
import {AppState, type AppStateStatus, Linking} from 'react-native';

import {faultsIn} from '@dev-backend/faults';
import {countSockets, silenceSockets} from '@dev-backend/live/sockets';
import {AREAS, FAR_AREA} from '@dev-backend/town/areas';
import {findDriver} from '@dev-backend/town/drivers';
import {bookTrip, cancelTrip} from '@dev-backend/trips/trips';
import {advanceClock, getWorld, runClock} from '@dev-backend/world';
import {returnNetwork} from '@test/network';
import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';
import {requestsTo, sentTo} from '@test/requests';
import {goBack, push, startWithPages} from '@test/vendorPages';

import {TripStatus} from '@/constants/trip';
import type * as DeviceMap from '@/device/map';
import type {PositionWatch} from '@/device/position/types';
import type {Point} from '@/records/common';
import {trip} from '@/records/ride';
import {updateUserData} from '@/store/auth/authSlice';
import {selectTrip} from '@/store/rideTracking/rideTrackingSlice';

import ChatWithDriver from './help/ChatWithDriver';
import RideTrackingScreen from './RideTrackingScreen';
import {useTripSheets} from './useTripSheets';

// The marker stands where it is sent; its glide has a test of its own.
jest.mock('@/components/map/MovingMarker', () => ({
  MovingMarker: jest.requireActual<typeof DeviceMap>('@/device/map').MapMarker,
}));

let phone: PositionWatch | undefined;
jest.mock('@/device/position', () => ({
  askPermission: async () => true,
  watchPosition: (watch: PositionWatch) => {
    phone = watch;
    return () => {
      phone = undefined;
    };
  },
}));

const world = getWorld('default');
const pass = (seconds: number) => act(async () => advanceClock(world, seconds));
const channels = (count: number) => waitFor(() => expect(countSockets(world)).toBe(count));
const car = () => screen.getByLabelText('Your car').props.coordinate as Point;
const areaAt = (id: number) => AREAS.find(area => area.id === id)!;

async function start(dropOff = areaAt(2)) {
  runClock(world, false);
  ['trips', 'faults'].forEach(name => world.records.delete(name));
  const app = await startWithPages({RideTrackingScreen, ChatWithDriver}, 102);
  act(() => void app.store.dispatch(updateUserData({id: 102})));
  const trip = bookTrip(world, {customer_id: 102, pickUp: areaAt(1), dropOff});
  await push('RideTrackingScreen', {trip_id: trip.id});
  return {...app, trip};
}

it('follows a trip from the search to its end, with the channels of each status and none after it', async () => {
  await start();
  await screen.findByText('Finding your driver');
  await channels(1);
  expect(phone).toBeUndefined();

  await pass(20);
  await screen.findByText('Your driver is coming');
  await screen.findByText(/^Arriving in/);
  await channels(3);
  const atFirst = await waitFor(car);
  await pass(4);
  await waitFor(() => expect(car()).not.toEqual(atFirst));
  await waitFor(() => expect(phone).toBeDefined());
  await act(async () => phone?.onMove({latitude: 25.3, longitude: 51.5}));
  expect(sentTo('/live')).toMatchObject([{variables: {customerId: '102', latitude: 25.3}}]);

  await pass(38);
  await screen.findByText('Your driver is here');
  await pass(15);
  await screen.findByText(/^Drop off by/);
  expect(phone).toBeUndefined();
  await channels(3);

  await pass(120);
  await screen.findByText('Please pay your driver');
  await channels(1);
  await pass(15);
  await screen.findAllByText('Ride completed');
  await waitFor(() => expect(screen.queryByText('Please pay your driver')).toBeNull());
  await channels(0);
});

it('lets the customer cancel while a driver is looked for, and asks anew once one is found', async () => {
  const {store} = await start();
  const status = () => selectTrip(store.getState())?.trip.status;
  await press('Cancel ride');
  await screen.findByText('Keep my ride');
  expect(status()).toBe(TripStatus.REQUESTED);
  await pass(3);
  await waitFor(() => expect(status()).toBe(TripStatus.CREATED));
  // A sheet needs a moment to close.
  await act(() => wait(50));
  expect(screen.getByText('Keep my ride')).toBeOnTheScreen();
  await pass(15);
  await waitFor(() => expect(screen.queryByText('Keep my ride')).toBeNull());
});

it('believes another driver who is much farther away', async () => {
  const {trip} = await start();
  await pass(50);
  await screen.findByText('Arriving in a few minutes');
  Object.assign(trip, {
    driver_id: 'd7',
    vehicle_id: 'black',
    requested_at: trip.requested_at + 33_000,
  });
  await screen.findByText('Mariam');
  await screen.findByText(/^Arriving in 1\d minutes/);
});

it('knows after a tunnel what happened in it', async () => {
  const {trip} = await start();
  await pass(50);
  await screen.findByText('Your driver is coming');
  await channels(3);
  faultsIn(world).push({path: `trip/${trip.id}`, answer: 'none', times: 'always'});
  act(() => silenceSockets(world));
  await pass(30);
  faultsIn(world).length = 0;
  expect(screen.getByText('Your driver is coming')).toBeOnTheScreen();

  await act(async () => returnNetwork());
  await screen.findByText('On the way');
  const {latitude} = areaAt(1);
  await waitFor(() => expect(car().latitude).toBeGreaterThan(latitude));
});

it('rests in the background, and while another page covers it', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  await start();
  await channels(1);
  const turn = (state: AppStateStatus) =>
    act(async () => {
      AppState.currentState = state;
      listen.mock.calls.forEach(([, onChange]) => onChange(state));
    });
  await turn('background');
  await channels(0);
  await pass(20);
  await turn('active');
  await screen.findByText('Your driver is coming');
  await channels(3);
  await push('Home', {});
  await channels(0);
  await goBack();
  await channels(3);
  await goBack();
  await channels(0);
  expect(phone).toBeUndefined();
});

it('writes a note to whoever drives by then', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const {trip} = await start();
  await pass(20);
  await screen.findByText('Your driver is coming');
  trip.driver_id = 'd7';
  await push('ChatWithDriver', {});
  await screen.findAllByText('Mariam');
  await press('I have luggage');
  await press('Send as a text message');
  const number = findDriver('d7')?.phone;
  expect(open.mock.calls).toEqual([[`sms:${number}?&body=I%20have%20luggage`]]);
});

it('asks for a new way to the right end once the driver has left the old one', async () => {
  await start();
  await pass(116);
  await screen.findByText('On the way');
  await channels(3);
  await waitFor(car);
  const time = jest.spyOn(Date, 'now');
  const begun = Date.now();
  for (const second of [2, 4, 6, 8, 10]) {
    time.mockReturnValue(begun + second * 1000);
    const before = car();
    await pass(2);
    await waitFor(() => expect(car()).not.toEqual(before));
  }
  time.mockRestore();
  const {latitude, longitude} = areaAt(2);
  await waitFor(() =>
    expect(sentTo('maps/api/v1/route')).toMatchObject([
      {destination: `${latitude},${longitude}`, origin: expect.stringMatching(/^[\d.]+,[\d.]+$/)},
    ]),
  );
});

it.each([
  ['QAR 25', 1],
  [0, 0],
])('asks for cash of %s with %s sheets', (value, count) => {
  const status = TripStatus.ARRIVED_AT_DROP_OFF;
  const Sheets = () => {
    useTripSheets(trip.read({trip: {status}, dueAmount: {value}}));
    return null;
  };
  renderOnScreen(<Sheets />);
  expect(screen.queryAllByText('Please pay the driver in cash')).toHaveLength(count);
});

it('says that nobody comes, and looks again between the same places', async () => {
  const {asked, events, trip} = await start(areaAt(FAR_AREA));
  await pass(20);
  await screen.findByRole('button', {name: 'Return'});
  await channels(0);
  await press('Look again');
  expect(asked).toMatchObject([
    {payload: {params: {screen: 'Ride', params: {isMovaroAI: true, again: trip.id}}}},
  ]);
  expect(events('go_driver_not_found')).toEqual([{userRetry: true, screen_name: 'ride_tracking'}]);
  await waitFor(() => expect(screen.queryByText('Look again')).toBeNull());
});

it('offers another try, keeps what it knows when a refresh fails, and tells of a cancelled ride', async () => {
  runClock(world, false);
  const app = await startWithPages({RideTrackingScreen}, 102);
  const trip = bookTrip(world, {customer_id: 102, pickUp: areaAt(1), dropOff: areaAt(2)});
  const down = {path: `trip/${trip.id}`, status: 500, times: 'always'} as const;
  faultsIn(world).push(down);
  await push('RideTrackingScreen', {trip_id: trip.id});
  await screen.findByText('Try again');
  faultsIn(world).length = 0;
  await press('Try again');
  await screen.findByText('Finding your driver');
  await channels(1);

  faultsIn(world).push(down);
  const before = requestsTo(`trip/${trip.id}`).length;
  await pass(20);
  await waitFor(() => expect(requestsTo(`trip/${trip.id}`).length).toBeGreaterThan(before));
  expect(screen.getByText('Finding your driver')).toBeOnTheScreen();
  faultsIn(world).length = 0;

  cancelTrip(world, trip, TripStatus.CANCELED_DRIVER);
  await pass(2);
  await screen.findByText('Trip was canceled');
  expect(app.events('go_rebook')).toEqual([]);
  await channels(0);
});
