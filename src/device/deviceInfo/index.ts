import {getAndroidId, getIosIdForVendorAsync, nativeApplicationVersion} from 'expo-application';
import {brand, getPlatformFeaturesAsync} from 'expo-device';
import {getLocales} from 'expo-localization';
import {Platform} from 'react-native';

import type {DeviceInfo} from './types';

const isAndroid = Platform.OS === 'android';

export const deviceInfo: DeviceInfo = {
  getUniqueId: async () => (isAndroid ? getAndroidId() : ((await getIosIdForVendorAsync()) ?? '')),
  appVersion: nativeApplicationVersion ?? '1.0.0',
  isFromStore: true,
  systemName: isAndroid ? 'android' : 'ios',
  brand: brand ?? '',
  // Android ends the list with the version of OpenGL, which has no name.
  getFeatures: async () => (await getPlatformFeaturesAsync()).filter(Boolean),
  systemLocale: getLocales()[0]?.languageTag ?? 'en',
};
