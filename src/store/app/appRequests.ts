import axios from 'axios';

import {SERVICE_HOSTS} from '@/constants/buildSettings';
import {addressOf} from '@/device/places';
import type {Point} from '@/records/common';
import type {DialCode} from '@/records/customer';
import type {Country} from '@/records/startup';
import {ApiClient} from '@/services/api/ApiClient';
import {replyText} from '@/services/api/replyText';
import {createRequestAction} from '@/store/createRequestAction';

export type NearestLocation = {
  location?: {id: number; location: string};
  /** The point in words; null when nobody can name it. */
  formatted_address: string | null;
} & Point;

export type ResolvedIds = {
  cell_id?: number | null;
  location_id?: number | null;
  zone_id?: number | null;
};

/** The moment in the address keeps caches from answering. */
export const getCountriesAction = createRequestAction<{country: Country[]}>(
  'app/countries',
  async () => (await axios.get(`${SERVICE_HOSTS.static}index2.json?${Date.now()}`)).data,
);

/** A customer waits for these with nothing else to do: at the start, and on the map. */
const PATIENCE = {timeout: 15_000};
/** The area names a place too: its own address is not worth a longer wait. */
const NAMING_MS = 5000;

export const getLocationNearestAction = createRequestAction<NearestLocation, Point>(
  'location/nearst',
  async point => {
    const naming = addressOf(point, NAMING_MS).catch((error: unknown) => {
      console.warn('Geocoding error:', replyText(error, ''));
      return null;
    });
    const {data} = await ApiClient.post('customer/location/nearst', point, PATIENCE);
    return {...point, ...data, formatted_address: (await naming)?.formatted_address ?? null};
  },
);

export const resolveLocationAction = createRequestAction<{data?: ResolvedIds}, Point>(
  'location/resolve',
  async ({latitude, longitude}) =>
    (await ApiClient.post('customer/location/resolve', {latitude, longitude}, PATIENCE)).data,
);

export const getMobileCountryCodeListAction = createRequestAction<DialCode[]>(
  'country/code',
  async () => (await ApiClient.get('customer/country/code')).data,
);

export const GetPopupDetailsPerPageAction = createRequestAction<unknown, Record<string, unknown>>(
  'popup/details',
  async fields => (await ApiClient.post('customer/v2/popup', fields)).data,
);
