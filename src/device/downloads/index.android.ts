import ReactNativeBlobUtil from 'react-native-blob-util';

import type {Downloads} from './types';

export {discardFile, fetchFile} from './cacheFile';

export const openFile: Downloads['openFile'] = async (path, name, mimeType) => {
  const {android, MediaCollection} = ReactNativeBlobUtil;
  // Older phones let no app write into the downloads, and still show the file.
  const entry = {name, parentFolder: '', mimeType};
  await MediaCollection.copyToMediaStore(entry, 'Download', path).catch(() => undefined);
  await android.actionViewIntent(path, mimeType);
};
