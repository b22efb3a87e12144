import {PROFILE_PACK_ENC_SECRET} from '@/constants/buildSettings';
import {STORAGE_KEYS} from '@/constants/storageKeys';
import {storage} from '@/device/storage';
import type {StartUp, TextTable} from '@/records/startup';
import {ApiClient} from '@/services/api/ApiClient';
import {type InitialInfo, readInitialInfo} from '@/services/api/initialInfo';
import {
  decryptProfilePack,
  isProfilePackEnvelope,
  normalizeAuthToken,
} from '@/services/profilePack';

import {launchMark} from './launchMark';

export type Texts = {keys: TextTable['keys']; version: number | null};
export type EarlyData = {
  config: Partial<StartUp>;
  cachedLang: Partial<Texts>;
  freshLang: Texts | undefined;
  profilePack: Partial<StartUp>;
};

type Body = Record<string, unknown>;

/** The start goes on without what has not come by then; texts may be asked for twice in a row. */
const PATIENCE_MS = 9000;

/** Replies come bare or wrapped in `data`. What is no record at all was not the back end's answer. */
export function unwrap<T extends object>(body: unknown): Partial<T> {
  if (typeof body === 'string') {
    throw new Error('The back end gave an unreadable answer');
  }
  const {data} = (body ?? {}) as {data?: Partial<T> | null};
  return data ?? (body as Partial<T> | null) ?? {};
}

export async function readCachedLanguage(): Promise<Partial<Texts>> {
  try {
    const [keys, version] = await Promise.all([
      storage.getItem(STORAGE_KEYS.languageKeys),
      storage.getItem(STORAGE_KEYS.languagePackVersion),
    ]);
    return {
      keys: keys === null ? undefined : JSON.parse(keys),
      version: version === null ? undefined : Number(version),
    };
  } catch {
    return {};
  }
}

export async function fetchLanguage(): Promise<Texts | undefined> {
  try {
    const {keys, version} = unwrap<TextTable>(
      (await ApiClient.get('public/app/language', {timeout: PATIENCE_MS})).data,
    );
    return keys && {keys, version: version ?? null};
  } catch {
    return undefined;
  }
}

async function fetchConfig(info: Partial<InitialInfo>): Promise<Partial<StartUp>> {
  const {device_type, country_code, currency_code, AppVersion} = info;
  // These four alone, so that a cache can answer for many customers.
  const cacheableParams = {device_type, country_code, currency_code, AppVersion};
  try {
    const options = {params: cacheableParams, timeout: PATIENCE_MS};
    return unwrap((await ApiClient.get('public/app/config', options)).data);
  } catch {
    return {};
  }
}

/** The start goes on without the pack, whatever is wrong with it. */
async function fetchProfilePack(info: Partial<InitialInfo>): Promise<Partial<StartUp>> {
  const {AppVersion, country_code, language_id} = info;
  try {
    const {data, config} = await ApiClient.get('customer/splash/profile-pack', {
      params: {enc: 'v1', AppVersion, country_code, language_id},
      timeout: PATIENCE_MS,
    });
    const pack = unwrap<Body>(data);
    const token = normalizeAuthToken(config.headers.get('Authorization'));
    return isProfilePackEnvelope(pack)
      ? ((await decryptProfilePack(pack, token, PROFILE_PACK_ENC_SECRET)) as Partial<StartUp>)
      : pack;
  } catch {
    return {};
  }
}

/** What the start needs and no position can change: it may be asked for while the phone looks for one. */
export async function loadEarlyData(given: Partial<InitialInfo>): Promise<EarlyData> {
  const isComplete = given.country_code && given.currency_code && given.AppVersion;
  const [stored, cachedLang] = await Promise.all([
    isComplete ? {} : readInitialInfo(),
    readCachedLanguage(),
  ]);
  const info = {...stored, ...given};

  launchMark('  early APIs fired (config/language/profile-pack)');
  const mark = async <T>(label: string, request: Promise<T>) => {
    const result = await request;
    launchMark(label);
    return result;
  };
  const [config, freshLang, profilePack] = await Promise.all([
    mark('  API config done', fetchConfig(info)),
    mark('  API language done', cachedLang.keys ? Promise.resolve(undefined) : fetchLanguage()),
    mark('  API profile-pack done', fetchProfilePack(given)),
  ]);
  return {config, cachedLang, freshLang, profilePack};
}
