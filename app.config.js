const BRAND_COLOUR = '#7C1CDA';

/** Links to these hosts open the app instead of a browser; `buildSettings.ts` reads the same variable. */
const LINK_HOSTS = (
  process.env.EXPO_PUBLIC_APP_LINK_HOSTS || 'movaro.app,www.movaro.app,link.movaro.app'
).split(',');

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'kelvadi',
  slug: 'kelvadi',
  version: '1.0.0',
  scheme: 'kelvadi',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: './src/assets/images/app/icon.png',
  android: {
    package: 'app.kelvadi',
    adaptiveIcon: {
      foregroundImage: './src/assets/images/app/adaptive-icon.png',
      backgroundColor: BRAND_COLOUR,
    },
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: LINK_HOSTS.map(host => ({scheme: 'https', host})),
      },
    ],
    // Without a key the map stops the app on Android.
    config: {googleMaps: {apiKey: process.env.GOOGLE_MAPS_KEY ?? 'missing'}},
  },
  ios: {
    bundleIdentifier: 'app.kelvadi',
    associatedDomains: LINK_HOSTS.map(host => `applinks:${host}`),
    infoPlist: {LSApplicationQueriesSchemes: ['kelvadi', 'whatsapp', 'tel', 'mailto', 'sms']},
  },
  web: {bundler: 'metro', output: 'single'},
  extra: {supportsRTL: true},
  plugins: [
    [
      'expo-splash-screen',
      {
        image: './src/assets/images/app/launch.png',
        imageWidth: 160,
        backgroundColor: BRAND_COLOUR,
      },
    ],
    ['expo-location', {locationWhenInUsePermission: 'Movaro needs to access your location'}],
    'expo-notifications',
    'expo-secure-store',
    'expo-localization',
  ],
  experiments: {reactCompiler: true},
};
