const {withAppBuildGradle} = require('expo/config-plugins');

const DEBUG_KEY = /( +)(release \{[^}]*?)signingConfig signingConfigs\.debug/;

/** Gradle reads the key when it builds, so that nothing of it stands in the generated project. */
const RELEASE_KEY = `        release {
            if (System.getenv('ANDROID_KEY_FILE')) {
                storeFile file(System.getenv('ANDROID_KEY_FILE'))
                storePassword System.getenv('ANDROID_KEY_FILE_PASSWORD')
                keyAlias System.getenv('ANDROID_KEY_ALIAS')
                keyPassword System.getenv('ANDROID_KEY_PASSWORD')
            }
        }
`;

/** Signs releases with the operator's key. Without one they get the debug key, which stores refuse. */
module.exports = config =>
  withAppBuildGradle(config, changed => {
    const {contents} = changed.modResults;
    if (!DEBUG_KEY.test(contents)) {
      throw new Error("Expo's template no longer signs releases with the debug key");
    }
    changed.modResults.contents = contents
      .replace(
        DEBUG_KEY,
        "$1$2signingConfig System.getenv('ANDROID_KEY_FILE') ? signingConfigs.release : signingConfigs.debug",
      )
      .replace(/( +signingConfigs \{\n)/, `$1${RELEASE_KEY}`);
    return changed;
  });
