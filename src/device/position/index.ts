import * as Location from 'expo-location';
import {PermissionsAndroid, Platform} from 'react-native';

import type {Point} from '@/records/common';

import {LIMITS, type PermissionTexts, type PositionDevice} from './types';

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

async function askAndroid({title, message, negative, positive}: PermissionTexts) {
  const answer = await PermissionsAndroid.request(
    PermissionsAndroid.PERMISSIONS.ACCESS_FINE_LOCATION,
    {
      title: title || 'Location Permission',
      message: message || 'Movaro needs to access your location ',
      buttonNegative: negative || 'Cancel',
      buttonPositive: positive || 'OK',
    },
  );
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}

export const {readPosition, watchPosition, askPermission, hasPermission}: PositionDevice = {
  readPosition: async (profile, timeoutMs = LIMITS[profile].timeoutMs) => {
    const {highAccuracy, maximumAgeMs} = LIMITS[profile];
    const find = async () =>
      (await Location.getLastKnownPositionAsync({
        maxAge: maximumAgeMs,
        requiredAccuracy: highAccuracy ? EXACT_METRES : undefined,
      })) ?? Location.getCurrentPositionAsync({accuracy: accuracy(highAccuracy)});
    return toPoint(await inTime(find(), timeoutMs));
  },

  watchPosition: onMove => {
    const options = {accuracy: accuracy(true), distanceInterval: 10};
    const watching = Location.watchPositionAsync(options, move => onMove(toPoint(move)));
    watching.catch(() => {});
    return () => {
      watching.then(({remove}) => remove()).catch(() => {});
    };
  },

  askPermission: async (texts = {}) => {
    try {
      return Platform.OS === 'android'
        ? await askAndroid(texts)
        : (await Location.requestForegroundPermissionsAsync()).granted;
    } catch {
      return false;
    }
  },

  hasPermission: async () => {
    try {
      return (await Location.getForegroundPermissionsAsync()).granted;
    } catch {
      return false;
    }
  },
};
