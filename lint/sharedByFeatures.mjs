import {readdirSync, readFileSync} from 'node:fs';
import {posix} from 'node:path';

const stemOf = file => file.replace(/(\.(web|android|test))*\.tsx?$/, '');
const featureOf = file => /^screens\/[^/]+/.exec(file)?.[0];
const isShared = file => /^screens\/[^/]+\/shared\//.test(file);

/** The shared files that another feature, or the app above them, really imports; with all that these need. */
function findUsed() {
  const importsOf = new Map();
  for (const name of readdirSync('src', {recursive: true})) {
    const file = name.replaceAll('\\', '/');
    if (/\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file)) {
      const folder = posix.dirname(file);
      const found = readFileSync(`src/${file}`, 'utf8').matchAll(/'(?:@\/|(?=\.\/))([^'\n]+)'/g);
      const targets = [...found].map(([, path]) =>
        path.startsWith('./') ? posix.join(folder, path) : path,
      );
      importsOf.set(file, targets.filter(isShared));
    }
  }
  const used = new Set();
  for (const [file, targets] of importsOf) {
    for (const target of targets) {
      if (featureOf(file) !== featureOf(target)) {
        used.add(target);
      }
    }
  }
  // A set also visits what is added on the way.
  for (const stem of used) {
    for (const [file, targets] of importsOf) {
      if (stemOf(file) === stem) {
        targets.forEach(target => used.add(target));
      }
    }
  }
  return used;
}

let used;

/** Keeps `shared/` for what other features import, so that it does not become the place for everything. */
export const sharedByFeatures = {
  create(context) {
    const [, file] = /\/src\/(screens\/.+)$/.exec(context.filename.replaceAll('\\', '/')) ?? [];
    if (!file || !isShared(file) || file.includes('.test.')) {
      return {};
    }
    return {
      Program(node) {
        used ??= findUsed();
        if (!used.has(stemOf(file))) {
          context.report({node, message: 'No other feature imports this: move it out of shared/.'});
        }
      },
    };
  },
};
