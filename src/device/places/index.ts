import axios from 'axios';

import {HUAWEI_API_KEY, PLACES_KEY, SERVICE_HOSTS} from '@/constants/buildSettings';
import type {Point} from '@/records/common';
import {
  type NamedPoint,
  namesReply,
  placeReply,
  placesStatus,
  type PlaceSuggestion,
  sitesReply,
  suggestionsReply,
} from '@/records/places';

import {isRTL} from '../direction';

export type {AddressComponent, NamedPoint, PlaceSuggestion} from '@/records/places';

const language = () => (isRTL() ? 'ar' : 'en');
const TIMEOUT_MS = 15_000;
/** Anything else, such as "OVER_QUERY_LIMIT", is a refusal inside a success: nobody has looked. */
const ANSWERED = ['OK', 'ZERO_RESULTS', 'NOT_FOUND'];

async function ask(
  path: string,
  params: Record<string, unknown>,
  timeout = TIMEOUT_MS,
): Promise<unknown> {
  const reply = await axios.get<unknown>(`${SERVICE_HOSTS.maps}maps/api/${path}`, {
    params: {...params, key: PLACES_KEY},
    timeout,
  });
  const status = placesStatus.read(reply.data)?.status;
  if (!status || !ANSWERED.includes(status)) {
    throw new Error(`The places service has refused: ${status}`);
  }
  return reply.data;
}

/** Every name of a point, the most exact one first. Empty where nothing has a name. */
export async function namesOf({latitude, longitude}: Point, timeoutMs?: number) {
  const reply = await ask(
    'geocode/json',
    {latlng: `${latitude},${longitude}`, language: language()},
    timeoutMs,
  );
  return namesReply.read(reply)?.results ?? [];
}

/** Sites around a point, in English. The service answers on every phone. */
async function sitesAround({latitude, longitude}: Point) {
  const {data} = await axios.post<unknown>(
    `${SERVICE_HOSTS.sites}mapApi/v1/siteService/reverseGeocode`,
    {location: {lng: longitude, lat: latitude}, language: 'en'},
    {
      params: {key: HUAWEI_API_KEY},
      headers: {'Content-type': 'application/json; charset=UTF-8'},
      timeout: TIMEOUT_MS,
    },
  );
  return sitesReply.read(data)?.sites ?? [];
}

/** What `sitesAround` tells of a point, by the names that every build can ask for. */
async function sitesByName({latitude, longitude}: Point): ReturnType<typeof sitesAround> {
  const reply = await ask('geocode/json', {latlng: `${latitude},${longitude}`, language: 'en'});
  const parts = (namesReply.read(reply)?.results ?? []).flatMap(name => name.address_components);
  const named = (type: string) => parts.find(({types}) => types.includes(type));
  const address = {
    subAdminArea: named('administrative_area_level_2')?.long_name,
    locality: named('locality')?.long_name,
    country: named('country')?.long_name,
    countryCode: named('country')?.short_name,
  };
  return parts.length > 0 ? [{address, location: {lat: latitude, lng: longitude}}] : [];
}

/** The town around a point, and where it lies. */
export async function cityOf(point: Point) {
  const [site] = await (SERVICE_HOSTS.sites ? sitesAround(point) : sitesByName(point));
  if (!site) {
    throw new Error('No location data found');
  }
  return {...site.address, ...site.location};
}

/** `namesOf` for phones without Google's services. */
export async function siteOf(point: Point): Promise<NamedPoint[]> {
  const {formatAddress = '', address} = (await sitesAround(point))[0] ?? {};
  const component = (type: string, name?: string) =>
    name ? [{long_name: name, short_name: name, types: [type]}] : [];
  const components = [
    ...component('administrative_area_level_1', address?.adminArea),
    ...component('administrative_area_level_2', address?.subAdminArea),
    ...component('country', address?.countryName),
  ];
  const name = (formatted_address: string) => ({
    formatted_address,
    address_components: components,
    types: [],
    place_id: '',
  });
  return [name(address?.subAdminArea ?? ''), name(formatAddress)];
}

/** The address of a point, or nothing. */
export const addressOf = async (
  point: Point,
  timeoutMs?: number,
): Promise<NamedPoint | undefined> => (await namesOf(point, timeoutMs))[0];

type Around = Partial<Point> & {
  /** Two letters: suggests only places there. */
  country?: string;
};

export async function searchPlaces(
  input: string,
  {latitude, longitude, country}: Around = {},
): Promise<PlaceSuggestion[]> {
  const reply = await ask('place/autocomplete/json', {
    input,
    language: language(),
    location: latitude === undefined ? undefined : `${latitude},${longitude}`,
    components: country && `country:${country}`,
  });
  return suggestionsReply.read(reply)?.predictions ?? [];
}

/** Where a suggested place is. */
export async function placePoint(placeId: string): Promise<Point | undefined> {
  const reply = await ask('place/details/json', {place_id: placeId, language: 'en'});
  const location = placeReply.read(reply)?.result?.geometry?.location;
  return location && {latitude: location.lat, longitude: location.lng};
}

/** Where a link leads in the end, such as one of those that apps shorten before they share them. */
export const followLink = async (link: string): Promise<string> =>
  (await fetch(link, {method: 'HEAD'})).url;
