import {File} from 'expo-file-system';
import {ImageManipulator, SaveFormat} from 'expo-image-manipulator';
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import {requestPermissionsAsync} from 'expo-media-library';
import {PermissionsAndroid, Platform} from 'react-native';

import type {LocalFile} from '../files/types';
import {inTurn} from '../permissions/inTurn';
import {fitted} from './fitted';
import type {Photo} from './types';

export const askPermission: Photo['askPermission'] = async (what, rationale) => {
  if (Platform.OS === 'android') {
    if (what === 'gallery') {
      return 'granted';
    }
    const {CAMERA} = PermissionsAndroid.PERMISSIONS;
    const answer = await inTurn(() => PermissionsAndroid.request(CAMERA, rationale));
    return answer === 'never_ask_again' ? 'blocked' : answer;
  }
  const {granted, canAskAgain} = await inTurn<{granted: boolean; canAskAgain: boolean}>(() =>
    what === 'camera' ? requestCameraPermissionsAsync() : requestPermissionsAsync(true),
  );
  return granted ? 'granted' : canAskAgain ? 'denied' : 'blocked';
};

const fileAt = (uri: string, type: string): LocalFile => ({
  uri,
  type,
  name: uri.slice(uri.lastIndexOf('/') + 1),
  size: new File(uri).size,
});

export const pickMedia: Photo['pickMedia'] = async options => {
  const {source, kind, quality} = options;
  const isVideo = kind === 'video';
  const launch = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  options.onReading?.();
  const asset = (await launch({mediaTypes: isVideo ? 'videos' : 'images', quality})).assets?.[0];
  if (!asset) {
    return undefined;
  }
  const size = isVideo ? undefined : fitted(asset, options, asset.mimeType);
  if (!size) {
    return fileAt(asset.uri, asset.mimeType ?? (isVideo ? 'video/mp4' : 'image/jpeg'));
  }
  const smaller = await ImageManipulator.manipulate(asset.uri).resize(size).renderAsync();
  const {uri} = await smaller.saveAsync({format: SaveFormat.JPEG, compress: quality});
  return fileAt(uri, 'image/jpeg');
};
