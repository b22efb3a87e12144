import type {Point} from '@/records/common';
import {within} from '@/utils/within';

import {isRTL} from '../direction';
import {showSystemAlert} from '../systemAlert';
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

/** A browser asks when a position is wanted, so the question is a first reading. */
async function ask(patienceMs?: number): Promise<boolean> {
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
}

/** A refusal that comes sooner is the browser's own: it no longer asks the customer. */
const LEAST_ANSWER_MS = 1000;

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

  askPermission: async ({patienceMs, leadsToSettings} = {}) => {
    const begin = Date.now();
    const isAllowed = await ask(patienceMs);
    if (!isAllowed && leadsToSettings && Date.now() - begin < LEAST_ANSWER_MS) {
      showSystemAlert({
        message: isRTL()
          ? 'اسمح لهذا الموقع بمعرفة مكانك من إعدادات المتصفح.'
          : "Allow this site to use your location in your browser's settings.",
      });
    }
    return isAllowed;
  },

  hasPermission: async () => {
    return permission().then(
      state => state === 'granted',
      () => false,
    );
  },
};
