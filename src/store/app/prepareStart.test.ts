import {add, allowBaskets, restartedStore, ware} from '@test/carts';

import {STORAGE_KEYS} from '@/constants/storageKeys';
import {readRecord, storage} from '@/device/storage';
import {setUTMParams} from '@/store/services/servicesRequests';
import {createAppStore} from '@/store/store';
import {setIsTakeAway} from '@/store/vendor/vendorProductlistSlice';

import {setDeliveryDeatilsAction} from './appSlice';
import {prepareStart} from './prepareStart';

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

it('keeps take-away only for a vendor whose basket is still there', async () => {
  const {store} = await restartedStore();
  await allowBaskets(store);
  add(store, ware(1_005_001));
  store.dispatch(setIsTakeAway({vendor_id: 1005, value: true}));
  store.dispatch(setIsTakeAway({vendor_id: 1007, value: true}));

  await prepareStart(store);

  expect(store.getState().vendorProductlist.vendorTakeaway).toEqual({1005: true, 1007: false});
});
