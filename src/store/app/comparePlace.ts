import {STORAGE_KEYS} from '@/constants/storageKeys';
import {readHuaweiPosition} from '@/device/huawei/position';
import {hasPermission, readPosition} from '@/device/position';
import {readRecord} from '@/device/storage';
import {type DeliveryDetails, deliveryDetails} from '@/records/deliveryDetails';
import {setAddressPopupOnCart} from '@/store/modal/modalSlice';
import type {AppDispatch, RootState} from '@/store/store';
import {calculateDistance} from '@/utils/geo';

import {setLocationPermission} from './appSlice';

/** Up to so many kilometres the phone counts as near, unless the start-up data say otherwise. */
export const MAX_DISTANCE = 10;

type Comparison = {
  /** "doubtful": the phone has moved away, or does not tell where it is. */
  verdict: 'near' | 'doubtful' | 'nothing to compare';
  stored: DeliveryDetails | undefined;
};

/** Whether the phone is still near the delivery place. It looks, but never asks for permission. */
export const comparePlace =
  () =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<Comparison> => {
    const stored = deliveryDetails.read(await readRecord(STORAGE_KEYS.deliveryDetails));
    const isAllowed = await hasPermission();
    dispatch(setLocationPermission(isAllowed));
    if (!isAllowed) {
      return {verdict: 'doubtful', stored};
    }
    // Addresses of a shipping market are nowhere on the map.
    if (!stored?.latitude || !stored.longitude) {
      return {verdict: 'nothing to compare', stored};
    }
    const {app, splash} = getState();
    const read = app.isHuawei ? readHuaweiPosition() : readPosition('exact');
    const phone = await read.catch(() => null);
    if (getState().app.deliveryDetails !== app.deliveryDetails) {
      // Nobody doubts a place that was chosen in the meantime.
      return {verdict: 'nothing to compare', stored};
    }
    if (!phone) {
      return {verdict: app.isHuawei ? 'nothing to compare' : 'doubtful', stored};
    }
    const distance = calculateDistance(
      phone.latitude,
      phone.longitude,
      stored.latitude,
      stored.longitude,
    );
    const isNear = distance <= (splash.splashData.max_distance ?? MAX_DISTANCE);
    return {verdict: isNear ? 'near' : 'doubtful', stored};
  };

/** Raises `showAddressPopupOnCart` when the cart has to ask whether the place is still right. */
export const checkPlaceForCart = () => async (dispatch: AppDispatch) => {
  const {verdict} = await dispatch(comparePlace());
  if (verdict !== 'nothing to compare') {
    dispatch(setAddressPopupOnCart(verdict === 'doubtful'));
  }
};
