const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// Fonts in the form that browsers load fastest.
config.resolver.assetExts.push('woff2');

// A module runs when it is first used. A start then pays for what it shows, not for what it knows of.
const {getTransformOptions} = config.transformer;
config.transformer.getTransformOptions = async (...given) => {
  const options = await getTransformOptions?.(...given);
  return {...options, transform: {...options?.transform, inlineRequires: true}};
};

module.exports = config;
