import {STORAGE_KEYS} from '@/constants/storageKeys';
import {storage} from '@/device/storage';
import type {Point} from '@/records/common';
import type {StartUp, StartUpAdvert} from '@/records/startup';
import {ApiClient} from '@/services/api/ApiClient';
import type {InitialInfo} from '@/services/api/initialInfo';
import {createRequestAction} from '@/store/createRequestAction';

import {type EarlyData, fetchLanguage, loadEarlyData, type Texts, unwrap} from './earlyData';
import {launchMark} from './launchMark';

/** Start-up information, position, phone and customer: the body of the bootstrap request. */
export type SplashRequest = Partial<InitialInfo> &
  Partial<{[Field in keyof Point]: number | null}> & {
    location_id?: number | null;
    userData?: {id?: number};
    fcmToken?: string | null;
    Device_id?: string;
    ishuawei?: boolean;
    device_os?: string;
    utmParams?: Record<string, unknown>;
  };

/** The merged start-up record. No field is certain: every reader brings its own fallback. */
export type SplashData = Partial<StartUp> & {
  splachscreen: StartUpAdvert[];
  addressSchema: NonNullable<StartUp['addressSchema']>;
  language_keys: Texts['keys'];
};

const DEFAULTS = {
  splachscreen: [],
  platforms: [],
  addressSchema: {local: [], others: [], gcc: []},
};

let primed: Promise<EarlyData> | undefined;

/** Starts the requests that need no position; the next start-up request takes their result. */
export function primeSplashPublicData(info: Partial<InitialInfo>): Promise<EarlyData> {
  primed = loadEarlyData(info);
  // The start-up request reports the failure; until then nobody waits for it.
  primed.catch(() => {});
  return primed;
}

function takeEarlyData(info: Partial<InitialInfo>): Promise<EarlyData> {
  const early = primed ?? loadEarlyData(info);
  primed = undefined;
  return early;
}

async function chooseTexts({config, cachedLang, freshLang}: EarlyData): Promise<Texts | undefined> {
  const newest = config.language_pack_version ?? null;
  const withVersion = (texts: Texts | undefined) =>
    texts && {...texts, version: texts.version ?? newest};

  const {keys, version = null} = cachedLang;
  if (!keys) {
    return withVersion(freshLang);
  }
  const isOutdated = newest !== null && newest !== version;
  return (isOutdated ? withVersion(await fetchLanguage()) : undefined) ?? {keys, version};
}

async function storeTexts({keys, version}: Texts) {
  try {
    await storage.setItem(STORAGE_KEYS.languageKeys, JSON.stringify(keys));
    if (version !== null) {
      await storage.setItem(STORAGE_KEYS.languagePackVersion, String(version));
    }
  } catch {
    // The next start fetches them again.
  }
}

/** Asks the back end what it decides about this run, and merges its replies into one record. */
export const splashScreenAction = createRequestAction<SplashData, SplashRequest>(
  'splashscreen',
  async request => {
    const [early, bootstrap] = await Promise.all([
      takeEarlyData(request),
      ApiClient.post('customer/splash/bootstrap', request).then(({data}) => {
        launchMark('  API bootstrap done');
        return unwrap<StartUp>(data);
      }),
    ]);
    const texts = await chooseTexts(early);
    if (texts) {
      await storeTexts(texts);
    }
    return {
      ...DEFAULTS,
      ...early.config,
      ...bootstrap,
      ...early.profilePack,
      language_keys: texts?.keys ?? {en: {}, ar: {}},
    };
  },
);

export const onBoardFavouriteBrandsAction = createRequestAction<unknown, Record<string, unknown>>(
  'favourite_brands_selection',
  async body => (await ApiClient.post('customer/onboarding', body)).data,
);
