const {createHash} = require('node:crypto');
const {readFileSync} = require('node:fs');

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

// A release build writes the settings into its scripts, and the cache would keep those of the last one.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
if (process.env.NODE_ENV === 'production' && settings.length > 0) {
  config.cacheVersion = JSON.stringify(Object.fromEntries(settings));
}

// The bundler does not know that these files decide how all others are compiled.
config.cacheVersion = [
  'babel.config.js',
  'scripts/designSystemImports.js',
  'design-system/index.ts',
]
  .reduce((hash, file) => hash.update(readFileSync(`${__dirname}/${file}`)), createHash('md5'))
  .digest('hex');

module.exports = config;
