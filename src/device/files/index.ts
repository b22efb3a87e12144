import {File, Paths} from 'expo-file-system';
import {Asset} from 'expo-media-library';
import {PermissionsAndroid, Platform} from 'react-native';

import {inTurn} from '../permissions/inTurn';
import {encodeFileUri, safeFileName} from './names';
import type {Files} from './types';

/** From then on an app may add pictures without asking. */
const ANDROID_11 = 30;

export const readBase64: Files['readBase64'] = async uri => new File(encodeFileUri(uri)).base64();

export const download: Files['download'] = async (url, name) => {
  const target = new File(Paths.document, safeFileName(name));
  return (await File.downloadFileAsync(url, target, {idempotent: true})).uri;
};

export const saveToGallery: Files['saveToGallery'] = async uri => {
  if (Platform.OS === 'android' && Platform.Version < ANDROID_11) {
    const {WRITE_EXTERNAL_STORAGE} = PermissionsAndroid.PERMISSIONS;
    await inTurn(() => PermissionsAndroid.request(WRITE_EXTERNAL_STORAGE));
  }
  return (await Asset.create(encodeFileUri(uri))).id;
};

export const removeFile: Files['removeFile'] = uri => {
  try {
    new File(encodeFileUri(uri)).delete();
  } catch {
    // It is gone already, or the system clears it with the cache.
  }
};
