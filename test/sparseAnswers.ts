import {ApiClient} from '@/services/api/ApiClient';

import {devBackendAdapter} from './devBackendAdapter';

/** Until the returned function is called, the back end says these bodies by path, and nothing besides. */
export function answerOnly(said: Record<string, object>) {
  ApiClient.defaults.adapter = async config => ({
    data: JSON.stringify(said[config.url ?? ''] ?? {}),
    status: 200,
    statusText: '',
    headers: {},
    config,
  });
  return () => {
    ApiClient.defaults.adapter = devBackendAdapter;
  };
}
