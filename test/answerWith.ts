import {ApiClient} from '@/services/api/ApiClient';

import {devBackendAdapter} from './devBackendAdapter';

/** Answers each path that ends so with just this, and the others as usual. `sentTo` gives what a path was sent. */
export function answerWith(answers: Record<string, object>) {
  const sent: {path: string; body: unknown}[] = [];
  ApiClient.defaults.adapter = async config => {
    const {url: path = '', data} = config;
    const [, answer] = Object.entries(answers).find(([end]) => path.endsWith(end)) ?? [];
    if (!answer) {
      return devBackendAdapter(config);
    }
    sent.push({path, body: data && JSON.parse(String(data))});
    return {config, data: JSON.stringify(answer), status: 200, statusText: '', headers: {}};
  };
  return {
    sentTo: (end: string) => sent.filter(({path}) => path.endsWith(end)).map(({body}) => body),
    stop: () => (ApiClient.defaults.adapter = devBackendAdapter),
  };
}
