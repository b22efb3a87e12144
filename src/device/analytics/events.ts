import {deviceInfo} from '../deviceInfo';
import {report} from '../outside/report';

type Properties = Record<string, unknown>;

let isOff = false;

function tell(type: string, name?: string, properties?: Properties) {
  if (!isOff) {
    report('events', {type, name, properties});
  }
}

/** Events and what is known about the person behind them. The vendor's package belongs here. */
export const events = {
  async init(key: string) {
    isOff = key === '';
  },
  getDeviceId: () => deviceInfo.getUniqueId(),
  setUserId: (id: string) => tell('user', id),
  track: (name: string, properties: Properties) => tell('event', name, properties),
  /** `setOnce` keeps a value that the person already has. */
  identify: (change: {set?: Properties; setOnce?: Properties}) =>
    tell('profile', undefined, change),
  async addSessionReplay(options: {sampleRate: number}) {
    tell('replay', undefined, options);
  },
};
