import {ATTRIBUTION_TOKENS} from '@/constants/attributionTokens';
import {STORAGE_KEYS} from '@/constants/storageKeys';
import {askPermission, readPosition} from '@/device/position';
import {storage} from '@/device/storage';
import type {Point} from '@/records/common';
import AnalyticService from '@/services/analytics/AnalyticService';
import {watchSession} from '@/services/api/session';
import {
  beginPlaceChoice,
  changeDeliveryAddress,
  nearestAddress,
  savedPoint,
} from '@/store/app/deliveryPoint';
import {changeBackgroundUser} from '@/store/auth/signOut';
import {isGcc} from '@/store/country/market';
import {setHomeIsLoading} from '@/store/listing/filterSlice';
import {tellPhoneOwner} from '@/store/splash/phoneOwner';
import type {AppThunk, RootState} from '@/store/store';

/** A start delivers to where the phone is. Any other place has been chosen, and what waits in a basket is for there. */
const hasChosenPlace = ({
  deliveryDetails: place,
  current_latitude_only_for_first_load: latitude,
  current_longitude_only_for_first_load: longitude,
}: RootState['app']) =>
  Boolean(place?.latitude) && (place?.latitude !== latitude || place?.longitude !== longitude);

async function whereToSearch({app}: RootState): Promise<Point | undefined> {
  if (!hasChosenPlace(app) && (await askPermission())) {
    return readPosition('exact').catch(() => undefined);
  }
  const {latitude, longitude} = app.deliveryDetails?.latitude
    ? app.deliveryDetails
    : {
        latitude: app.current_latitude_only_for_first_load,
        longitude: app.current_longitude_only_for_first_load,
      };
  return latitude && longitude ? {latitude, longitude} : undefined;
}

/** Makes the nearest saved address the delivery place, unless the customer picks one meanwhile. */
export const nearLocation = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const {addressSchema, addressDefulatChooseRadiusKM} = getState().splash.splashData;
  const saved = addressSchema?.local ?? [];
  if (saved.length === 0 || isGcc(getState())) {
    return;
  }
  const isSameCustomer = watchSession();
  const choice = beginPlaceChoice();
  const here = await whereToSearch(getState());
  const nearest = here && nearestAddress(saved, here, addressDefulatChooseRadiusKM);
  if (!nearest || !isSameCustomer()) {
    return;
  }
  const former = getState().app.deliveryDetails;
  const place = await dispatch(
    changeDeliveryAddress({...savedPoint(nearest), address_type: 0}, null, choice),
  );
  if (place && (place.latitude !== former?.latitude || place.longitude !== former?.longitude)) {
    // A listing below the sign-in has loaded for the former place meanwhile.
    dispatch(setHomeIsLoading(true));
  }
};

/** Tells the analytics services, the background task and the sender of notices who has signed in. */
export const reportSignedIn =
  (by: 'login' | 'registration'): AppThunk =>
  (dispatch, getState) => {
    dispatch(tellPhoneOwner());
    const {auth, app, services} = getState();
    const customer = auth.userData;
    if (Object.keys(customer).length === 0) {
      return;
    }
    if (customer.id) {
      void changeBackgroundUser(customer.id);
    }
    const identity = {
      Customer_id: customer.id ?? '',
      Name: customer.customer_name ?? '',
      Email: customer.email ?? '',
      Phone: `${customer.country_mobile_code ?? ''}${customer.mobile_number ?? ''}`,
      FirstName: customer.first_name ?? '',
      LastName: customer.last_name ?? '',
      CountryMobile: customer.country_mobile_name ?? '',
    };
    const record = (name: string, token: string) =>
      AnalyticService.recordEvent(name, token, {...identity, ...services.utmParams});

    record(by === 'login' ? 'User Info' : 'Signup', ATTRIBUTION_TOKENS.userInfo);
    AnalyticService.setLastKnownLocation({
      latitude: app.current_latitude_only_for_first_load,
      longitude: app.current_longitude_only_for_first_load,
    });
    AnalyticService.profileSet({
      ...identity,
      Identity: customer.id ?? '',
      'MSG-email': true,
      'MSG-push': true,
      'MSG-sms': true,
      'MSG-whatsapp': true,
      isLoggedIn: true,
    });
    if (by === 'registration') {
      // Only the profile gives the services the new id; an earlier event counts for the former one.
      record('Registration', ATTRIBUTION_TOKENS.registration);
    }
    storage.setItem(STORAGE_KEYS.profileSent, 'yes').catch(() => {});
  };
