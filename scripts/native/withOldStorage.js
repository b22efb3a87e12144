const {withAndroidManifest} = require('expo/config-plugins');

const NAME = 'android.permission.WRITE_EXTERNAL_STORAGE';

/**
 * Up to Android 10 an app may save a picture, and its camera may open, only with this permission. Some
 * packages would ask for it on newer phones too.
 */
module.exports = config =>
  withAndroidManifest(config, changed => {
    const {manifest} = changed.modResults;
    const others = manifest['uses-permission'].filter(({$}) => $['android:name'] !== NAME);
    const own = {
      'android:name': NAME,
      'android:maxSdkVersion': '29',
      'tools:replace': 'android:maxSdkVersion',
    };
    manifest['uses-permission'] = [...others, {$: own}];
    manifest.$['xmlns:tools'] = 'http://schemas.android.com/tools';
    return changed;
  });
