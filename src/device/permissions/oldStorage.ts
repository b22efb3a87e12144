import {PermissionsAndroid, Platform} from 'react-native';

import {inTurn} from './inTurn';

/**
 * Androids whose version is below this one let an app add to the customer's own files only with a
 * permission. Resolves whatever the answer.
 */
export async function askForOldStorage(version: number): Promise<void> {
  if (Platform.OS === 'android' && Platform.Version < version) {
    const {WRITE_EXTERNAL_STORAGE} = PermissionsAndroid.PERMISSIONS;
    await inTurn(() => PermissionsAndroid.request(WRITE_EXTERNAL_STORAGE)).catch(() => {});
  }
}
