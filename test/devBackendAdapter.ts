import axios, {type AxiosAdapter, AxiosError} from 'axios';

import {devBackend} from '@dev-backend/app';

/** Lets the app's clients ask the local back end inside the test process, without a port. */
export const devBackendAdapter: AxiosAdapter = async config => {
  let limit: ReturnType<typeof setTimeout> | undefined;
  const answer = await Promise.race([
    devBackend.request(axios.getUri(config), {
      method: config.method?.toUpperCase(),
      headers: config.headers.toJSON() as Record<string, string>,
      body: config.data as string | undefined,
      signal: config.signal as AbortSignal | undefined,
    }),
    new Promise<never>((_, reject) => {
      const giveUp = () => reject(new AxiosError('too late', AxiosError.ETIMEDOUT, config));
      limit = config.timeout ? setTimeout(giveUp, config.timeout) : undefined;
    }),
  ]).finally(() => clearTimeout(limit));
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
