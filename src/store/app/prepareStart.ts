import {STORAGE_KEYS} from '@/constants/storageKeys';
import {deviceInfo} from '@/device/deviceInfo';
import {readRecord, storage} from '@/device/storage';
import type {DeliveryDetails} from '@/records/deliveryDetails';
import {writeInitialInfo} from '@/services/api/initialInfo';
import {marketFields} from '@/store/country/market';
import {checkFirstLaunch} from '@/store/services/servicesRequests';
import {primeSplashPublicData} from '@/store/splash/splashRequests';
import type {AppStore} from '@/store/store';

import {setDeliveryDeatilsAction} from './appSlice';

/**
 * Brings into order what every request and the first screen read, once the stored partitions are
 * back. A damaged record would stop each request, so it is dropped here.
 */
export async function prepareStart(store: AppStore): Promise<void> {
  await store.dispatch(checkFirstLaunch());
  const info = {
    ...marketFields(store.getState()),
    AppVersion: deviceInfo.appVersion,
    device_type: deviceInfo.systemName,
  };
  await writeInitialInfo(info);

  const stored = await readRecord<DeliveryDetails>(STORAGE_KEYS.deliveryDetails);
  if (stored) {
    store.dispatch(setDeliveryDeatilsAction({latitude: null, longitude: null, ...stored}));
  } else {
    await storage.removeItem(STORAGE_KEYS.deliveryDetails);
  }

  if ((await storage.getItem(STORAGE_KEYS.onboardingRequired)) !== 'true') {
    // These need no position: they are under way while the phone looks for one.
    void primeSplashPublicData(info);
  }
}
