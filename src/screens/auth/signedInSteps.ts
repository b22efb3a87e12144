import {ATTRIBUTION_TOKENS} from '@/constants/attributionTokens';
import {STORAGE_KEYS} from '@/constants/storageKeys';
import {askPermission, readPosition} from '@/device/position';
import {storage} from '@/device/storage';
import type {Point} from '@/records/common';
import type {DeliveryDetails} from '@/records/deliveryDetails';
import AnalyticService from '@/services/analytics/AnalyticService';
import {watchSession} from '@/services/api/session';
import {
  beginPlaceChoice,
  changeDeliveryAddress,
  changeDeliveryAddressFromCoords,
  hasMoved,
  nearestAddress,
  type PlaceChoice,
  savedPoint,
} from '@/store/app/deliveryPoint';
import {
  addressLeftBy,
  changeBackgroundUser,
  hasChosenPlace,
  isPlaceOfAnother,
} from '@/store/auth/signOut';
import {isGcc} from '@/store/country/market';
import {setHomeIsLoading} from '@/store/listing/filterSlice';
import {tellPhoneOwner} from '@/store/splash/phoneOwner';
import type {AppThunk, RootState} from '@/store/store';
import {metres} from '@/utils/geo';

/** Two readings of one spot differ a little, and that is no reason to load home again. */
const SAME_PLACE_METRES = 100;

/** Where the phone was at the start. */
const startOf = ({app}: RootState) => ({
  latitude: app.current_latitude_only_for_first_load,
  longitude: app.current_longitude_only_for_first_load,
});

/** The place that the app shows, unless the customer before has left it behind; else that of the start. */
function knownPoint(state: RootState): Point | undefined {
  const [shown, start] = [state.app.deliveryDetails, startOf(state)];
  const isShown = shown?.latitude && !(start.latitude && isPlaceOfAnother(state));
  const {latitude, longitude} = isShown ? shown : start;
  return latitude && longitude ? {latitude, longitude} : undefined;
}

function isBeside(here: Point, {latitude, longitude}: Partial<DeliveryDetails>): boolean {
  return Boolean(latitude && longitude && metres(here, {latitude, longitude}) <= SAME_PLACE_METRES);
}

/**
 * Makes the nearest saved address the delivery place, unless the customer picks one meanwhile. Without one
 * near, the next customer on a phone gets the place where it is.
 */
export const nearLocation = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const {addressSchema, addressDefulatChooseRadiusKM} = getState().splash.splashData;
  const saved = addressSchema?.local ?? [];
  if ((saved.length === 0 && !isPlaceOfAnother(getState())) || isGcc(getState())) {
    return;
  }
  const isSameCustomer = watchSession();
  // The place of the start makes it the next customer's, but the phone may have been carried on since.
  const isOfAnother = isPlaceOfAnother(getState());
  const chosenId = addressLeftBy(getState());
  const deliverNear = async (here: Point | undefined, choice: PlaceChoice) => {
    const nearest = here && nearestAddress(saved, here, addressDefulatChooseRadiusKM, chosenId);
    const former = getState().app.deliveryDetails;
    if (!here || !isSameCustomer() || (nearest && nearest.id === former?.address_id)) {
      return;
    }
    if (nearest) {
      await dispatch(
        changeDeliveryAddress({...savedPoint(nearest), address_type: 0}, null, choice),
      );
    } else if (isOfAnother && !former?.address_id && !isBeside(here, former ?? {})) {
      await dispatch(changeDeliveryAddressFromCoords(here, choice));
    }
    if (hasMoved(former ?? {}, getState())) {
      // A listing below the sign-in has loaded for the former place meanwhile.
      dispatch(setHomeIsLoading(true));
    }
  };

  const isChosen = hasChosenPlace(getState());
  const atOnce = beginPlaceChoice();
  const onceFound = beginPlaceChoice();
  // A phone takes seconds to find itself, and the customer may go on to the checkout before.
  await deliverNear(knownPoint(getState()), atOnce);
  if (!isChosen && (await askPermission())) {
    await deliverNear(await readPosition('exact').catch(() => undefined), onceFound);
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
