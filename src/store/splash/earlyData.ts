import {PROFILE_PACK_ENC_SECRET} from '@/constants/buildSettings';
import {STORAGE_KEYS} from '@/constants/storageKeys';
import {storage} from '@/device/storage';
import {appConfig, appLanguage, splashProfilePack} from '@/records/routes/startUp';
import {jsonText, number} from '@/records/shape';
import {languageKeys, type StartUp, startUp, type TextTable} from '@/records/startup';
import {ask} from '@/services/api/ask';
import {resolveGuestToken} from '@/services/api/devEndpoints';
import {type InitialInfo, readInitialInfo} from '@/services/api/initialInfo';
import {decryptProfilePack, isProfilePackEnvelope} from '@/services/profilePack';
import {getStore} from '@/services/storeAccess';

import {launchMark} from './launchMark';

/** Each part is absent when it could not be had: the start goes on without. */
export type EarlyData = {
  config?: StartUp;
  cachedLang?: TextTable;
  freshLang?: TextTable;
  profilePack?: StartUp;
};

/** Short, because the texts may be asked for twice in a row. */
const PATIENCE = {timeout: 9000};

const orNothing = <Reply>(request: Promise<Reply>) => request.catch(() => undefined);

async function readCachedLanguage(): Promise<TextTable | undefined> {
  const [stored, version] = await Promise.all([
    storage.getItem(STORAGE_KEYS.languageKeys),
    storage.getItem(STORAGE_KEYS.languagePackVersion),
  ]);
  const keys = jsonText(languageKeys).read(stored);
  const hasTexts = keys && Object.keys({...keys.en, ...keys.ar}).length > 0;
  return hasTexts ? {keys, version: number.read(version)} : undefined;
}

export const fetchLanguage = () => orNothing(ask(appLanguage, undefined, PATIENCE));

function fetchConfig({device_type, country_code, currency_code, AppVersion}: Partial<InitialInfo>) {
  const cacheableParams = {device_type, country_code, currency_code, AppVersion};
  return ask(appConfig, cacheableParams, PATIENCE);
}

async function fetchProfilePack({AppVersion, country_code, language_id}: Partial<InitialInfo>) {
  const query = {enc: 'v1', AppVersion, country_code, language_id} as const;
  const pack = await ask(splashProfilePack, query, PATIENCE);
  if (!isProfilePackEnvelope(pack)) {
    return pack;
  }
  // Read after the answer: a developer build may have asked again with another token.
  const token = getStore().getState().auth.token || (await resolveGuestToken());
  return startUp.read(await decryptProfilePack(pack, token, PROFILE_PACK_ENC_SECRET));
}

/** What the start needs and no position can change: it may be asked for while the phone looks for one. */
export async function loadEarlyData(given: Partial<InitialInfo>): Promise<EarlyData> {
  const isComplete = given.country_code && given.currency_code && given.AppVersion;
  const [stored, cachedLang] = await Promise.all([
    isComplete ? {} : readInitialInfo(),
    orNothing(readCachedLanguage()),
  ]);

  launchMark('  early APIs fired (config/language/profile-pack)');
  const marked = <Reply>(label: string, request: Promise<Reply>) =>
    orNothing(request).finally(() => launchMark(label));
  const [config, freshLang, profilePack] = await Promise.all([
    marked('  API config done', fetchConfig({...stored, ...given})),
    marked('  API language done', cachedLang ? Promise.resolve(undefined) : fetchLanguage()),
    marked('  API profile-pack done', fetchProfilePack(given)),
  ]);
  return {config, cachedLang, freshLang, profilePack};
}
