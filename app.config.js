/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'kelvadi',
  slug: 'kelvadi',
  version: '1.0.0',
  scheme: 'kelvadi',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  android: {
    package: 'app.kelvadi',
    // Without a key the map stops the app on Android.
    config: {googleMaps: {apiKey: process.env.GOOGLE_MAPS_KEY ?? 'missing'}},
  },
  ios: {bundleIdentifier: 'app.kelvadi'},
  web: {bundler: 'metro', output: 'single'},
  extra: {supportsRTL: true},
  plugins: [
    ['expo-location', {locationWhenInUsePermission: 'Movaro needs to access your location'}],
    'expo-notifications',
    'expo-secure-store',
    'expo-localization',
  ],
  experiments: {reactCompiler: true},
};
