import {ATTRIBUTION_TOKENS} from '@/constants/attributionTokens';
import {STORAGE_KEYS} from '@/constants/storageKeys';
import {deviceInfo} from '@/device/deviceInfo';
import {askPermission, readPosition} from '@/device/position';
import {storage} from '@/device/storage';
import type {Point} from '@/records/common';
import AnalyticService from '@/services/analytics/AnalyticService';
import {getStore} from '@/services/storeAccess';
import {changeDeliveryAddress, nearestAddress, savedPoint} from '@/store/app/deliveryPoint';
import {changeBackgroundUser} from '@/store/auth/signOut';
import {isGcc} from '@/store/country/market';
import {onBoardFavouriteBrandsAction} from '@/store/splash/splashRequests';

async function whereToSearch(): Promise<Point | undefined> {
  if (await askPermission()) {
    return readPosition('exact').catch(() => undefined);
  }
  const {app} = getStore().getState();
  const {latitude, longitude} = app.deliveryDetails?.latitude
    ? app.deliveryDetails
    : {
        latitude: app.current_latitude_only_for_first_load,
        longitude: app.current_longitude_only_for_first_load,
      };
  return latitude && longitude ? {latitude, longitude} : undefined;
}

/** Near a saved address the next order goes there, unless the customer chooses a place first. */
export async function nearLocation(): Promise<void> {
  const store = getStore();
  const {app, splash} = store.getState();
  const saved = splash.splashData.addressSchema?.local ?? [];
  if (saved.length === 0 || isGcc(store.getState())) {
    return;
  }
  const here = await whereToSearch();
  const nearest =
    here && nearestAddress(saved, here, splash.splashData.addressDefulatChooseRadiusKM);
  if (nearest && store.getState().app.deliveryDetails === app.deliveryDetails) {
    await store.dispatch(changeDeliveryAddress({...savedPoint(nearest), address_type: 0}));
  }
}

/** Sends the brands chosen in the first run, once. */
export async function setFavouriteList(): Promise<void> {
  const store = getStore();
  const {splash, app} = store.getState();
  const {onBoarding, country, currency} = splash.splashData;
  const isSent = (await storage.getItem(STORAGE_KEYS.brandsSent)) !== null;
  if (!onBoarding || isSent || splash.favoriteBrands.length === 0) {
    return;
  }
  await store.dispatch(
    onBoardFavouriteBrandsAction({
      language_id: app.languageId,
      AppVersion: deviceInfo.appVersion,
      country_code: country?.[0]?.code,
      currency_code: currency,
      favoriteBrands: splash.favoriteBrands,
    }),
  );
  await storage.setItem(STORAGE_KEYS.brandsSent, 'false');
}

const EVENTS = {
  login: [['User Info', ATTRIBUTION_TOKENS.userInfo]],
  registration: [
    ['Signup', ATTRIBUTION_TOKENS.userInfo],
    ['Registration', ATTRIBUTION_TOKENS.registration],
  ],
} as const;

/** Tells everybody who counts customers that one has come. */
export async function reportSignedIn(by: keyof typeof EVENTS): Promise<void> {
  const {auth, app, services} = getStore().getState();
  const customer = auth.userData;
  if (Object.keys(customer).length === 0) {
    return;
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
  for (const [name, token] of EVENTS[by]) {
    AnalyticService.recordEvent(name, token, {...identity, ...services.utmParams});
  }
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
  await storage.setItem(STORAGE_KEYS.profileSent, 'yes');
  if (customer.id) {
    await changeBackgroundUser(customer.id);
  }
}
