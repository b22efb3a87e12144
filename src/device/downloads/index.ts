import ReactNativeBlobUtil from 'react-native-blob-util';

import type {Downloads} from './types';

export {discardFile, fetchFile} from './cacheFile';

/** Despite its name it opens the preview at once. */
export const openFile: Downloads['openFile'] = path => ReactNativeBlobUtil.ios.openDocument(path);
