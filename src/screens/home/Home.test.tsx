import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {advanceClock, changeWorld, getWorld, runClock} from '@dev-backend/world';
import {answerWith} from '@test/answerWith';
import {holdAnswer} from '@test/holdAnswer';
import {leaveFor, leaveForAMinute, NIGHT} from '@test/leaveFor';
import {returnNetwork} from '@test/network';
import {renderOnScreen} from '@test/renderOnScreen';
import {sentTo} from '@test/requests';

import {emitAppEvent} from '@/device/appEvents';
import {deviceInfo} from '@/device/deviceInfo';
import {RowKind} from '@/records/homeRows';
import AnalyticService from '@/services/analytics/AnalyticService';
import {ApiClient} from '@/services/api/ApiClient';
import {setDeliveryDeatilsAction} from '@/store/app/appSlice';
import {updateAuthToken, updateUserData} from '@/store/auth/authSlice';
import {addFavoriteVendorAction} from '@/store/home/favouriteVendorRequest';
import {setHomeIsLoading} from '@/store/listing/filterSlice';
import {refreshMembership} from '@/store/proSubscription/refreshMembership';
import {splashScreenAction} from '@/store/splash/splashRequests';
import {globalValues} from '@/utils/globalValues';

import Home from './Home';

const world = () => getWorld('default');
const request = jest.spyOn(ApiClient, 'request');
const landingFetches = () =>
  request.mock.calls.filter(([{url}]) => url === 'public/landing').length;

beforeEach(async () => {
  jest.replaceProperty(deviceInfo, 'appVersion', '1.0.0');
  await AnalyticService.initConfig();
  globalValues.isNav = false;
  request.mockClear();
});

async function openHome(customer?: number) {
  const app = renderOnScreen(<></>, {customer});
  const {store} = app;
  await act(async () => {
    await store.dispatch(splashScreenAction({}));
    // The stored session of the test before has come back meanwhile.
    store.dispatch(updateAuthToken(customer ? `t-${customer}` : null));
    store.dispatch(updateUserData({id: customer}));
  });
  app.redraw(<Home />);
  const home = () => store.getState().home;
  const isLoaded = () =>
    waitFor(() => expect([home().Loading, home().landingData.length > 0]).toEqual([false, true]));
  return {...app, home, isLoaded};
}

const EVEN_RESTAURANTS = Array.from({length: 65}, (_, index) => 1002 + 2 * index);

const moveTo = (latitude: number) => setDeliveryDeatilsAction({latitude, longitude: 51.53});

it('draws the public rows first, then replaces only those that get hearts', async () => {
  changeWorld(world(), {favourites: {102: {vendors: EVEN_RESTAURANTS}}});
  const own = holdAnswer('customer/landing');
  const {home} = await openHome(102);
  await own.isAnswered();
  expect(screen.getAllByTestId('home_row').length).toBeGreaterThan(5);
  expect(screen.queryByText('Your gift is ready')).toBeNull();
  const painted = home().landingData;

  await own.release();
  expect(await screen.findByText(/gift/)).toBeVisible();
  const replaced = home().landingData.filter(row => !painted.includes(row));
  expect(new Set(replaced.map(({type}) => type))).toEqual(
    new Set([RowKind.TOP_BRANDS, RowKind.VENDORS]),
  );
  const vendors = replaced.flatMap(row => (row.type === RowKind.VENDORS ? row.items : []));
  expect(vendors.filter(({favourite}) => favourite).map(({id}) => id)).toEqual(
    vendors.map(({id}) => id).filter(id => EVEN_RESTAURANTS.includes(id)),
  );
  expect(vendors.some(({favourite}) => favourite === 1)).toBe(true);
});

it('fills a heart in its row of vendors that was set on another page', async () => {
  const {store, home, isLoaded} = await openHome(102);
  await isLoaded();
  await screen.findByText(/gift/);
  const listed = () =>
    home().landingData.flatMap(row => (row.type === RowKind.VENDORS ? row.items : []));
  const vendor_id = listed().find(({favourite}) => favourite === 0)?.id ?? 0;
  await act(() => store.dispatch(addFavoriteVendorAction({vendor_id, platform_id: 1, status: 1})));
  expect(listed().find(({id}) => id === vendor_id)?.favourite).toBe(1);
});

it.each([
  [102, false],
  [123, true],
])('sends on what picks the rows: customer %i, failed payment %s', async (customer, isTold) => {
  const {home, isLoaded} = await openHome(customer);
  await isLoaded();
  expect(home().landingData.some(({type}) => type === RowKind.RETRY_PAYMENT)).toBe(isTold);
});

it('no longer tells of a failed payment once it was made on another page', async () => {
  const {store, home, isLoaded} = await openHome(123);
  await isLoaded();
  await screen.findByText('Your Pro payment has failed');
  changeWorld(world(), {memberships: {123: {hasFailedRenewal: false}}});
  await act(() => store.dispatch(refreshMembership()));
  await waitFor(() => expect(screen.queryByText('Your Pro payment has failed')).toBeNull());
  expect(home().landingData.length).toBeGreaterThan(0);
});

