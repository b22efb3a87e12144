const {makerSettings} = require('./scripts/native/makers');
const {checkSettings} = require('./scripts/settings');

checkSettings(process.env);

const BRAND_COLOUR = '#7C1CDA';

/** Links to these hosts open the app instead of a browser; `buildSettings.ts` reads the same variable. */
const LINK_HOSTS = (
  process.env.EXPO_PUBLIC_APP_LINK_HOSTS || 'movaro.app,www.movaro.app,link.movaro.app'
)
  .split(',')
  .map(host => host.trim());

/** Only the local back end is asked without TLS. */
const allowsCleartext = !process.env.EXPO_PUBLIC_CUSTOMER_API;
const makers = makerSettings(process.env);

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
    ...makers.android,
    // Expo's template and some packages ask for these; nothing in the app uses them.
    permissions: ['android.permission.CAMERA'],
    blockedPermissions: [
      'android.permission.WRITE_CONTACTS',
      'android.permission.ACCESS_WIFI_STATE',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'android.permission.DOWNLOAD_WITHOUT_NOTIFICATION',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
    ],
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
    config: {googleMaps: {apiKey: process.env.GOOGLE_MAPS_KEY || 'missing'}},
  },
  ios: {
    bundleIdentifier: 'app.kelvadi',
    ...makers.ios,
    associatedDomains: LINK_HOSTS.map(host => `applinks:${host}`),
    infoPlist: {
      NSAppTransportSecurity: {
        NSAllowsArbitraryLoads: false,
        NSAllowsLocalNetworking: allowsCleartext,
      },
      LSApplicationQueriesSchemes: [
        'kelvadi',
        'whatsapp',
        'tel',
        'mailto',
        'sms',
        'comgooglemaps',
        'maps',
        'waze',
      ],
    },
  },
  web: {bundler: 'metro', output: 'single'},
  plugins: [
    [
      'expo-splash-screen',
      {
        image: './src/assets/images/app/launch.png',
        imageWidth: 160,
        backgroundColor: BRAND_COLOUR,
      },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: 'Movaro needs to access your location',
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        motionUsagePermission: false,
      },
    ],
    // Android draws only the outline of this picture.
    ['expo-notifications', {icon: './src/assets/images/app/notice.png', color: BRAND_COLOUR}],
    ['expo-secure-store', {faceIDPermission: false}],
    // Without `supportsRTL`: it would reset an iPhone's direction at every start.
    'expo-localization',
    ['expo-contacts', {contactsPermission: 'Movaro lists your contacts so that you can pick one.'}],
    [
      'expo-image-picker',
      {
        cameraPermission: 'This app needs access to your camera to take photos.',
        microphonePermission:
          'Movaro records sound with the videos that you send to customer care.',
        photosPermission: 'Movaro uses the photos that you choose.',
      },
    ],
    [
      'expo-media-library',
      {savePhotosPermission: 'Movaro saves receipts to your photos.', granularPermissions: []},
    ],
    [
      'expo-build-properties',
      {android: {usesCleartextTraffic: allowsCleartext}, ios: makers.iosBuild},
    ],
    ['./scripts/native/withQueries', ['google.navigation', 'waze']],
    [
      '@rnw-community/react-native-payments/app.plugin',
      {merchantIdentifier: process.env.EXPO_PUBLIC_APPLE_PAY_MERCHANT ?? ''},
    ],
    ...makers.plugins,
  ],
  experiments: {reactCompiler: true},
};
