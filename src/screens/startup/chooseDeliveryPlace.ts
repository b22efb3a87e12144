import {setCustomerInitalLocationAction} from '@/store/app/appSlice';
import {
  changeDeliveryAddress,
  changeDeliveryAddressFromCoords,
  hasPlace,
  nearestAddress,
  savedPoint,
} from '@/store/app/deliveryPoint';
import {isGcc} from '@/store/country/market';
import type {SplashData} from '@/store/splash/splashRequests';
import type {AppThunk} from '@/store/store';

import type {StartPosition} from './findPosition';

/**
 * Settles where this run delivers to: near a saved address it is that address, else the place where
 * the phone is. A shipping market keeps the address it has. Tells whether there is a place at all.
 */
export const validateData =
  (startUp: SplashData, {latitude, longitude}: StartPosition): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isShipping = isGcc(getState());
    const held = getState().app.deliveryDetails;
    if (isShipping && held) {
      if (held.delivery_address_shortname === undefined) {
        await dispatch(changeDeliveryAddress({...held, delivery_address_shortname: ''}));
      }
    } else if (latitude && longitude) {
      const point = {latitude, longitude};
      const addresses = isShipping ? [] : startUp.addressSchema.local;
      const radius = startUp.addressDefulatChooseRadiusKM;
      const saved = nearestAddress(addresses, point, radius, held?.address_id);
      if (saved?.location_name) {
        dispatch(setCustomerInitalLocationAction(saved.location_name));
      }
      await (saved
        ? dispatch(changeDeliveryAddress(savedPoint(saved)))
        : dispatch(changeDeliveryAddressFromCoords(point)));
    }
    return hasPlace(getState());
  };
