import type {Point} from '@/records/common';
import {within} from '@/utils/within';

import {LIMITS, type PositionDevice, type PositionPermission} from './types';

const toPoint = ({coords}: GeolocationPosition): Point => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
});

const locate = (options?: PositionOptions) =>
  new Promise<GeolocationPosition>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(resolve, reject, options),
  );

const permission = async () => (await navigator.permissions.query({name: 'geolocation'})).state;

export const {
  readPosition,
  watchPosition,
  askPermission,
  hasPermission,
}: PositionDevice & PositionPermission = {
  readPosition: async (profile, timeoutMs = LIMITS[profile].timeoutMs) => {
    const {highAccuracy, maximumAgeMs} = LIMITS[profile];
    return toPoint(
      await locate({
        enableHighAccuracy: highAccuracy,
        timeout: timeoutMs,
        maximumAge: maximumAgeMs,
      }),
    );
  },

  watchPosition: ({onMove, onError}) => {
    const watch = navigator.geolocation.watchPosition(move => onMove(toPoint(move)), onError, {
      enableHighAccuracy: true,
    });
    return () => navigator.geolocation.clearWatch(watch);
  },

  /** A browser asks when a position is wanted, so the question is a first reading. */
  askPermission: async ({patienceMs} = {}) => {
    try {
      if ((await permission()) !== 'prompt') {
        return (await permission()) === 'granted';
      }
      // The limit begins with the customer's answer.
      const answer = locate({maximumAge: Infinity, timeout: LIMITS.start.timeoutMs});
      return Boolean(await (patienceMs ? within(answer, patienceMs) : answer));
    } catch (error) {
      // Allowed, but no position was found (2) or not in time (3).
      return [2, 3].includes((error as Partial<GeolocationPositionError>).code ?? 0);
    }
  },

  hasPermission: async () => {
    return permission().then(
      state => state === 'granted',
      () => false,
    );
  },
};
