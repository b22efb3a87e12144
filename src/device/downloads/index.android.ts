import ReactNativeBlobUtil from 'react-native-blob-util';

import {askForOldStorage} from '../permissions/oldStorage';
import type {Downloads} from './types';

export {discardFile, fetchFile} from './cacheFile';

const ANDROID_10 = 29;

export const openFile: Downloads['openFile'] = async (path, name, mimeType) => {
  const {android, MediaCollection} = ReactNativeBlobUtil;
  await askForOldStorage(ANDROID_10);
  // Without a copy among the downloads the phone still shows the file.
  const entry = {name, parentFolder: '', mimeType};
  await MediaCollection.copyToMediaStore(entry, 'Download', path).catch(() => undefined);
  await android.actionViewIntent(path, mimeType);
};
