import axios, {type AxiosAdapter, AxiosError} from 'axios';

import {devBackend} from '@dev-backend/app';

/** Lets the app's clients ask the local back end inside the test process, without a port. */
export const devBackendAdapter: AxiosAdapter = async config => {
  const answer = await devBackend.request(axios.getUri(config), {
    method: config.method?.toUpperCase(),
    headers: config.headers.toJSON() as Record<string, string>,
    body: config.data as string | undefined,
    signal: config.signal as AbortSignal | undefined,
  });
  const text = await answer.text();
  const response = {
    data: text,
    status: answer.status,
    statusText: answer.statusText,
    headers: Object.fromEntries(answer.headers),
    config,
  };
  if (config.validateStatus?.(answer.status) ?? answer.ok) {
    return response;
  }
  throw new AxiosError('refused', undefined, config, undefined, response);
};
