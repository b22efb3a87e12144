import {STORAGE_KEYS} from '@/constants/storageKeys';
import {deviceInfo} from '@/device/deviceInfo';
import {storage} from '@/device/storage';
import type {AppThunk} from '@/store/store';

import {onBoardFavouriteBrandsAction} from './splashRequests';

/** Sends the brands chosen on the welcome pages, once, and only for somebody who has signed in. */
export const setFavouriteList = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const {auth, splash, app} = getState();
  const {onBoarding, country, currency} = splash.splashData;
  const hasChoice = auth.isLogin && onBoarding && splash.favoriteBrands.length > 0;
  if (!hasChoice || (await storage.getItem(STORAGE_KEYS.brandsSent).catch(() => null)) !== null) {
    return;
  }
  await dispatch(
    onBoardFavouriteBrandsAction({
      language_id: app.languageId,
      AppVersion: deviceInfo.appVersion,
      country_code: country?.[0]?.code,
      currency_code: currency,
      favoriteBrands: splash.favoriteBrands,
    }),
  );
  await storage.setItem(STORAGE_KEYS.brandsSent, 'false').catch(() => {});
};
