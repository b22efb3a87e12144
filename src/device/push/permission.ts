import {getPermissionsAsync, requestPermissionsAsync} from 'expo-notifications';

import {inTurn} from '../permissions/inTurn';
import type {Push} from './types';

/**
 * Android 13 calls the permission denied before anybody was asked. That counts as not yet decided, so
 * the token is fetched at once and the question waits for the home screen.
 */
export const checkNoticePermission: Push['checkPermission'] = async () => {
  const {granted, canAskAgain} = await getPermissionsAsync();
  if (granted) {
    return 'granted';
  }
  return canAskAgain ? 'unknown' : 'denied';
};

export const requestNoticePermission: Push['requestPermission'] = () =>
  inTurn(async () => {
    await requestPermissionsAsync({ios: {allowAlert: true, allowBadge: true, allowSound: true}});
  });
