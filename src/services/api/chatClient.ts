import axios from 'axios';

import {getStore} from '@/services/storeAccess';

import {resolveGuestToken} from './devEndpoints';
import {errorHandler} from './errors';

/** The way to a chat's own API, which takes the token and nothing else of the customer. */
export function createChatClient(findHost: () => Promise<string>) {
  const client = axios.create({timeout: 300_000});
  client.interceptors.request.use(async config => {
    config.baseURL = await findHost();
    const token = getStore().getState().auth.token || (await resolveGuestToken());
    config.headers.set('Authorization', `Bearer ${token}`);
    return config;
  });
  client.interceptors.response.use(undefined, errorHandler);
  return client;
}
