// Generates the Android and iOS projects, without keys and with made-up ones, and reads what they ask
// of the phone and what they link. It ends with the projects of a developer build.
import assert from 'node:assert/strict';
import {execSync} from 'node:child_process';
import {readFileSync} from 'node:fs';

import madeUpSettings from './madeUpSettings.js';
import {MAKERS} from './makers.js';

/** What the app uses. A feature that needs another permission adds it here. */
const ANDROID_PERMISSIONS = [
  'ACCESS_COARSE_LOCATION',
  'ACCESS_FINE_LOCATION',
  'BLUETOOTH',
  'BLUETOOTH_CONNECT',
  'CAMERA',
  'INTERNET',
  'READ_CONTACTS',
  'RECORD_AUDIO',
  'VIBRATE',
  'WRITE_EXTERNAL_STORAGE',
];
const IOS_QUESTIONS = [
  'NSCameraUsageDescription',
  'NSContactsUsageDescription',
  'NSLocationWhenInUseUsageDescription',
  'NSMicrophoneUsageDescription',
  'NSMotionUsageDescription',
  'NSPhotoLibraryAddUsageDescription',
  'NSPhotoLibraryUsageDescription',
  'NSSpeechRecognitionUsageDescription',
];
const WITH_MAKERS = {
  android: ['ACCESS_NETWORK_STATE', 'AD_ID'],
  ios: ['NSUserTrackingUsageDescription'],
};

const read = file => readFileSync(file, 'utf8');
const found = (text, pattern) => [...text.matchAll(pattern)].map(([, name]) => name);
const assertSame = (actual, expected) => assert.deepEqual(new Set(actual), new Set(expected));

/** The packages that Gradle or CocoaPods would link, asked as they ask. */
function linked(platform, run) {
  const project = read(platform === 'android' ? 'android/settings.gradle' : 'ios/Podfile');
  const excluded = JSON.parse(/exclude(?: =|:) (\[.*\])/.exec(project)[1]);
  const ask = (command, name) =>
    JSON.parse(run(`expo-modules-autolinking ${command} --json --platform ${name}`));
  const {modules} = ask('resolve', platform === 'ios' ? 'apple' : platform);
  return [
    ...Object.keys(ask('react-native-config', platform).dependencies),
    ...modules.map(({packageName}) => packageName).filter(name => !excluded.includes(name)),
  ];
}

function check(isOperators) {
  const env = {...process.env, EXPO_NO_DOTENV: '1', ...(isOperators && madeUpSettings())};
  const run = command => execSync(command, {env, encoding: 'utf8'});
  run('npm run --silent native');

  const manifest = read('android/app/src/main/AndroidManifest.xml');
  assertSame(found(manifest, /<uses-permission (?![^>]*"remove")[^>]*name="[\w.]+\.(\w+)"/g), [
    ...ANDROID_PERMISSIONS,
    ...(isOperators ? WITH_MAKERS.android : []),
  ]);
  assert.match(manifest, /android:supportsRtl="true"/);
  // Of newer phones nothing of the kind is asked.
  assert.match(manifest, /WRITE_EXTERNAL_STORAGE" android:maxSdkVersion="29"/);
  assert.match(manifest, /MediaProjectionService" tools:node="remove"/);
  assert.equal(/BrazeFirebaseMessagingService" tools:node="remove"/.test(manifest), isOperators);
  assert.match(read('android/app/build.gradle'), /signingConfigs\.release : signingConfigs\.debug/);
  const activity = read('android/app/src/main/java/app/kelvadi/MainActivity.kt');
  assert.match(activity, /setIntent\(intent\)/);
  assert.match(activity, /isChangingConfigurations\) {\s+reactDelegate\?\.onHostDestroy\(\)/);
  // After the launch screen's package has had its say.
  assert.match(activity, /registerOnActivity\(this\)[^]*clearOnExitAnimationListener\(\)/);
  const styles = read('android/app/src/main/res/values/styles.xml');
  assert.match(styles, /name="AppTheme"[^]*?useBoundsForWidth"[^>]*>false</);
  // One Android for every package, and one Kotlin for them and the compiler.
  const gradle = read('android/build.gradle');
  assert.match(gradle, /compileSdk = rootProject\.ext\.compileSdkVersion/);
  assert.match(gradle, /kotlin-gradle-plugin:\$\{findProperty\('android\.kotlinVersion'\)\}/);
  const properties = read('android/gradle.properties');
  assert.match(properties, /^android\.kotlinVersion=2\.[2-9]/m);
  assert.match(properties, /^org\.gradle\.jvmargs=.*MaxMetaspaceSize=1g$/m);
  assert.match(manifest, new RegExp(`usesCleartextTraffic="${!isOperators}"`));
  assert.match(manifest, /com\.google\.android\.geo\.API_KEY/);

  const plist = read('ios/kelvadi/Info.plist');
  assertSame(found(plist, /<key>(\w+UsageDescription)</g), [
    ...IOS_QUESTIONS,
    ...(isOperators ? WITH_MAKERS.ios : []),
  ]);
  assert.match(plist, new RegExp(`NSAllowsLocalNetworking</key>\\s*<${!isOperators}/>`));
  assert.doesNotMatch(plist, /supportsRTL|<string>location</);
  // iOS makes the window through the scene; what starts before it still stands in the app delegate.
  assert.match(plist, /UISceneDelegateClassName<\/key>\s*<string>EXExpoAppSceneDelegate</);
  const appDelegate = read('ios/kelvadi/AppDelegate.swift');
  assert.match(appDelegate, /class AppDelegate: .*ExpoReactNativeFactoryProvider/);
  assert.doesNotMatch(appDelegate, /UIWindow\(|startReactNative/);
  assert.equal(appDelegate.includes('FirebaseApp.configure()'), isOperators);
  const picker = read('node_modules/expo-image-picker/ios/MediaHandler.swift');
  assert.match(picker, /contains\(\.livePhotos\) && itemProvider/);

  const arabic = read('ios/kelvadi/Supporting/ar.lproj/InfoPlist.strings');
  assert.deepEqual(
    IOS_QUESTIONS.filter(name => !arabic.includes(name)),
    [],
  );

  const ofMakers = Object.values(MAKERS).flatMap(({packages}) => packages);
  for (const platform of ['android', 'ios']) {
    assertSame(
      linked(platform, run).filter(name => ofMakers.includes(name)),
      isOperators ? ofMakers : [],
    );
  }
  console.log(`✓ native projects ${isOperators ? 'with made-up keys' : 'without keys'}`);
}

check(true);
check(false);
