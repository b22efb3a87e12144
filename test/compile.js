// Compiles for Jest as its own Babel transformer does, but looks up what is compiled already in a
// fraction of the time, and finds it from every checkout on this machine.
const {createHash} = require('node:crypto');
const path = require('node:path');

const {default: babelJest} = require('babel-jest');

const compilerHash = require('../scripts/compilerHash');

const ROOT = path.join(__dirname, '..');
const COMPILERS = [
  '@babel/core',
  'babel-preset-expo',
  'babel-plugin-react-compiler',
  'react-native-worklets',
];
const INLINE_MAP = /\n\/\/# sourceMappingURL=data:[^\n]*\s*$/;

exports.createTransformer = options => {
  const babel = babelJest.createTransformer(options);
  const compiler = COMPILERS.reduce(
    (hash, name) => hash.update(require(`${name}/package.json`).version),
    compilerHash().update(JSON.stringify(options)),
  ).digest('hex');
  return {
    canInstrument: true,
    getCacheKey: (source, file, {instrument}) =>
      createHash('md5')
        .update([compiler, instrument, path.relative(ROOT, file), source].join('\0'))
        .digest('hex'),
    process(source, file, more) {
      const {code, map} = babel.process(source, file, more);
      // The map has a file of its own. Inside the code it would be read with every module.
      return {code: code.replace(INLINE_MAP, ''), map};
    },
  };
};
