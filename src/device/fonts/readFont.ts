import {Asset} from 'expo-asset';

import {readBase64} from '../files';

/** The content of one of the app's font files, for a page that cannot reach them. */
export async function readFont(file: number): Promise<string> {
  const {localUri, uri} = await Asset.fromModule(file).downloadAsync();
  return readBase64(localUri ?? uri);
}
