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
import type {AppStore} from '@/store/store';

import type {StartPosition} from './findPosition';

/** Makes the phone's position the delivery point, named after the served area around it. */
async function GetLocationNameAndLocationID(store: AppStore, position: StartPosition) {
  const {latitude, longitude} = position;
  if (latitude && longitude) {
    await store.dispatch(changeDeliveryAddressFromCoords({latitude, longitude}));
  }
}

/**
 * Settles where this run delivers to: near a saved address it is that address, else the place where
 * the phone is. A shipping market keeps the address it has. Tells whether there is a place at all.
 */
export async function validateData(
  store: AppStore,
  {addressSchema, addressDefulatChooseRadiusKM}: SplashData,
  position: StartPosition,
): Promise<boolean> {
  if (isGcc(store.getState())) {
    const held = store.getState().app.deliveryDetails;
    if (held && held.delivery_address_shortname === undefined) {
      await store.dispatch(changeDeliveryAddress({...held, delivery_address_shortname: ''}));
    }
    return true;
  }

  const {latitude, longitude} = position;
  const saved =
    latitude && longitude
      ? nearestAddress(
          addressSchema?.local ?? [],
          {latitude, longitude},
          addressDefulatChooseRadiusKM,
        )
      : undefined;
  if (saved) {
    if (saved.location_name) {
      store.dispatch(setCustomerInitalLocationAction(saved.location_name));
    }
    await store.dispatch(changeDeliveryAddress(savedPoint(saved)));
  } else {
    await GetLocationNameAndLocationID(store, position);
  }
  return hasPlace(store.getState());
}
