const {withAndroidManifest} = require('expo/config-plugins');

/**
 * The package for calls brings a service that films the screen. A store asks for a reason for it, and the
 * app has none.
 */
module.exports = config =>
  withAndroidManifest(config, changed => {
    const {manifest} = changed.modResults;
    const service = {
      'android:name': 'com.oney.WebRTCModule.MediaProjectionService',
      'tools:node': 'remove',
    };
    const [application] = manifest.application;
    application.service = [...(application.service ?? []), {$: service}];
    manifest.$['xmlns:tools'] = 'http://schemas.android.com/tools';
    return changed;
  });
