import {readdirSync, readFileSync} from 'node:fs';

import {textTable} from '@dev-backend/texts/textTable';

import {ar} from './ar';

const LOOK_UP = /\btext\(\s*'([^']+)'/g;

it('has Arabic for every text that a screen asks for', () => {
  const files = readdirSync('src', {recursive: true, encoding: 'utf8'}).filter(file =>
    /(?<!\.test)\.tsx?$/.test(file),
  );
  const keys = files.flatMap(file =>
    [...readFileSync(`src/${file}`, 'utf8').matchAll(LOOK_UP)].map(([, key = '']) => key),
  );
  const known = {...textTable.keys.ar, ...ar};

  expect(keys.length).toBeGreaterThan(100);
  expect([...new Set(keys)].filter(key => !known[key])).toEqual([]);
});
