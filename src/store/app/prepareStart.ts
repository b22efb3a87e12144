import {Platform} from 'react-native';

import {STORAGE_KEYS} from '@/constants/storageKeys';
import {deviceInfo} from '@/device/deviceInfo';
import {watchOtherTabs} from '@/device/otherTabs';
import {restartApp} from '@/device/restart';
import {readRecord, storage} from '@/device/storage';
import {deliveryDetails} from '@/records/deliveryDetails';
import {type InitialInfo, writeInitialInfo} from '@/services/api/initialInfo';
import {marketFields} from '@/store/country/market';
import {askLandingEarly} from '@/store/home/earlyLanding';
import {askOrderAgain} from '@/store/home/orderAgainRequests';
import {endIdleTakeawayMarks} from '@/store/multiCart/markOpened';
import {CURRENT_ORDERS, getOrdersActionHome} from '@/store/orders/homeOrdersRequest';
import {checkFirstLaunch, getUTMParams} from '@/store/services/servicesRequests';
import {primeSplashPublicData} from '@/store/splash/splashRequests';
import type {AppStore} from '@/store/store';

import {setDeliveryDeatilsAction, setResolvedIds} from './appSlice';

/** Requests read the delivery place from the storage, screens from the store: both get the same. */
async function matchDeliveryPlace(store: AppStore) {
  const key = STORAGE_KEYS.deliveryDetails;
  const stored = deliveryDetails.read(await readRecord(key));
  const held = store.getState().app.deliveryDetails;
  // The start may end with this very place, and the ids are not restored with it.
  store.dispatch(setResolvedIds(stored ?? held ?? {}));
  if (stored) {
    store.dispatch(setDeliveryDeatilsAction(stored));
  } else if (held) {
    await storage.keepItem(key, JSON.stringify(held));
  } else {
    await storage.removeItem(key);
  }
}

const marketIn = ({country_code, currency_code, language_id}: Partial<InitialInfo>) =>
  [country_code, currency_code, language_id].join();

/**
 * The tabs of a browser share the record that every request reads. When another one has changed the
 * language or the market, this one starts anew, or its pages would fill with both.
 */
function followMarket(info: InitialInfo) {
  const compare = async () => {
    const stored = await readRecord<InitialInfo>(STORAGE_KEYS.initialInfo);
    if (stored && marketIn(stored) !== marketIn(info)) {
      await restartApp();
    }
  };
  watchOtherTabs(record => {
    if (record === STORAGE_KEYS.initialInfo) {
      void compare();
    }
  });
}

/**
 * Writes the stored records that every request reads (start-up information, delivery place), once the
 * stored partitions are back. A damaged record would stop each request, so it is replaced here.
 */
export async function prepareStart(store: AppStore): Promise<void> {
  store.dispatch(endIdleTakeawayMarks());
  const info = {
    ...marketFields(store.getState()),
    AppVersion: deviceInfo.appVersion,
    device_type: deviceInfo.systemName,
  };
  // A phone whose storage is full starts with what it has.
  await Promise.allSettled([
    store.dispatch(checkFirstLaunch()),
    store.dispatch(getUTMParams()),
    writeInitialInfo(info),
    matchDeliveryPlace(store),
  ]);
  followMarket(info);

  const onboarding = await storage.getItem(STORAGE_KEYS.onboardingRequired).catch(() => null);
  if (onboarding !== 'true') {
    // These load while the phone looks for its position: configuration, texts, profile pack and home's rows.
    const early = primeSplashPublicData(info);
    void askLandingEarly();
    // Android sends five requests at a time to one host, and the start waits for the one that needs a position.
    void Promise.allSettled([Platform.OS === 'android' && early]).then(() => {
      if (store.getState().auth.isLogin) {
        // A card or row that comes after the others pushes them away under the customer's finger.
        void store.dispatch(getOrdersActionHome(CURRENT_ORDERS));
        void store.dispatch(askOrderAgain());
      }
    });
  }
}
