import {followLink, placePoint, type PlaceSuggestion, searchPlaces} from '@/device/places';
import type {Point} from '@/records/common';
import {replyText} from '@/services/api/replyText';
import {plusCode} from '@/utils/geo';

const SHORT_LINKS = [/^https?:\/\/maps\.app\.goo\.gl\//i, /^https?:\/\/goo\.gl\/maps\//i];
const LONG_LINKS = [
  /^https?:\/\/(www\.)?google\.[a-z]+\/maps/i,
  /^https?:\/\/maps\.google\.[a-z]+/i,
];
/** "@25.2854,51.531" */
const POINT = /@(-?\d+\.\d+),(-?\d+\.\d+)/;

const log = (what: string, error: unknown) => console.warn(what, replyText(error, ''));

/** Finds places of the served country by name, or by a link that somebody copied from a map. */
export const GooglePlaces = {
  /** Undefined when the search has failed. */
  async fetchPlaces(text: string): Promise<PlaceSuggestion[] | undefined> {
    const isLink = GooglePlaces.isMapUrl(text);
    const input = isLink ? await GooglePlaces.searchByUrl(text) : text;
    if (!input) {
      return [];
    }
    try {
      return await searchPlaces(input, {country: 'qa'});
    } catch (error) {
      log('Error fetching places:', error);
      return undefined;
    }
  },

  isMapUrl(text: string, shortOnly = false): boolean {
    const forms = shortOnly ? SHORT_LINKS : [...SHORT_LINKS, ...LONG_LINKS];
    return forms.some(form => form.test(text.trim()));
  },

  /** The plus code of the point that a link shows. */
  async searchByUrl(text: string): Promise<string | null> {
    try {
      const link = text.trim();
      const address = GooglePlaces.isMapUrl(link, true) ? await followLink(link) : link;
      const [, latitude, longitude] = POINT.exec(address) ?? [];
      return latitude === undefined
        ? null
        : plusCode({latitude: Number(latitude), longitude: Number(longitude)});
    } catch (error) {
      log('Error processing URL:', error);
      return null;
    }
  },
};

/** What is searched for a typed text. A link leads nowhere in small letters. */
export const queryOf = (text: string) =>
  (GooglePlaces.isMapUrl(text) ? text : text.toLowerCase()).trim();

/** Where a suggestion lies. */
export async function fetchPlaceDetails(place_id: string): Promise<Point | null> {
  try {
    const point = await placePoint(place_id);
    if (!point) {
      throw new Error('No location');
    }
    return point;
  } catch (error) {
    log('Error fetching place details:', error);
    return null;
  }
}
