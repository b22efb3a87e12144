import {File, Paths} from 'expo-file-system';
import {Asset} from 'expo-media-library';

import {askForOldStorage} from '../permissions/oldStorage';
import {encodeFileUri, safeFileName} from './names';
import type {Files} from './types';

const ANDROID_11 = 30;

export const readBase64: Files['readBase64'] = async uri => new File(encodeFileUri(uri)).base64();

export const download: Files['download'] = async (url, name) => {
  const target = new File(Paths.document, safeFileName(name));
  return (await File.downloadFileAsync(url, target, {idempotent: true})).uri;
};

export const saveToGallery: Files['saveToGallery'] = async uri => {
  await askForOldStorage(ANDROID_11);
  return (await Asset.create(encodeFileUri(uri))).id;
};

export const removeFile: Files['removeFile'] = uri => {
  try {
    new File(encodeFileUri(uri)).delete();
  } catch {
    // It is gone already, or the system clears it with the cache.
  }
};
