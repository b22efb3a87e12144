import {readdirSync} from 'node:fs';

import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';

import {events} from '@/device/analytics/events';
import {backgroundRecord} from '@/device/backgroundRecord';
import {readRecord, storage} from '@/device/storage';
import {changeDeliveryAddress} from '@/store/app/deliveryPoint';
import {getUserProfile} from '@/store/profile/profileRequests';
import {selectProfile} from '@/store/profile/profileSlice';
import store, {rootReducer} from '@/store/store';

import {buildLoginPayload} from './loginPayload';
import {signedOut} from './signedOut';
import {loginOtpSendAction, loginOtpVerificationAction} from './signInRequests';
import {signOut} from './signOut';

/** What belongs to the phone and not to its customer: whole partitions, or some fields of one. */
const STAYS: Record<string, 'all' | string[]> = {
  app: [
    // Down to its coordinates: see below.
    'deliveryDetails',
    'languageId',
    'country',
    'countries',
    'countryMobileCodeList',
    'currentLoacation',
    'customerInitialLocation',
    'cellId',
    'locationId',
    'zoneId',
    'current_latitude_only_for_first_load',
    'current_longitude_only_for_first_load',
    'isHuawei',
    'fcmToken',
    'toast',
    'publicAlertState',
    'isBack',
    'isAnimatedTopBar',
    'showsTipAnimation',
    'checksAddressDistance',
  ],
  splash: [
    'splashData',
    'PlatfromList',
    'favoriteBrands',
    'wbUrl',
    'vendorCardV2DesignEnabled',
    'multiorderEnabled',
    'multiorderVerticals',
    'CrossVerticalBasketsSupport',
    'CrossVerticalBasketsMax',
    'productSearchVerticals',
    'PnD_termsAndConditions',
    'BnD_termsAndConditions',
  ],
  // Baskets wait for whoever signs in next.
  multiCart: 'all',
  vendorProductlist: ['vendorTakeaway'],
  filter: ['edition'],
  country: 'all',
  services: 'all',
  modal: 'all',
  interactions: 'all',
  platform: 'all',
  treasure: ['isBottomActive', 'isTreasureItemVisible'],
};

/** Something that is surely not the start value. */
function used(value: unknown): unknown {
  if (Array.isArray(value)) {
    return [...value, 'used'];
  }
  if (typeof value === 'object' && value !== null) {
    return {...value, used: {}};
  }
  return typeof value === 'boolean' ? !value : `${String(value)} used`;
}

const fieldsOf = (partition: object, change: (value: unknown) => unknown) =>
  Object.fromEntries(Object.entries(partition).map(([field, value]) => [field, change(value)]));

it('leaves the store as a guest has it', () => {
  // A partition joins the store when its file is loaded.
  readdirSync('src/store', {recursive: true, encoding: 'utf8'})
    .filter(file => /Slices?\.ts$/.test(file))
    .forEach(file => jest.requireActual(`@/store/${file}`));
  const guest = rootReducer(undefined, {type: 'start'});
  expect(guest).toHaveProperty('favourites');
  const usedStore = fieldsOf(guest, partition => fieldsOf(partition as object, used));
  const after = rootReducer(usedStore as typeof guest, signedOut());

  const left = Object.entries(after).flatMap(([name, partition]) => {
    const stays = STAYS[name] ?? [];
    const start = guest[name as keyof typeof guest] as unknown as Record<string, unknown>;
    return Object.entries(partition)
      .filter(([field]) => stays !== 'all' && !stays.includes(field))
      .filter(([field, value]) => JSON.stringify(value) !== JSON.stringify(start[field]))
      .map(([field]) => `${name}.${field}`);
  });
  expect(left).toEqual([]);
});

it('forgets who was here and keeps the place on the map', async () => {
  const entry = {countryCode: '974', mobile: '55000102', isValid: true};
  const payload = await buildLoginPayload(store.getState(), entry);
  await store.dispatch(loginOtpSendAction(payload)).unwrap();
  await store
    .dispatch(loginOtpVerificationAction({...payload, otp: '123456', AddressVersion: 0}))
    .unwrap();
  const home = {latitude: 25.2856, longitude: 51.531, address_id: 7, address: 'Door 3'};
  await store.dispatch(changeDeliveryAddress(home));
  await storage.setItem('setClevertapProfileV2', 'yes');
  await storage.setItem('recentStickerNames', '["Noor"]');
  await backgroundRecord.setData(JSON.stringify({user_id: 102, fcm_token: 'push'}));
  expect(store.getState().auth).toMatchObject({isLogin: true, userData: {id: 102}});

  faultsIn(getWorld('default')).push({path: 'customer/profile/get', delay_ms: 100});
  const late = store.dispatch(getUserProfile());

  const identify = jest.spyOn(events, 'setUserId');
  await signOut();

  expect(identify).toHaveBeenLastCalledWith(undefined);
  const {auth, app, splash} = store.getState();
  expect(auth).toMatchObject({isLogin: false, token: null, userData: {}});
  expect(splash.splashData.addressSchema).toBeUndefined();
  // The guest's rows are asked for at once.
  expect(app.deliveryDetails).toMatchObject({
    latitude: 25.2856,
    longitude: 51.531,
    location_id: 1,
    cell_id: 'cell-1',
  });
  expect(app.deliveryDetails?.address_id).toBeUndefined();
  expect(await readRecord('DeliveryDetails')).toEqual(app.deliveryDetails);
  expect(await storage.getItem('setClevertapProfileV2')).toBeNull();
  expect(await storage.getItem('recentStickerNames')).toBeNull();
  expect(JSON.parse((await backgroundRecord.getData()) ?? '')).toEqual({
    user_id: 'Guest User',
    fcm_token: 'push',
  });
  await late;
  expect(selectProfile(store.getState()).isLoaded).toBe(false);
});
