import type {HuaweiServices} from './types';

async function missing(): Promise<never> {
  throw new Error('This build has no Huawei packages');
}
const never = () => () => {};

/**
 * Huawei's packages break the common Android build, so it has none. A build for Huawei-only phones
 * fills this record with them and changes nothing else. Callers go on when a service does not start.
 */
export const huawei: HuaweiServices = {
  push: {
    getToken: missing,
    onToken: never,
    onOpened: never,
    onLocalAction: never,
    cancelLocalNotices: () => {},
  },
  location: {requestLocationUpdates: missing, getLastLocationWithAddress: missing},
  startMap: missing,
  startLocation: missing,
  startSites: missing,
};
