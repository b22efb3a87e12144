import axios from 'axios';

import {KeyConstants, SUPPORT_CHAT_API} from '@/constants/buildSettings';
import {storage} from '@/device/storage';
import {getStore} from '@/services/storeAccess';

import {resolveGuestToken} from './devEndpoints';
import {errorHandler} from './errors';

const DOMAINS = {chat_Domain: SUPPORT_CHAT_API};

/** A tester's choice of the customer API also decides between production and QA here. */
async function getDomainKey(key: keyof typeof DOMAINS): Promise<string> {
  const label = KeyConstants.IS_DEV_MODE ? await storage.getItem('baseURLText') : 'production';
  return DOMAINS[key][label?.toLowerCase().includes('production') ? 'production' : 'qa'];
}

/** The way to the support chat's API, which takes the token and nothing else of the customer. */
export const SupportApiClient = axios.create({timeout: 300_000});

SupportApiClient.interceptors.request.use(async config => {
  config.baseURL = await getDomainKey('chat_Domain');
  const token = getStore().getState().auth.token || (await resolveGuestToken());
  config.headers.set('Authorization', `Bearer ${token}`);
  return config;
});

SupportApiClient.interceptors.response.use(undefined, errorHandler);
