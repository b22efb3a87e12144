import {act} from '@testing-library/react-native';

import {ApiClient} from '@/services/api/ApiClient';

import {deferred} from './deferred';
import {devBackendAdapter} from './devBackendAdapter';

/**
 * Keeps the next answer of a path on its way until the test lets it through. The back end has done its
 * work once `isAnswered` resolves; the app has taken the answer once `release` does.
 */
export function holdAnswer(path: string, client = ApiClient) {
  const answered = deferred();
  const released = deferred();
  client.defaults.adapter = config => {
    if (config.url !== path) {
      return devBackendAdapter(config);
    }
    client.defaults.adapter = devBackendAdapter;
    return devBackendAdapter(config).finally(() => {
      answered.resolve();
      return released.promise;
    });
  };
  return {
    isAnswered: () => act(() => answered.promise),
    release: () =>
      act(async () => {
        released.resolve();
        await new Promise(setImmediate);
      }),
  };
}
