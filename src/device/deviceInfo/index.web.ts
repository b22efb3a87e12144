import type {DeviceInfo} from './types';

const KEY = 'deviceId';

function readId(): string {
  const id = localStorage.getItem(KEY) ?? crypto.randomUUID();
  localStorage.setItem(KEY, id);
  return id;
}

/** The back end knows only two systems; a browser counts as the first. */
export const deviceInfo: DeviceInfo = {
  getUniqueId: async () => readId(),
  appVersion: '1.0.0',
  isFromStore: false,
  systemName: 'android',
  brand: 'browser',
  getFeatures: async () => [],
  systemLocale: navigator.language,
};
