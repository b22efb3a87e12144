const {withAndroidManifest} = require('expo/config-plugins');

/** Leaves out a service that a package brings along. */
module.exports = (config, name) =>
  withAndroidManifest(config, changed => {
    const {manifest} = changed.modResults;
    const service = {'android:name': name, 'tools:node': 'remove'};
    const [application] = manifest.application;
    application.service = [...(application.service ?? []), {$: service}];
    manifest.$['xmlns:tools'] = 'http://schemas.android.com/tools';
    return changed;
  });
