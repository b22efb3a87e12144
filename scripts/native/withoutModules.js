// Keeps Expo modules out of the generated projects. Expo reads such a list only from package.json,
// where it cannot depend on the build; other native packages obey `react-native.config.js`.
const {withPodfile, withSettingsGradle} = require('expo/config-plugins');

const replacing = (pattern, line) => config => {
  if (!pattern.test(config.modResults.contents)) {
    throw new Error(`Expo's template no longer has ${pattern}`);
  }
  config.modResults.contents = config.modResults.contents.replace(pattern, line);
  return config;
};

module.exports = function withoutModules(config, packages) {
  const names = JSON.stringify(packages);
  const gradle = replacing(
    /(expoAutolinking\.exclude = .*\n)?expoAutolinking\.useExpoModules\(\)/,
    `expoAutolinking.exclude = ${names}\nexpoAutolinking.useExpoModules()`,
  );
  const pods = replacing(/use_expo_modules!.*/, `use_expo_modules!(exclude: ${names})`);
  return withPodfile(withSettingsGradle(config, gradle), pods);
};
