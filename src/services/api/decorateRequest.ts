/*
 * Completes a customer or public API request from the phone's storage. It reads the start-up
 * information and the delivery place, then lets the path decide how they mix with what the caller
 * gave: as a query for GET, as a body for other methods. The rules differ mainly in who wins when
 * both sides have a field, which the order of the spreads decides.
 */
import type {InternalAxiosRequestConfig} from 'axios';

import {STORAGE_KEYS} from '@/constants/storageKeys';
import {isRTL} from '@/device/direction';
import {storage} from '@/device/storage';
import {opaque} from '@/records/shape';
import {type InitialInfo, readInitialInfo} from '@/services/api/initialInfo';

type Fields = Record<string, unknown>;
/** These travel as they were stored. */
type Place = Partial<Record<'latitude' | 'longitude' | 'location_id' | 'cell_id', unknown>>;

/** Bodies in which the phone's own place and start-up information win over the caller's. */
const OWN_FIELDS_WIN = ['customer/v3/orders/list', 'customer/search/suggestions'];
/** Bodies that get nothing but a position. */
const POSITION_ONLY = ['customer/login/v4/otp/verification', 'customer/v2/orders/verify'];
/**
 * Bodies for these paths are built from a fixed set of fields, so a new field from a caller does
 * not travel until it is added to that set.
 */
const FAMILY_WALLET = [
  'customer/wallet/family/check',
  'customer/wallet/family/member',
  'customer/wallet/family/member/edit',
];

const isPublic = (path: string) => path.startsWith('public/');

/** Only what has a value, so that a missing place does not travel as "undefined". */
const present = (fields: Fields): Fields =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined));

/** Adds fields only where the caller gave none. */
const fillIn = (given: Fields, own: Fields): Fields => ({
  ...given,
  ...Object.fromEntries(Object.entries(present(own)).filter(([name]) => given[name] == null)),
});

/**
 * With a stored latitude of 25.3 and a caller's 1, the order list sends 25.3, while the verify
 * path and ordinary paths send 1.
 */
function body(path: string, given: Fields, info: Partial<InitialInfo>, place: Place): Fields {
  const {latitude, longitude, location_id} = place;
  if (FAMILY_WALLET.includes(path)) {
    const isEdit = path.endsWith('/edit');
    return {
      mobile_number: given.mobile_number,
      country_code: info.country_code,
      currency_code: info.currency_code,
      AppVersion: info.AppVersion,
      language_id: info.language_id,
      nickname: given.nickname,
      ...(isEdit && given.status != null && {status: given.status}),
      ...(isEdit && given.family_member_id != null && {family_member_id: given.family_member_id}),
    };
  }
  // The place comes after the caller's fields here and before them in the last return; swapping
  // the order would change who wins.
  if (OWN_FIELDS_WIN.includes(path)) {
    return {...given, ...present({latitude, longitude}), ...info};
  }
  // Null counts as not given, so a caller's null latitude is filled from storage. In the last
  // return a caller's null stays.
  if (POSITION_ONLY.includes(path)) {
    return fillIn(given, {latitude, longitude});
  }
  return {...info, ...present({location_id, latitude, longitude}), ...given};
}

/**
 * The language is 1 or 0 by the layout direction, and public paths take it unless the caller names
 * one. Ordinary customer paths use the language_id within the start-up information instead.
 */
function query(path: string, given: Fields, info: Partial<InitialInfo>, place: Place): Fields {
  const language_id = isRTL() ? 1 : 0;
  const {latitude, longitude, location_id, cell_id} = place;
  const {AppVersion, country_code} = info;

  switch (path) {
    case 'public/app/language':
      return given;
    case 'public/loyalty/onboarding':
      return {language_id};
    case 'public/landing':
      return fillIn(given, {language_id, cell_id, location_id, AppVersion, country_code});
    case 'customer/landing/config':
    case 'customer/landing':
      return {
        ...given,
        ...present({cell_id, location_id, AppVersion, country_code}),
        language_id,
      };
    case 'customer/splash/profile-pack':
      return {...given, ...info};
    default:
      return isPublic(path)
        ? fillIn(given, {language_id})
        : {...given, ...info, ...present({latitude, longitude, location_id})};
  }
}

/** Lays start-up information, place and language over a request, by the rules of its path. */
export async function decorateRequest(config: InternalAxiosRequestConfig) {
  // Paths are compared as a whole, so an address with its own query string or an id in it falls
  // under the general rules. No stored place counts as an empty one, and its fields are then left
  // out.
  const path = config.url ?? '';
  const info = await readInitialInfo();
  const stored = (await storage.getItem(STORAGE_KEYS.deliveryDetails)) ?? '{}';
  const place: Place = opaque.read(JSON.parse(stored)) ?? {};

  // The rules put a new object on the config or pass the given one on, and do not change the
  // caller's own. ApiClient depends on this, as it keeps the original for a replay.
  if (config.method?.toUpperCase() === 'GET') {
    config.params = query(path, opaque.read(config.params) ?? {}, info, place);
  } else {
    config.data = body(path, opaque.read(config.data) ?? {}, info, place);
  }
}
