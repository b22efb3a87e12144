import {deviceInfo} from '../deviceInfo';
import {makers} from '../makers';
import {report} from '../outside/report';
import type {Events} from './types';

let isOff = false;

function tell(type: string, name?: string, properties?: Record<string, unknown>) {
  if (!isOff) {
    report('events', {type, name, properties});
  }
}

const standIn: Events = {
  async init(key) {
    isOff = key === '';
  },
  getDeviceId: () => deviceInfo.getUniqueId(),
  setUserId: id => tell('user', id),
  track: (name, properties) => tell('event', name, properties),
  identify: change => tell('profile', undefined, change),
  addSessionReplay: async options => tell('replay', undefined, options),
};

export const events = makers.amplitude?.events ?? standIn;
