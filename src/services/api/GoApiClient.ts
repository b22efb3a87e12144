/*
 * Builds the rides client, whose request step adds start-up information, language, device details
 * and a token before sending. It does not use the stored place, unlike the customer API.
 */
import axios from 'axios';

import {GO_API, GO_STAGING_API, KeyConstants} from '@/constants/buildSettings';
import {ARABIC} from '@/constants/enumerations';
import {deviceInfo} from '@/device/deviceInfo';
import {opaque} from '@/records/shape';
import {getStore} from '@/services/storeAccess';

import {defaultConfig} from './defaultConfig';
import {getDevBaseURL, resolveGuestToken} from './devEndpoints';
import {errorHandler} from './errors';
import {readInitialInfo} from './initialInfo';

/** The way to the rides API, which also checks and places orders of several baskets. */
export const GoApiClient = axios.create({
  baseURL: KeyConstants.IS_DEV_MODE ? GO_STAGING_API : GO_API,
  headers: defaultConfig(),
  withXSRFToken: false,
});
export default GoApiClient;

GoApiClient.interceptors.request.use(async config => {
  const info = await readInitialInfo();
  const {appVersion: AppVersion, systemName: device_os} = deviceInfo;

  // Later entries win: stored information replaces the caller's parameters, and the phone's real
  // version replaces the stored one.
  config.params = {
    ...opaque.read(config.params),
    ...info,
    lang: info.language_id === ARABIC ? 'ar' : 'en',
    AppVersion,
  };
  // Device details go into the body, so a GET goes without them.
  if (config.method?.toUpperCase() !== 'GET') {
    const device_id = await deviceInfo.getUniqueId();
    config.data = {...opaque.read(config.data), device_os, device_id, AppVersion};
  }
  // When no developer address is found, the address set at creation stays.
  config.baseURL = (await getDevBaseURL('go')) ?? config.baseURL;
  const token = getStore().getState().auth.token || (await resolveGuestToken('go'));
  config.headers.set('Authorization', `Bearer ${token}`);
  return config;
});

GoApiClient.interceptors.response.use(undefined, errorHandler);
