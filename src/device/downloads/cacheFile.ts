import ReactNativeBlobUtil from 'react-native-blob-util';

import type {Downloads} from './types';

const {fs} = ReactNativeBlobUtil;

type Info = {status: number; headers: Record<string, string | undefined>};

const discard = (path: string) => fs.unlink(path).catch(() => undefined);

export const fetchFile: Downloads['fetchFile'] = async (address, name) => {
  const path = `${fs.dirs.CacheDir}/${name}`;
  await discard(path);
  const answer = await ReactNativeBlobUtil.config({path, overwrite: true}).fetch('GET', address);
  const {status, headers} = answer.info() as Info;
  const contentType = (headers['Content-Type'] ?? headers['content-type'] ?? '').toLowerCase();
  return {status, contentType, uri: answer.path()};
};

export const discardFile: Downloads['discardFile'] = path => void discard(path);
