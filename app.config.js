const {makerSettings} = require('./scripts/native/makers');
const {checkSettings} = require('./scripts/settings');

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
/** A store takes each number once, and only higher ones. */
const buildNumber = Number(process.env.BUILD_NUMBER || 1);

/** @type {import('expo/config').ExpoConfig} */
const config = {
  name: 'kelvadi',
  slug: 'kelvadi',
  version: process.env.APP_VERSION || '1.0.0',
  scheme: 'kelvadi',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: './src/assets/images/app/icon.png',
  android: {
    package: 'app.kelvadi',
    versionCode: buildNumber,
    ...makers.android,
    // The last two let a headset take part in a conversation with the assistant.
    permissions: [
      'android.permission.CAMERA',
      'android.permission.BLUETOOTH',
      'android.permission.BLUETOOTH_CONNECT',
    ],
    // Expo's template and some packages ask for these; nothing in the app uses them.
    blockedPermissions: [
      'android.permission.WRITE_CONTACTS',
      'android.permission.ACCESS_WIFI_STATE',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.DOWNLOAD_WITHOUT_NOTIFICATION',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'android.permission.RECEIVE_BOOT_COMPLETED',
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
    buildNumber: String(buildNumber),
    ...makers.ios,
    associatedDomains: LINK_HOSTS.map(host => `applinks:${host}`),
    infoPlist: {
      CFBundleDevelopmentRegion: 'en',
      CFBundleLocalizations: ['en', 'ar'],
      NSAppTransportSecurity: {
        NSAllowsArbitraryLoads: false,
        NSAllowsLocalNetworking: allowsCleartext,
      },
      // Only asking whether an app is there needs it, not opening one.
      LSApplicationQueriesSchemes: ['kelvadi', 'comgooglemaps', 'maps', 'waze'],
    },
  },
  // What an iPhone says when it asks; the English words stand with the plugins below.
  locales: {ar: './scripts/native/ar.json'},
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
        locationWhenInUsePermission:
          'Movaro shows what is delivered to you, and finds your door and your ride.',
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        // Never asked. The App Store refuses a build whose packages could ask without a word.
        motionUsagePermission: 'Movaro does not use your movements.',
      },
    ],
    // Android draws only the outline of this picture.
    ['expo-notifications', {icon: './src/assets/images/app/notice.png', color: BRAND_COLOUR}],
    ['expo-secure-store', {faceIDPermission: false}],
    // Without `supportsRTL`: it would reset an iPhone's direction at every start.
    'expo-localization',
    [
      'expo-contacts',
      {
        contactsPermission:
          'Movaro lists your contacts so that you can pick whom to invite or to send to.',
      },
    ],
    [
      'expo-image-picker',
      {
        cameraPermission:
          'Movaro takes the photos that you add to a message, an order or a booking.',
        microphonePermission:
          'Movaro hears what you say to the assistant, and records sound with the videos that you send to customer care.',
        photosPermission:
          'Movaro sends the photos that you choose with a message, an order or a booking.',
      },
    ],
    [
      'expo-speech-recognition',
      {speechRecognitionPermission: 'Movaro writes down what you say to the assistant.'},
    ],
    [
      'expo-media-library',
      {
        // An iPhone asks it too before a customer chooses a photo to search by.
        savePhotosPermission:
          'Movaro saves receipts to your photos, and lets you choose a photo to search by.',
        granularPermissions: [],
      },
    ],
    [
      'expo-build-properties',
      {
        // This Kotlin reads what Firebase's packages were compiled with; the template's own does not.
        android: {usesCleartextTraffic: allowsCleartext, kotlinVersion: '2.2.21'},
        // Built with Xcode 27, an app without scenes is stopped at launch.
        ios: {...makers.iosBuild, enableSceneSupport: true},
      },
    ],
    ['./scripts/native/withQueries', ['google.navigation', 'waze']],
    './scripts/native/withFreshLaunch',
    './scripts/native/withMendedSources',
    './scripts/native/withOldStorage',
    './scripts/native/withMeasuredTexts',
    './scripts/native/withReleaseKey',
    './scripts/native/withOneVersion',
    './scripts/native/withGradleMemory',
    // It films the screen for calls. A store asks for a reason, and the app has none.
    ['./scripts/native/withoutService', 'com.oney.WebRTCModule.MediaProjectionService'],
    [
      '@rnw-community/react-native-payments/app.plugin',
      {merchantIdentifier: process.env.EXPO_PUBLIC_APPLE_PAY_MERCHANT ?? ''},
    ],
    ...makers.plugins,
  ],
  experiments: {reactCompiler: true},
};

// An export asks a second time, once it has read `.env.local`: only then can a gap be seen.
module.exports = () => {
  checkSettings(process.env);
  return config;
};
