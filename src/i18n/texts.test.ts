import {readdirSync, readFileSync} from 'node:fs';

import {TEXTS_BY_FEATURE, textTable} from '@dev-backend/texts/textTable';

import {ar, ARABIC_BY_FEATURE} from './ar';
import {en} from './en';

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
  expect([...new Set([...keys, ...Object.keys(en)])].filter(key => !known[key])).toEqual([]);
});

it.each([
  ['the app', ARABIC_BY_FEATURE],
  ['the local back end', TEXTS_BY_FEATURE],
])('defines no key twice in %s', (_, files) => {
  const keys = files.flatMap(texts => Object.keys(texts));

  expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([]);
});
