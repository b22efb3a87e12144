import axios from 'axios';

import {SERVICE_HOSTS} from '@/constants/buildSettings';
import type {Point} from '@/records/common';

const TIMEOUT_MS = 15_000;
const KEY = process.env.EXPO_PUBLIC_PLACES_KEY ?? 'local';

export type AddressComponent = {long_name: string; short_name: string; types: string[]};

/** One way of naming a point, from the exact address to the whole country. */
export type NamedPoint = {
  formatted_address: string;
  address_components: AddressComponent[];
  types: string[];
  place_id: string;
};

export type PlaceSuggestion = {
  place_id: string;
  description: string;
  structured_formatting: {main_text: string; secondary_text: string};
};

async function ask<T>(path: string, params: Record<string, unknown>): Promise<T> {
  const reply = await axios.get<T>(`${SERVICE_HOSTS.maps}maps/api/${path}`, {
    params: {...params, key: KEY},
    timeout: TIMEOUT_MS,
  });
  return reply.data;
}

/** Every name of a point, the most exact one first. Empty where nothing has a name. */
export async function namesOf({latitude, longitude}: Point, language?: string) {
  const {results} = await ask<{results?: NamedPoint[]}>('geocode/json', {
    latlng: `${latitude},${longitude}`,
    language,
  });
  return results ?? [];
}

/** The address of a point, or nothing. */
export const addressOf = async (point: Point): Promise<NamedPoint | undefined> =>
  (await namesOf(point))[0];

export async function searchPlaces(
  input: string,
  {near, language}: {near?: Point; language?: string} = {},
): Promise<PlaceSuggestion[]> {
  const {predictions} = await ask<{predictions?: PlaceSuggestion[]}>('place/autocomplete/json', {
    input,
    language,
    location: near && `${near.latitude},${near.longitude}`,
  });
  return predictions ?? [];
}

/** Where a suggested place is. */
export async function placePoint(placeId: string): Promise<Point | undefined> {
  const {result} = await ask<{result?: {geometry?: {location?: {lat: number; lng: number}}}}>(
    'place/details/json',
    {place_id: placeId},
  );
  const location = result?.geometry?.location;
  return location && {latitude: location.lat, longitude: location.lng};
}
