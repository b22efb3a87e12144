import {STORAGE_KEYS} from '@/constants/storageKeys';
import {hasPermission, readPosition} from '@/device/position';
import {readRecord} from '@/device/storage';
import type {DeliveryDetails} from '@/records/deliveryDetails';
import {setLocationPermission} from '@/store/app/appSlice';
import {setAddressPopupOnCart} from '@/store/modal/modalSlice';
import type {AppStore} from '@/store/store';
import {calculateDistance} from '@/utils/geo';

/** Kilometres between phone and delivery place that nobody asks about. */
const MAX_DISTANCE = 10;

type Comparison = {
  /** "doubtful": the phone has moved away, or does not tell where it is. */
  verdict: 'near' | 'doubtful' | 'nothing to compare';
  stored: Partial<DeliveryDetails> | undefined;
};

/** Whether the phone is still near the delivery place. It looks, but never asks for permission. */
export async function comparePlace(store: AppStore): Promise<Comparison> {
  const stored = await readRecord<DeliveryDetails>(STORAGE_KEYS.deliveryDetails);
  const isAllowed = await hasPermission();
  store.dispatch(setLocationPermission(isAllowed));
  if (!isAllowed) {
    return {verdict: 'doubtful', stored};
  }
  // Addresses of a shipping market are nowhere on the map.
  if (!stored?.latitude || !stored.longitude) {
    return {verdict: 'nothing to compare', stored};
  }
  const {app, splash} = store.getState();
  try {
    const phone = await readPosition('exact');
    const distance = calculateDistance(
      phone.latitude,
      phone.longitude,
      Number(stored.latitude),
      Number(stored.longitude),
    );
    const isNear = distance <= (splash.splashData.max_distance ?? MAX_DISTANCE);
    return {verdict: isNear ? 'near' : 'doubtful', stored};
  } catch {
    return {verdict: app.isHuawei ? 'nothing to compare' : 'doubtful', stored};
  }
}

/** Before checkout the cart asks whether the place is still right; here it learns if it has to. */
export async function checkPlaceForCart(store: AppStore) {
  const {verdict} = await comparePlace(store);
  if (verdict !== 'nothing to compare') {
    store.dispatch(setAddressPopupOnCart(verdict === 'doubtful'));
  }
}
