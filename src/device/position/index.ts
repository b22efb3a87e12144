import * as Location from 'expo-location';

import type {Point} from '@/records/common';

import {LIMITS, type PositionDevice} from './types';

export {askPermission, hasPermission} from './permission';

const toPoint = ({coords}: Location.LocationObject): Point => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
});

const accuracy = (isHigh: boolean) =>
  isHigh ? Location.Accuracy.High : Location.Accuracy.Balanced;

/** A position known only to the quarter of town would put the pin on a stranger's door. */
const EXACT_METRES = 100;

async function inTime<T>(answer: Promise<T>, ms: number): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('No position in time')), ms);
  });
  return Promise.race([answer, end]).finally(() => clearTimeout(timer));
}

/**
 * Android offers to switch its location services on, and sets the app aside meanwhile. Whoever watches only
 * while the app is in front begins anew then, and would be asked for ever.
 */
let hasOffered = false;

export const {readPosition, watchPosition}: PositionDevice = {
  readPosition: async (profile, timeoutMs = LIMITS[profile].timeoutMs) => {
    const {highAccuracy, maximumAgeMs} = LIMITS[profile];
    const options = {
      accuracy: accuracy(highAccuracy),
      // Android's question for a better position. Who declines it gets none at all.
      mayShowUserSettingsDialog: profile === 'pin',
    };
    const find = async () =>
      (await Location.getLastKnownPositionAsync({
        maxAge: maximumAgeMs,
        requiredAccuracy: highAccuracy ? EXACT_METRES : undefined,
      })) ?? Location.getCurrentPositionAsync(options);
    return toPoint(await inTime(find(), timeoutMs));
  },

  watchPosition: ({onMove, onError, distanceFilter = 10, intervalMs}) => {
    const begin = (mayShowUserSettingsDialog: boolean) =>
      Location.watchPositionAsync(
        {
          accuracy: accuracy(true),
          distanceInterval: distanceFilter,
          timeInterval: intervalMs,
          mayShowUserSettingsDialog,
        },
        move => onMove(toPoint(move)),
        reason => onError?.(reason),
      );
    // Without the better position that is asked for, satellites may still find the phone.
    const watching = hasOffered ? begin(false) : begin(true).catch(() => begin(false));
    hasOffered = true;
    watching.catch((error: unknown) => onError?.(error));
    return () => {
      watching.then(({remove}) => remove()).catch(() => {});
    };
  },
};
