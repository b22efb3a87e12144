import ReactNativeBlobUtil from 'react-native-blob-util';

import type {Downloads} from './types';

const {fs} = ReactNativeBlobUtil;

const discard = (path: string) => fs.unlink(path).catch(() => undefined);

export const fetchFile: Downloads['fetchFile'] = async (address, name) => {
  const path = `${fs.dirs.CacheDir}/${name}`;
  await discard(path);
  const answer = await ReactNativeBlobUtil.config({path, overwrite: true}).fetch('GET', address);
  const {status, headers} = answer.info();
  const named = headers as Record<string, string | undefined>;
  const contentType = (named['Content-Type'] ?? named['content-type'] ?? '').toLowerCase();
  return {status, contentType, uri: answer.path()};
};

export const discardFile: Downloads['discardFile'] = path => void discard(path);
