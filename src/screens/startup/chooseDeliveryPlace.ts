import type {Address} from '@/records/address';
import type {DeliveryDetails} from '@/records/deliveryDetails';
import {setCustomerInitalLocationAction} from '@/store/app/appSlice';
import {
  changeDeliveryAddress,
  changeDeliveryAddressFromCoords,
  nearestAddress,
} from '@/store/app/deliveryPoint';
import {isGcc} from '@/store/country/market';
import type {SplashData} from '@/store/splash/splashRequests';
import type {AppStore} from '@/store/store';

import type {StartPosition} from './findPosition';

const fromSaved = (address: Address): DeliveryDetails => ({
  latitude: address.latitude,
  longitude: address.longitude,
  address_id: address.id,
  delivery_address_shortname: address.delivery_address_shortname,
  address_type: address.address_type || 0,
  address: address.custumer_address,
  location_id: null,
  AddressDetailsForEdit: {location_name: address.location_name},
});

/** Makes the phone's position the delivery point, named after the served area around it. */
async function GetLocationNameAndLocationID({dispatch}: AppStore, position: StartPosition) {
  const {latitude, longitude} = position;
  if (latitude && longitude) {
    await dispatch(changeDeliveryAddressFromCoords({latitude, longitude}));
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
  const {dispatch, getState} = store;
  const stored = () => getState().app.deliveryDetails;

  if (isGcc(getState())) {
    const held = stored();
    if (held && held.delivery_address_shortname === undefined) {
      await dispatch(changeDeliveryAddress({...held, delivery_address_shortname: ''}));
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
      dispatch(setCustomerInitalLocationAction(saved.location_name));
    }
    await dispatch(changeDeliveryAddress(fromSaved(saved)));
  } else {
    await GetLocationNameAndLocationID(store, position);
  }
  return stored() !== null;
}
