const {createHash} = require('node:crypto');
const {readFileSync} = require('node:fs');
const path = require('node:path');

const FILES = ['babel.config.js', 'scripts/designSystemImports.js', 'design-system/index.ts'];

/**
 * Begins a hash that changes with our files that decide how all others are compiled. Neither the
 * bundler nor Jest knows of them.
 */
module.exports = () =>
  FILES.reduce(
    (hash, file) => hash.update(readFileSync(path.join(__dirname, '..', file))),
    createHash('md5'),
  );
