const {getDefaultConfig} = require('expo/metro-config');

const compilerHash = require('./scripts/compilerHash');

const config = getDefaultConfig(__dirname);
// Fonts in the form that browsers load fastest.
config.resolver.assetExts.push('woff2');

// A module runs when it is first used. A start then pays for what it shows, not for what it knows of.
const {getTransformOptions} = config.transformer;
config.transformer.getTransformOptions = async (...given) => {
  const options = await getTransformOptions?.(...given);
  return {...options, transform: {...options?.transform, inlineRequires: true}};
};

/** What packages bring along although a browser never runs it, by the name that they import. */
const UNUSED_IN_BROWSER = [
  // The gesture handler's former engine and its retired components.
  /\/web_hammer\//,
  /^\.\/components\/(Swipeable|DrawerLayout)$/,
  // A check of versions that only a development build makes.
  /\/validate-worklets-version$/,
  // By this the stack tells React Native's own lists, which the app does not use, that a card moves.
  /^\.\.\/InteractionManager$/,
  // Ways of coming and going that no screen uses.
  /^\.\/(Bounce|Flip|Lightspeed|Pinwheel|Roll|Rotate|Stretch)(\.js)?$/,
];

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform !== 'web' || context.dev) {
    return context.resolveRequest(context, name, platform);
  }
  const from = context.originModulePath.replaceAll('\\', '/');
  if (from.includes('/node_modules/') && UNUSED_IN_BROWSER.some(unused => unused.test(name))) {
    return {type: 'empty'};
  }
  // Moved to where it is used, an import can count as a require: immer would come in both of its builds.
  return context.resolveRequest(
    name === 'immer' ? {...context, isESMImport: true} : context,
    name,
    platform,
  );
};

const compiler = compilerHash();
// A release build writes the settings into its scripts, and would take those of the last one.
if (process.env.NODE_ENV === 'production') {
  Object.keys(process.env)
    .filter(name => name.startsWith('EXPO_PUBLIC_'))
    .sort()
    .forEach(name => compiler.update(`${name}=${process.env[name]}\n`));
}
config.cacheVersion = compiler.digest('hex');

module.exports = config;
