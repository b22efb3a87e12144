// Every package compiles against the project's own Android and with the project's own Kotlin. Some
// name an older Android, too old for what React Native brings, and Expo hands `kotlinVersion` to
// the packages but not to the compiler.
const {withProjectBuildGradle} = require('expo/config-plugins');

const COMPILER = /classpath\(['"]org\.jetbrains\.kotlin:kotlin-gradle-plugin['"]\)/;
const VERSIONS = /apply plugin: "expo-root-project"\n/;

const ONE_ANDROID = `
subprojects {
  plugins.withId('com.android.library') {
    androidComponents.finalizeDsl { it.compileSdk = rootProject.ext.compileSdkVersion }
  }
}

`;

module.exports = config =>
  withProjectBuildGradle(config, changed => {
    const {contents} = changed.modResults;
    if (!COMPILER.test(contents) || !VERSIONS.test(contents)) {
      throw new Error("Expo's template no longer names its versions where they were");
    }
    changed.modResults.contents = contents
      .replace(
        COMPILER,
        `classpath("org.jetbrains.kotlin:kotlin-gradle-plugin:\${findProperty('android.kotlinVersion')}")`,
      )
      .replace(VERSIONS, line => line + ONE_ANDROID);
    return changed;
  });
