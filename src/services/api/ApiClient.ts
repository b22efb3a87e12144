import axios, {type AxiosError, type AxiosResponse, type InternalAxiosRequestConfig} from 'axios';

import {CUSTOMER_API, KeyConstants, PUBLIC_API} from '@/constants/buildSettings';
import {getStore, signOutCustomer} from '@/services/storeAccess';

import {decorateRequest} from './decorateRequest';
import {defaultConfig} from './defaultConfig';
import {getDevBaseURL, refreshDevSelection, resolveGuestToken} from './devEndpoints';
import {errorHandler} from './errors';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** This request repeats a refused one and is not repeated again. */
    __devTokenRetry?: boolean;
  }
}

/** What the caller asked for: a replay starts from there, not from the decorated request. */
const asked = new WeakMap<InternalAxiosRequestConfig, {params: unknown; data: unknown}>();

/** The one way to the operator's customer and public API. */
export const ApiClient = axios.create({
  baseURL: CUSTOMER_API,
  headers: defaultConfig(),
  // No cookie belongs to a request, and a browser that looks for one sends it only after its next drawing.
  withXSRFToken: false,
  timeout: 300_000,
});
export default ApiClient;

async function chooseHost(path: string): Promise<string> {
  if (KeyConstants.IS_DEV_MODE) {
    return (await getDevBaseURL()) ?? CUSTOMER_API;
  }
  return path.startsWith('public/') ? PUBLIC_API : CUSTOMER_API;
}

ApiClient.interceptors.request.use(async config => {
  asked.set(config, {params: config.params, data: config.data});

  await decorateRequest(config);
  config.baseURL = await chooseHost(config.url ?? '');
  if (config.url === 'public/landing') {
    config.headers.delete('Authorization');
  } else {
    const token = getStore().getState().auth.token || (await resolveGuestToken());
    config.headers.set('Authorization', `Bearer ${token}`);
  }
  return config;
});

/**
 * Developer builds change back ends, and a token of one is unknown to another: sign out, fetch the
 * guest token again and ask once more, with what the caller gave.
 */
async function retryOnceWithFreshDevToken(error: AxiosError): Promise<AxiosResponse | undefined> {
  const {config, response} = error;
  const original = config && asked.get(config);
  if (!original || config.__devTokenRetry || response?.status !== 401) {
    return undefined;
  }
  if (getStore().getState().auth.token) {
    await signOutCustomer();
  }
  if (!(await refreshDevSelection())) {
    return undefined;
  }
  return ApiClient.request({...config, ...original, __devTokenRetry: true}).catch(() => undefined);
}

ApiClient.interceptors.response.use(undefined, async (error: AxiosError) => {
  const replayed = KeyConstants.IS_DEV_MODE && (await retryOnceWithFreshDevToken(error));
  return replayed || errorHandler(error);
});
