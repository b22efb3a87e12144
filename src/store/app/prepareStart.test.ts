import {waitFor} from '@testing-library/react-native';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {add, allowBaskets, restartedStore, ware} from '@test/carts';
import {holdAnswer} from '@test/holdAnswer';
import {sentTo} from '@test/requests';

import {STORAGE_KEYS} from '@/constants/storageKeys';
import {readRecord, storage} from '@/device/storage';
import {updateAuthToken} from '@/store/auth/authSlice';
import {POLL} from '@/store/createRequestAction';
import {getLandingDetailsAction} from '@/store/home/landingRequests';
import {setUTMParams} from '@/store/services/servicesRequests';
import {createAppStore} from '@/store/store';
import {setIsTakeAway} from '@/store/vendor/vendorProductlistSlice';

import {setDeliveryDeatilsAction} from './appSlice';
import {prepareStart} from './prepareStart';

let mockStarts = 0;
const mockTabs: ((record: string) => void)[] = [];
jest.mock('@/device/restart', () => ({restartApp: async () => void (mockStarts += 1)}));
jest.mock('@/device/otherTabs', () => ({
  watchOtherTabs: (onStored: (record: string) => void) => void mockTabs.push(onStored),
}));

it('starts anew when another tab has changed the language, and not for a newer version', async () => {
  await prepareStart(createAppStore().store);
  const info = await readRecord(STORAGE_KEYS.initialInfo);
  const storeElsewhere = async (change: object) => {
    await storage.setItem(STORAGE_KEYS.initialInfo, JSON.stringify({...info, ...change}));
    mockTabs.forEach(tell => tell(STORAGE_KEYS.initialInfo));
    await new Promise(setImmediate);
  };

  await storeElsewhere({AppVersion: '99'});
  expect(mockStarts).toBe(0);
  await storeElsewhere({language_id: 1});
  expect(mockStarts).toBe(1);
});

it('gives a new run the campaign of yesterday, and requests the place that screens show', async () => {
  await createAppStore().store.dispatch(setUTMParams('kelvadi://open?utm_source=sms'));
  await storage.setItem(STORAGE_KEYS.deliveryDetails, '{damaged');
  const {store} = createAppStore();
  const place = {latitude: 25.3, longitude: 51.5, address_id: 7, cell_id: 12};
  store.dispatch(setDeliveryDeatilsAction(place));

  await prepareStart(store);

  expect(store.getState().services.utmParams).toMatchObject({utm_source: 'sms'});
  expect(await readRecord(STORAGE_KEYS.deliveryDetails)).toEqual(place);
  expect(store.getState().app.cellId).toBe(12);
});

it('shows the place that an older version has stored with texts for numbers', async () => {
  const stored = {latitude: '25.3', longitude: '51.5', address_id: '7'};
  await storage.setItem(STORAGE_KEYS.deliveryDetails, JSON.stringify(stored));
  const {store} = createAppStore();
  await prepareStart(store);
  const place = {latitude: 25.3, longitude: 51.5, address_id: 7};
  expect(store.getState().app.deliveryDetails).toEqual(place);
});

it("asks for home's rows while the phone looks for its position, and again when that is elsewhere", async () => {
  const placesOf = () => sentTo('public/landing').map(({location_id}) => Number(location_id));
  const stand = (location_id: number) =>
    storage.setItem(STORAGE_KEYS.deliveryDetails, JSON.stringify({location_id}));
  const {store} = createAppStore();
  const openHome = () => store.dispatch(getLandingDetailsAction()).unwrap();
  await storage.setItem(STORAGE_KEYS.isFirstLaunch, 'false');
  await stand(7);
  await prepareStart(store);
  await waitFor(() => expect(placesOf()).toEqual([7]));
  await openHome();
  expect(placesOf()).toEqual([7]);

  await prepareStart(store);
  await waitFor(() => expect(placesOf()).toEqual([7, 7]));
  await stand(8);
  await openHome();
  expect(placesOf()).toEqual([7, 7, 8]);
  expect(store.getState().home.landingData).not.toHaveLength(0);

  // The phone had no connection yet when it asked.
  jest.replaceProperty(POLL, 'timeout', 50);
  const faults = faultsIn(getWorld('default'));
  faults.push({path: 'customer/landing/config', answer: 'silence'});
  await prepareStart(store);
  await waitFor(() => expect(faults).toEqual([]));
  await openHome();
  expect(placesOf()).toEqual([7, 7, 8, 8]);
});

it('asks for the orders early, but leaves the way free for the start-up request on Android', async () => {
  await storage.setItem(STORAGE_KEYS.isFirstLaunch, 'false');
  const {store} = createAppStore();
  store.dispatch(updateAuthToken('t-102'));
  const config = holdAnswer('public/app/config');
  await prepareStart(store);
  await config.isAnswered();
  expect(sentTo('orders/list')).toEqual([]);
  await config.release();
  await waitFor(() => expect(sentTo('orders/list')).toHaveLength(1));
});

it('keeps take-away only for a vendor whose basket is still there', async () => {
  const {store} = await restartedStore();
  await allowBaskets(store);
  add(store, ware(1_005_001));
  store.dispatch(setIsTakeAway({vendor_id: 1005, value: true}));
  store.dispatch(setIsTakeAway({vendor_id: 1007, value: true}));

  await prepareStart(store);

  expect(store.getState().vendorProductlist.vendorTakeaway).toEqual({1005: true, 1007: false});
});
