import {STORAGE_KEYS} from '@/constants/storageKeys';
import {deviceInfo} from '@/device/deviceInfo';
import {readRecord, storage} from '@/device/storage';
import type {DeliveryDetails} from '@/records/deliveryDetails';
import {writeInitialInfo} from '@/services/api/initialInfo';
import {marketFields} from '@/store/country/market';
import {checkFirstLaunch} from '@/store/services/servicesRequests';
import type {AppStore} from '@/store/store';

import {setDeliveryDeatilsAction} from './appSlice';

/**
 * Brings into order what every request and the first screen read, once the stored partitions are
 * back. A damaged record would stop each request, so it is dropped here.
 */
export async function prepareStart({dispatch, getState}: AppStore): Promise<void> {
  await dispatch(checkFirstLaunch());
  await writeInitialInfo({
    ...marketFields(getState()),
    AppVersion: deviceInfo.appVersion,
    device_type: deviceInfo.systemName,
  });
  const stored = await readRecord<DeliveryDetails>(STORAGE_KEYS.deliveryDetails);
  if (stored) {
    dispatch(setDeliveryDeatilsAction({latitude: null, longitude: null, ...stored}));
  } else {
    await storage.removeItem(STORAGE_KEYS.deliveryDetails);
  }
}
