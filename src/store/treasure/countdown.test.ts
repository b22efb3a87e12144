import {AppState, type AppStateStatus} from 'react-native';

import {treasureOfferIn} from '@dev-backend/shops/treasure';
import {getWorld} from '@dev-backend/world';

import {storage} from '@/device/storage';
import type {CartProduct} from '@/records/cart';
import {updateAuthToken, updateUserData} from '@/store/auth/authSlice';
import {signOut} from '@/store/auth/signOut';
import {type AppStore, createAppStore, type RootState} from '@/store/store';
import {getVendorDetailsAction} from '@/store/vendor/vendorPageRequests';

import {startCountdown} from './countdown';
import {getTreasureAction} from './treasureRequests';

const START = 'countdownStartTime';
let store: AppStore;
let onAppState: (state: AppStateStatus) => void;

const treasure = () => store.getState().treasure;
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);
const fetchOffer = () => store.dispatch(getTreasureAction()).unwrap();

function returnAfter(seconds: number) {
  jest.setSystemTime(Date.now() + seconds * 1000);
  onAppState('active');
}

beforeEach(async () => {
  jest.useFakeTimers({doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask']});
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    onAppState = listener;
    return {remove: () => {}};
  });
  Object.assign(treasureOfferIn(getWorld('default')), {countDownTime: 2, appCacheExpiry: 0});
  await storage.removeItem(START);
  ({store} = createAppStore());
  store.dispatch(updateAuthToken('t-161'));
});

afterEach(async () => {
  // The clock is one for the whole run: it has to end before the next test.
  await pass(400);
  jest.useRealTimers();
});

it('keeps one clock through a second fetch, and drops the offer at its end', async () => {
  await fetchOffer();
  await pass(1);
  expect(treasure().remainingTime).toBe('02:00');
  await pass(29.5);
  await fetchOffer();
  await pass(0.5);
  expect(treasure().remainingTime).toBe('01:30');
  await pass(89);
  expect(treasure().remainingTime).toBe('00:01');
  await pass(1);
  expect(treasure()).toMatchObject({remainingTime: '', treasure: null, isPopupVisible: false});
  expect(await storage.getItem(START)).toBeNull();
});

it.each([
  [90, '03:30'],
  [301, '05:00'],
])('after a restart, a clock of five minutes begun %i s ago shows %s', async (ago, shown) => {
  await storage.setItem(START, String(Date.now() - ago * 1000));
  await store.dispatch(startCountdown(5));
  await pass(1);
  expect(treasure()).toMatchObject({remainingTime: shown, isPopupVisible: false});
});

it('counts the time in the background, and alerts when a basket holds the treasure', async () => {
  const items = [{}, {treasureId: 1}] as CartProduct[];
  const getState = () =>
    ({...store.getState(), multiCart: {baskets: {one: {items}}}}) as unknown as RootState;
  const dispatch = (action: unknown): unknown =>
    typeof action === 'function' ? action(dispatch, getState) : store.dispatch(action as never);
  await dispatch(getTreasureAction());
  await pass(1);
  returnAfter(60);
  expect(treasure().remainingTime).toBe('00:59');
  returnAfter(60);
  expect(treasure()).toMatchObject({remainingTime: '', isPopupVisible: true});
  expect(treasure().treasure?.vendors).toHaveLength(5);
});

it('has no levels once the time is up, until the offer is made anew', async () => {
  const loadLevels = async () => {
    await store.dispatch(getVendorDetailsAction({vendor_id: 1006, treasure_id: 1})).unwrap();
    return treasure().discountLevels;
  };
  await fetchOffer();
  expect(await loadLevels()).not.toBeNull();
  await pass(121);
  expect(treasure().discountLevels).toBeNull();
  expect(treasure().levelsByVendor).toEqual({});
  expect(await loadLevels()).toBeNull();
  await fetchOffer();
  expect(await loadLevels()).not.toBeNull();
});

it('keeps a clock for its customer through a sign-out, and from the next one', async () => {
  async function signInAndFetch(id: number) {
    store.dispatch(updateAuthToken(`t-${id}`));
    store.dispatch(updateUserData({id}));
    await fetchOffer();
    await pass(1);
  }
  treasureOfferIn(getWorld('default')).customers = [161, 102];
  await signInAndFetch(161);
  await pass(29);
  await signOut();
  await pass(10);
  expect(treasure().remainingTime).toBe('');

  await signInAndFetch(102);
  expect(treasure().remainingTime).toBe('02:00');
  await signOut();
  await signInAndFetch(161);
  expect(treasure().remainingTime).toBe('01:19');
});

it('asks again when the offer has grown old', async () => {
  const offer = Object.assign(treasureOfferIn(getWorld('default')), {appCacheExpiry: 1});
  await fetchOffer();
  await fetchOffer();
  offer.appCacheExpiry = 0;
  await pass(59);
  expect(treasure().treasure?.config?.appCacheExpiry).toBe(1);
  jest.advanceTimersByTime(1000);
  expect(treasure().isTreasureLoading).toBe(true);
});
