import {readdirSync, readFileSync} from 'node:fs';
import {join} from 'node:path';

import {glyphNamed} from './glyphs';

// The back end names icons too, so their names are any text, and no type checks them.
it('there is a drawing for each icon that a screen names', () => {
  const names = readdirSync('src', {recursive: true, encoding: 'utf8'})
    .filter(file => /\.tsx?$/.test(file) && !file.includes('.test.'))
    .flatMap(file => [
      ...readFileSync(join('src', file), 'utf8').matchAll(
        /(?:\w*[iI]con(?:Name)?(?:=\{?|: )|<\w*Icon(?:Badge|Mark)? name=)['"]([\w-]+)['"]|['"]([a-z\d-]+-(?:line|fill))['"]/g,
      ),
    ])
    .map(([, named, quoted]) => named ?? quoted ?? '');

  expect(names).toContain('restart-line');
  expect(names.filter(name => !glyphNamed(name))).toEqual([]);
});
