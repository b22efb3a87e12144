const {AndroidConfig, withGradleProperties} = require('expo/config-plugins');

/** A release looks over every package that is built from source, too many for the template's memory. */
module.exports = config =>
  withGradleProperties(config, changed => {
    AndroidConfig.BuildProperties.updateAndroidBuildProperty(
      changed.modResults,
      'org.gradle.jvmargs',
      '-Xmx4096m -XX:MaxMetaspaceSize=1g',
    );
    return changed;
  });
