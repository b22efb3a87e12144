// The makers' packages of a phone build. Each is linked only with its variable, the same one that
// `src/device/makers/index.ts` loads it by.
const {join} = require('node:path');

const MAKERS = {
  EXPO_PUBLIC_FIREBASE_FILES: {
    packages: ['app', 'analytics', 'auth', 'messaging', 'firestore'].map(
      name => `@react-native-firebase/${name}`,
    ),
    plugins: [
      ['@react-native-firebase/app', {ios: {disableSPM: true}}],
      '@react-native-firebase/messaging',
    ],
  },
  EXPO_PUBLIC_ANALYTICS_KEY: {
    packages: [
      '@amplitude/analytics-react-native',
      '@amplitude/experiment-react-native-client',
      '@amplitude/plugin-session-replay-react-native',
    ],
    plugins: [],
  },
  EXPO_PUBLIC_MESSAGING_ENDPOINT: {
    packages: ['@braze/react-native-sdk', '@braze/expo-plugin'],
    // Without keys here, the package waits for those that the script hands it.
    plugins: [
      ['@braze/expo-plugin', {}],
      // Android tells only one service of a changed push token, and the app has to hear of it.
      ['./scripts/native/withoutService', 'com.braze.push.BrazeFirebaseMessagingService'],
    ],
  },
  EXPO_PUBLIC_ATTRIBUTION_KEY: {
    packages: ['react-native-adjust', 'expo-tracking-transparency'],
    plugins: [
      [
        'expo-tracking-transparency',
        {
          userTrackingPermission:
            'This lets Movaro learn which adverts bring customers to the app.',
        },
      ],
    ],
  },
};

const unlinkedPackages = env =>
  Object.entries(MAKERS).flatMap(([variable, {packages}]) => (env[variable] ? [] : packages));

/** What the makers of this build add to `app.config.js`. */
function makerSettings(env) {
  const files = env.EXPO_PUBLIC_FIREBASE_FILES;
  return {
    plugins: [
      ...Object.entries(MAKERS).flatMap(([variable, {plugins}]) => (env[variable] ? plugins : [])),
      ['./scripts/native/withoutModules', unlinkedPackages(env)],
    ],
    android: files ? {googleServicesFile: join(files, 'google-services.json')} : {},
    ios: files ? {googleServicesFile: join(files, 'GoogleService-Info.plist')} : {},
    // Firebase's pods build only as frameworks.
    iosBuild: files
      ? {
          useFrameworks: 'static',
          forceStaticLinking: [
            'RNFBApp',
            'RNFBAnalytics',
            'RNFBAuth',
            'RNFBMessaging',
            'RNFBFirestore',
            // As frameworks, these or forks of them fail on a header.
            'react-native-blob-util',
            'react-native-maps',
            'react-native-webrtc',
            'ReactNativeIncallManager',
          ],
        }
      : {},
  };
}

module.exports = {MAKERS, makerSettings, unlinkedPackages};
