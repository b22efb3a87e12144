const {withAndroidManifest} = require('expo/config-plugins');

/** From Android 11 on, an app is told of other apps only for the schemes that its manifest names. */
module.exports = (config, schemes) =>
  withAndroidManifest(config, changed => {
    const {manifest} = changed.modResults;
    manifest.queries ??= [];
    const declared = JSON.stringify(manifest.queries);
    const intent = schemes
      .filter(scheme => !declared.includes(`"${scheme}"`))
      .map(scheme => ({
        action: [{$: {'android:name': 'android.intent.action.VIEW'}}],
        data: [{$: {'android:scheme': scheme}}],
      }));
    if (intent.length > 0) {
      manifest.queries.push({intent});
    }
    return changed;
  });
