import {readdirSync, readFileSync} from 'node:fs';
import {dirname, join} from 'node:path';

const files = readdirSync('src', {recursive: true, encoding: 'utf8'})
  .filter(file => /\.tsx?$/.test(file) && !file.includes('.test.'))
  .map(file => ({file, code: readFileSync(join('src', file), 'utf8')}));

const importsBy = (pattern: RegExp) =>
  files.flatMap(({file, code}) =>
    [...code.matchAll(pattern)].map(([, path = '']) => ({
      file,
      target: path.startsWith('.') ? join('@', dirname(file), path) : path,
    })),
  );

// The bundler gives such a file no script of its own: it would load with every start.
it('no lazy page is imported directly as well', () => {
  const lazy = new Set(importsBy(/\bimport\(\s*'((?:@\/|\.)[^']+)'/g).map(({target}) => target));
  const direct = importsBy(/^(?:import|export) (?!type )[^';]+ from '([^']+)'/gm);
  // The landings are one script, so they may import one another.
  const landings = direct.filter(({file}) => file === 'navigation/landings.ts');
  const elsewhere = direct.filter(
    ({file}) => !/^(navigation|screens\/platform)\/landing/.test(file),
  );

  expect(lazy).toContain('@/screens/home/Home');
  expect(landings).not.toEqual([]);
  expect(direct.filter(({target}) => lazy.has(target))).toEqual([]);
  expect(elsewhere.filter(({target}) => landings.some(page => page.target === target))).toEqual([]);
});
