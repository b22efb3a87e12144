import {act} from '@testing-library/react-native';
import {AxiosError} from 'axios';

import {ApiClient} from '@/services/api/ApiClient';

import {deferred} from './deferred';
import {devBackendAdapter} from './devBackendAdapter';

/**
 * The gateway gives up the next request of a path at once, with a 504. The back end is still at work
 * until `finish`.
 */
export function giveUpEarly(path: string) {
  const work = deferred();
  ApiClient.defaults.adapter = async config => {
    if (config.url !== path) {
      return devBackendAdapter(config);
    }
    ApiClient.defaults.adapter = devBackendAdapter;
    void work.promise.then(() => devBackendAdapter(config));
    const response = {data: '<html>', status: 504, statusText: '', headers: {}, config};
    throw new AxiosError('refused', undefined, config, undefined, response);
  };
  return {finish: () => act(async () => work.resolve())};
}
