import {STORAGE_KEYS} from '@/constants/storageKeys';
import {addressOf, type NamedPoint} from '@/device/places';
import {askPermission, hasPermission, readPosition} from '@/device/position';
import {readRecord} from '@/device/storage';
import {listed} from '@/i18n/bidi';
import {point, type Point} from '@/records/common';
import {within} from '@/utils/within';

export const FALLBACK_POINT = {latitude: 25.387643846824332, longitude: 51.52123056828405};
const AREA_TYPES = ['neighborhood', 'sublocality_level_1', 'sublocality', 'route'];
const PLUS_CODE = /^[A-Z\d+]+\s+/;

/** A position can take 15 seconds, and the customer's answer to the question for it for ever. */
const PATIENCE_MS = 3000;

type StampLocation = {coords: Point; isGps: boolean};

async function knownPlace(): Promise<StampLocation> {
  const {latitude, longitude} = point.read(await readRecord(STORAGE_KEYS.deliveryDetails)) ?? {};
  return {coords: latitude && longitude ? {latitude, longitude} : FALLBACK_POINT, isGps: false};
}

/** The phone's position, else the delivery place, else a fixed point. Never rejects. */
export async function getCurrentCoordsForStamps({mayAsk = true} = {}): Promise<StampLocation> {
  const isAllowed = await (mayAsk ? askPermission() : hasPermission());
  const position = isAllowed && (await readPosition('exact').catch(() => null));
  return position ? {coords: position, isGps: true} : knownPlace();
}

/** For a list that must not wait: without a position after a moment, the known place will do. */
export async function getCoordsSoon(): Promise<Point> {
  const found = await within(getCurrentCoordsForStamps(), PATIENCE_MS);
  return (found ?? (await knownPlace())).coords;
}

function nameOf({address_components, formatted_address}: NamedPoint) {
  const named = (type: string) =>
    address_components.find(({types}) => types.includes(type))?.long_name;
  const areaAndCity = [AREA_TYPES.map(named).find(Boolean), named('locality')].filter(Boolean);
  const ofAddress = formatted_address.replace(PLUS_CODE, '').split(/[,،]/);
  const pieces =
    areaAndCity.length > 0 ? [...new Set(areaAndCity)] : ofAddress.map(piece => piece.trim());
  return listed(pieces.filter(Boolean).slice(0, 2)) || null;
}

export async function getLocationName(latitude: number, longitude: number) {
  const place = await addressOf({latitude, longitude}).catch(() => undefined);
  return place ? nameOf(place) : null;
}

/** Where to look for coffee, with the name of that place. Never rejects. */
export async function getCurrentLocationForStamps({mayAsk = true} = {}) {
  const found = await getCurrentCoordsForStamps({mayAsk});
  const {latitude, longitude} = found.coords;
  return {...found, locationName: await getLocationName(latitude, longitude)};
}
