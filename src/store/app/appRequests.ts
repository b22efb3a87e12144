import axios from 'axios';

import {SERVICE_HOSTS} from '@/constants/buildSettings';
import {addressOf} from '@/device/places';
import type {ServedArea} from '@/records/address';
import type {Point} from '@/records/common';
import {
  countriesFile,
  countryCodes,
  locationNearest,
  locationResolve,
  popupDetails,
} from '@/records/routes/places';
import {ask, readAnswer} from '@/services/api/ask';
import {errorHandler} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {createRequestAction, createRouteAction, POLL} from '@/store/createRequestAction';

export type NearestLocation = Point & {
  location: ServedArea;
  /** The point in words; null when nobody can name it. */
  formatted_address: string | null;
};

/** The customer waits for these requests with nothing else to do: at the start, and on the map. */
const TIMEOUT_MS = 15_000;
/** The served area names the point too, so the geocoder is not waited for as long. */
const NAMING_MS = 5000;

export const getCountriesAction = createRequestAction(
  'app/countries',
  async (_: void, {signal}) => {
    // The time as the query keeps caches from answering.
    const file = `${SERVICE_HOSTS.static}${countriesFile.path}?${Date.now()}`;
    const response = await axios.get<unknown>(file, {signal}).catch(errorHandler);
    return readAnswer(countriesFile, response);
  },
);

export const getLocationNearestAction = createRequestAction(
  'location/nearst',
  async ({latitude, longitude}: Point, {signal}): Promise<NearestLocation> => {
    const point = {latitude, longitude};
    const naming = addressOf(point, NAMING_MS).catch((error: unknown) => {
      console.warn('Geocoding error:', replyText(error, ''));
      return null;
    });
    const reply = await ask(locationNearest, point, {timeout: TIMEOUT_MS, signal});
    return {...point, ...reply, formatted_address: (await naming)?.formatted_address ?? null};
  },
);

export const resolveLocationAction = createRequestAction(
  'location/resolve',
  ({latitude, longitude}: Point, {signal}) =>
    ask(locationResolve, {latitude, longitude}, {timeout: TIMEOUT_MS, signal}),
);

/** Sign-ins and transfers wait for it. */
export const getMobileCountryCodeListAction = createRouteAction('country/code', countryCodes, POLL);

/** No screen uses it. */
export const GetPopupDetailsPerPageAction = createRouteAction('popup/details', popupDetails);
