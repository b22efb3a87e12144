import {execFileSync} from 'node:child_process';
import {readFileSync} from 'node:fs';

import {checkSettings, OPTIONAL, REQUIRED} from '../../scripts/settings';

const operators = Object.fromEntries(REQUIRED.map(name => [name, `given ${name}`]));

afterEach(() => jest.restoreAllMocks());

it('lists every setting in the example file, in its section', () => {
  const source = readFileSync('src/constants/buildSettings.ts', 'utf8');
  const names = (pattern: RegExp) => [...source.matchAll(pattern)].map(([, name]) => name!);
  const without = (listed: string[]) => (name: string) => !listed.includes(name);

  expect(names(/required\(\s*process\.env\.(\w+)/g).filter(without(REQUIRED))).toEqual([]);
  expect(names(/optional\(\s*process\.env\.(\w+)/g).filter(without(OPTIONAL))).toEqual([]);
  expect(names(/process\.env\.(\w+)/g).filter(without([...REQUIRED, ...OPTIONAL]))).toEqual([]);
});

it("stops an operator's build that lacks a value, and names it", () => {
  expect(() => checkSettings({})).not.toThrow();
  expect(() => checkSettings(operators)).not.toThrow();
  expect(() =>
    checkSettings({...operators, EXPO_PUBLIC_GO_API: undefined, EXPO_PUBLIC_GUEST_TOKEN: ' '}),
  ).toThrow('needs EXPO_PUBLIC_GO_API, EXPO_PUBLIC_GUEST_TOKEN.');
});

it("leaves no developer value in an operator's build", () => {
  jest.replaceProperty(process, 'env', {...process.env, ...operators});
  jest.isolateModules(() => {
    const settings = JSON.stringify([require('./buildSettings'), require('./attributionTokens')]);

    expect(settings).toContain('given EXPO_PUBLIC_GUEST_TOKEN');
    expect(settings).not.toMatch(/localhost|"local|t-guest|bG9jYWw|\.example|usrinf/);
  });
});

it('does not give a release build the cached scripts of one with other settings', () => {
  const cacheOf = (EXPO_PUBLIC_GUEST_TOKEN: string) =>
    execFileSync(process.execPath, ['-p', 'require("./metro.config").cacheVersion'], {
      env: {...process.env, NODE_ENV: 'production', EXPO_PUBLIC_GUEST_TOKEN},
      encoding: 'utf8',
    });

  expect(cacheOf('of the operator')).not.toBe(cacheOf('of a tester'));
});
