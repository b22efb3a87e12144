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
  getFeatures: getPlatformFeaturesAsync,
  systemLocale: getLocales()[0]?.languageTag ?? 'en',
};
