import {STORAGE_KEYS} from '@/constants/storageKeys';
import {storage} from '@/device/storage';
import {jsonText, opaque} from '@/records/shape';
import {createRequestAction} from '@/store/createRequestAction';
import {readQuery} from '@/utils/query';

import {
  clearUTMParamsState,
  setFirstLaunch,
  updateUTMParamsState,
  type UtmParams,
} from './servicesSlice';

const UTM_LIFE_MS = 24 * 60 * 60 * 1000;

const forgetUtmParams = () =>
  Promise.all([
    storage.removeItem(STORAGE_KEYS.utmParams),
    storage.removeItem(STORAGE_KEYS.utmParamsTimestamp),
  ]);

/** At the very first launch, marks the first-run questions as still to be asked. */
export const checkFirstLaunch = createRequestAction(
  'services/checkFirstLaunch',
  async (_: void, {dispatch}) => {
    try {
      if ((await storage.getItem(STORAGE_KEYS.isFirstLaunch)) === null) {
        await storage.setItem(STORAGE_KEYS.onboardingRequired, 'true');
        await storage.setItem(STORAGE_KEYS.isFirstLaunch, 'false');
        dispatch(setFirstLaunch(true));
      }
    } catch (error) {
      console.log('Error checking first launch:', error);
    }
  },
);

/** Keeps the parameters of an opened link for a day; orders and bookings send them along. */
export const setUTMParams = createRequestAction(
  'services/setUTMParams',
  async (link: string, {dispatch, getState}) => {
    try {
      const ofInstallation = {...readQuery(link), utm_install: true};
      // Choosing the other language starts the first run anew, which then reads the same link once more.
      const isReadAgain =
        (await storage.getItem(STORAGE_KEYS.onboardingRequired)) === 'true' &&
        (await storage.getItem(STORAGE_KEYS.utmParams)) === JSON.stringify(ofInstallation);
      const utm_install = isReadAgain || getState().services.isFirstLaunch;
      const params = {...ofInstallation, utm_install};
      await storage.setItem(STORAGE_KEYS.utmParams, JSON.stringify(params));
      await storage.setItem(STORAGE_KEYS.utmParamsTimestamp, new Date().toString());
      dispatch(updateUTMParamsState(params));
    } catch (error) {
      console.log('Error storing UTM parameters:', error);
    }
  },
);

export const getUTMParams = createRequestAction(
  'services/getUTMParams',
  async (_: void, {dispatch, getState}): Promise<UtmParams | null> => {
    try {
      const held = getState().services.utmParams;
      if (Object.keys(held).length > 0) {
        return held;
      }
      const [params, moment] = await Promise.all([
        storage.getItem(STORAGE_KEYS.utmParams),
        storage.getItem(STORAGE_KEYS.utmParamsTimestamp),
      ]);
      if (params === null || moment === null) {
        return null;
      }
      const age = Math.abs(Date.now() - Date.parse(moment));
      if (!(age <= UTM_LIFE_MS)) {
        await forgetUtmParams();
        return null;
      }
      const stored = jsonText(opaque).read(params) ?? {};
      dispatch(updateUTMParamsState(stored));
      return stored;
    } catch (error) {
      console.log('Error retrieving UTM parameters:', error);
      return null;
    }
  },
);

export const clearUTMParams = createRequestAction(
  'services/clearUTMParams',
  async (_: void, {dispatch}) => {
    try {
      await forgetUtmParams();
      dispatch(clearUTMParamsState());
    } catch (error) {
      console.log('Error clearing UTM parameters:', error);
    }
  },
);
