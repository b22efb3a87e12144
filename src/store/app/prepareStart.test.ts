import {STORAGE_KEYS} from '@/constants/storageKeys';
import {readRecord, storage} from '@/device/storage';
import {setUTMParams} from '@/store/services/servicesRequests';
import {createAppStore} from '@/store/store';

import {setDeliveryDeatilsAction} from './appSlice';
import {prepareStart} from './prepareStart';

it('gives a new run the campaign of yesterday, and requests the place that screens show', async () => {
  await createAppStore().store.dispatch(setUTMParams('kelvadi://open?utm_source=sms'));
  await storage.setItem(STORAGE_KEYS.deliveryDetails, '{damaged');
  const {store} = createAppStore();
  const place = {latitude: 25.3, longitude: 51.5, address_id: 7};
  store.dispatch(setDeliveryDeatilsAction(place));

  await prepareStart(store);

  expect(store.getState().services.utmParams).toMatchObject({utm_source: 'sms'});
  expect(await readRecord(STORAGE_KEYS.deliveryDetails)).toEqual(place);
});
