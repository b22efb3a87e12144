import type {Context} from 'hono';

import {ARABIC, ENGLISH, type LanguageId} from '@/constants/enumerations';
import type {Params, Point} from '@/records/common';

import {type Account, accountsIn} from './town/accounts';
import {AREAS, DEFAULT_POINT} from './town/areas';
import type {World} from './world';

/** What a request says, whichever of the app's clients sent it. */
export type Asked = {
  world: World;
  /** Query and body together. */
  fields: Params;
  /** Where pictures and pages of this back end are, as seen by whoever asks. */
  origin: string;
  language: LanguageId;
  /** Country code: 1 is the local market, any other a shipping market. */
  market: number;
  /** Where the customer wants to be served. */
  place: Point;
  /** Of the ration card that the request is for; empty without one. */
  rationToken: string;
  /** Absent for a guest. */
  account?: Account;
};

export type TownEnv = {Variables: {world: World; fields: Params; asked: Asked}};

const TOKEN = /^Bearer t-(\w+)$/;

/** Nothing for a token that is unknown or has ended. */
export function readRequest(context: Context<TownEnv>): Asked | null {
  const world = context.get('world');
  const fields = context.get('fields');
  const header = context.req.header('Authorization');
  const holder = header ? TOKEN.exec(header)?.[1] : 'guest';
  const account = accountsIn(world)[Number(holder)];
  if (holder !== 'guest' && !account) {
    return null;
  }
  return {
    world,
    fields,
    origin: new URL(context.req.url).origin,
    language: readLanguage(fields, context.req.header('Accept-Language')),
    market: Number(fields.country_code ?? 1) || 1,
    place:
      readPoint(fields) ??
      AREAS.find(({id}) => id === readNumber(fields.location_id)) ??
      DEFAULT_POINT,
    rationToken: context.req.header('tamween-authorization') ?? '',
    account,
  };
}

export function readLanguage({language_id, lang}: Params, header = ''): LanguageId {
  if (language_id !== undefined && language_id !== null) {
    return Number(language_id) === ARABIC ? ARABIC : ENGLISH;
  }
  return (readText(lang) || header).startsWith('ar') ? ARABIC : ENGLISH;
}

/** Nothing when a coordinate is missing; shipping addresses send 0 for both. */
export function readPoint(fields: Params): Point | null {
  const [latitude, longitude] = [readNumber(fields.latitude), readNumber(fields.longitude)];
  return latitude && longitude ? {latitude, longitude} : null;
}

/** A number that may have travelled as text; nothing for anything else. */
export function readNumber(value: unknown): number | undefined {
  const isGiven = value !== null && value !== '' && typeof value !== 'object';
  return isGiven && Number.isFinite(Number(value)) ? Number(value) : undefined;
}

export function readText(value: unknown): string {
  return typeof value === 'string' || typeof value === 'number' ? String(value).trim() : '';
}
