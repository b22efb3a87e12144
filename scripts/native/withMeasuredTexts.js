const {AndroidConfig, withAndroidStyles} = require('expo/config-plugins');

/**
 * React Native measures a text by the room that its letters keep. From Android 15 on, the view that draws
 * it breaks lines by their ink: an Arabic label that ends in "ر" would lose its last word or letter.
 */
module.exports = config =>
  withAndroidStyles(config, changed => {
    changed.modResults = AndroidConfig.Styles.assignStylesValue(changed.modResults, {
      add: true,
      parent: AndroidConfig.Styles.getAppThemeGroup(),
      name: 'android:useBoundsForWidth',
      value: 'false',
      targetApi: '35',
    });
    return changed;
  });