it('loads once for a new address, after the fetch that is running', async () => {
  const own = holdAnswer('customer/landing');
  const {store, isLoaded} = await openHome(102);
  await own.isAnswered();
  act(() => void store.dispatch(moveTo(25.3)));
  act(() => void store.dispatch(setHomeIsLoading(true)));
  expect(landingFetches()).toBe(1);

  await own.release();
  await waitFor(() => expect(landingFetches()).toBe(2));
  await isLoaded();
  expect(landingFetches()).toBe(2);
});

it('asks again after a night, once more after a pause, and keeps its rows until the network is there', async () => {
  const {home, isLoaded} = await openHome(102);
  await isLoaded();
  await waitFor(() => expect(home().isOrAgainListCalled).toBe(true));
  await leaveForAMinute();
  expect(landingFetches()).toBe(1);
  const rows = home().landingData;

  const random = jest.spyOn(Math, 'random').mockReturnValue(0);
  faultsIn(world()).push({path: 'public/landing', answer: 'none', times: 2});
  await leaveFor(NIGHT);
  await waitFor(() => expect(landingFetches()).toBe(2));
  await waitFor(() => expect(landingFetches()).toBe(3), {timeout: 5000});
  await isLoaded();
  expect(home().landingData).toBe(rows);
  act(returnNetwork);
  await waitFor(() => expect(home().landingData).not.toBe(rows));
  random.mockRestore();
  expect(landingFetches()).toBe(4);
  // Only who is open offers the same order again.
  expect(sentTo('customer/orders/reorder')).toHaveLength(4);
});

it('offers another try without rows, and keeps the rows that it has', async () => {
  faultsIn(world()).push({path: 'public/landing', status: 500});
  const {store, home, isLoaded} = await openHome();
  fireEvent.press(await screen.findByRole('button', {name: /try/i}));
  await isLoaded();
  const rows = home().landingData;

  faultsIn(world()).push({path: 'public/landing', status: 500});
  act(() => void store.dispatch(moveTo(25.31)));
  await waitFor(() => expect(landingFetches()).toBe(3));
  await isLoaded();
  expect(home().landingData).toBe(rows);
  expect(screen.queryByRole('button', {name: /try again/i})).toBeNull();
});

it('stays open when an editor has mistyped the colours of a banner', async () => {
  const banner = {platform_id: 1, bgColor: 'F0502A', textColor: 'Red'};
  const {stop} = answerWith({'public/landing': {data: {landing_header: {items: [banner]}}}});
  const {home} = await openHome();
  await waitFor(() => expect(home().landingHeader?.items).toHaveLength(1));
  expect(screen.getAllByRole('button', {name: /search/i})).not.toHaveLength(0);
  stop();
});

it('opens the banner that shows, and tells which it was', async () => {
  const record = jest.spyOn(AnalyticService, 'recordEvent');
  const {asked, isLoaded} = await openHome();
  await isLoaded();
  act(() => emitAppEvent('OnHeroBannerClicked', 'header tabs'));
  expect(asked.at(-1)?.payload).toMatchObject({params: {params: {vendor_id: 1001}}});
  expect(record).toHaveBeenCalledWith('home_click', null, {
    click_source: 'hero_banner',
    ui_block: 'hero',
    target_type: 'platform',
    target_id: 1001,
  });
});

it('shows a trip instead of the orders, and the orders as they move on', async () => {
  const intervals = jest.spyOn(globalThis, 'setInterval');
  runClock(world(), false);
  // They have been running since an earlier test asked for them.
  world().records.delete('trips');
  world().records.delete('orders');
  const {home} = await openHome(151);
  expect(await screen.findByText(/^Drop-off in/)).toBeVisible();
  expect(screen.queryByText(/Order placed/)).toBeNull();

  changeWorld(world(), {trips: {7007: null}});
  const [refresh] = intervals.mock.calls.find(([, every]) => every === 15_000) ?? [];
  await act(async () => refresh?.());
  expect(await screen.findByText(/Order placed/)).toBeVisible();
  advanceClock(world(), 16);
  expect(await screen.findByText(/Order accepted/)).toBeVisible();

  const lastEnded = () => home().initialReorderList[0]?.order_id;
  const before = lastEnded();
  advanceClock(world(), 400);
  await waitFor(() => expect(lastEnded()).toBeGreaterThan(before ?? 0));
});

it.each([
  [false, 1],
  [true, 0],
])('asks for an update; forced: %s', async (force_update, closeButtons) => {
  changeWorld(world(), {release: {app_verion: '1.0.1', force_update}});
  await openHome();
  expect(await screen.findByRole('button', {name: 'Update now'})).toBeOnTheScreen();
  expect(screen.queryAllByRole('button', {name: 'Close'})).toHaveLength(closeButtons);
});

it('asks for no update in a browser, which has the newest version after each start', async () => {
  jest.replaceProperty(deviceInfo, 'isFromStore', false);
  changeWorld(world(), {release: {app_verion: '1.0.1', force_update: true}});
  const {store} = await openHome();
  expect(store.getState().modal.isUpdateSheetDue).toBe(false);
});
