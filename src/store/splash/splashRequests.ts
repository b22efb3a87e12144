import {STORAGE_KEYS} from '@/constants/storageKeys';
import {storage} from '@/device/storage';
import {onboardingBrands, splashBootstrap, type SplashRequest} from '@/records/routes/startUp';
import type {StartUp, TextTable} from '@/records/startup';
import {ask} from '@/services/api/ask';
import type {InitialInfo} from '@/services/api/initialInfo';
import {createRequestAction, createRouteAction} from '@/store/createRequestAction';
import type {RootState} from '@/store/store';

import {type EarlyData, fetchLanguage, loadEarlyData} from './earlyData';
import {launchMark} from './launchMark';

/** The merged start-up record. Few fields are certain: every reader brings its own fallback. */
export type SplashData = StartUp &
  Required<Pick<StartUp, 'splachscreen' | 'platforms' | 'addressSchema'>> & {
    language_keys: TextTable['keys'];
  };

/** A back end that has not answered by then counts as down. */
const PATIENCE_MS = 20_000;

let primed: Promise<EarlyData> | undefined;

const isWhole = ({config, cachedLang, freshLang, profilePack}: EarlyData) =>
  Boolean(config && (cachedLang ?? freshLang) && profilePack);

/** Starts the requests that need no position; the next start-up request takes their result. */
export function primeSplashPublicData(info: Partial<InitialInfo>): Promise<EarlyData> {
  const early = loadEarlyData(info);
  primed = early;
  // Minutes may pass on the location chooser: what has failed by then is asked for again.
  const forget = () => {
    if (primed === early) {
      primed = undefined;
    }
  };
  early.then(data => isWhole(data) || forget(), forget);
  return early;
}

function takeEarlyData(info: Partial<InitialInfo>): Promise<EarlyData> {
  const early = primed ?? loadEarlyData(info);
  primed = undefined;
  return early;
}

async function chooseTexts({config, cachedLang, freshLang}: EarlyData) {
  const newest = config?.language_pack_version;
  const isOutdated = cachedLang && newest !== undefined && newest !== cachedLang.version;
  const fresh = isOutdated ? await fetchLanguage() : freshLang;
  return fresh ? {keys: fresh.keys, version: fresh.version ?? newest} : cachedLang;
}

async function storeTexts({keys, version}: TextTable) {
  try {
    await storage.setItem(STORAGE_KEYS.languageKeys, JSON.stringify(keys));
    if (version !== undefined) {
      await storage.setItem(STORAGE_KEYS.languagePackVersion, String(version));
    }
  } catch {
    // The next start fetches them again.
  }
}

/** What the chosen market's record tells in the place of a configuration: prices are in its currency. */
function chosenMarket({country: {country_data}}: RootState): StartUp {
  const currency = country_data?.currency_en;
  return country_data
    ? {country: [country_data], currency, selectedCurrency: currency, crncy_qtn: currency}
    : {};
}

/** Asks the back end what it decides about this run, and merges its replies into one record. */
export const splashScreenAction = createRequestAction(
  'splashscreen',
  async (request: SplashRequest, {getState}): Promise<SplashData> => {
    const [early, bootstrap] = await Promise.all([
      takeEarlyData(request),
      ask(splashBootstrap, request, {timeout: PATIENCE_MS}).finally(() =>
        launchMark('  API bootstrap done'),
      ),
    ]);
    const texts = await chooseTexts(early);
    if (texts) {
      await storeTexts(texts);
    }
    return {
      splachscreen: [],
      platforms: [],
      addressSchema: {local: [], others: [], gcc: []},
      ...(early.config ?? chosenMarket(getState())),
      ...bootstrap,
      ...early.profilePack,
      language_keys: texts?.keys ?? {en: {}, ar: {}},
    };
  },
);

export const onBoardFavouriteBrandsAction = createRouteAction(
  'favourite_brands_selection',
  onboardingBrands,
);
