// The built app, its local back end and a browser, for the figures and for the README's picture.
import {spawn} from 'node:child_process';
import {randomUUID} from 'node:crypto';
import {setTimeout as pause} from 'node:timers/promises';

import {chromium} from '@playwright/test';

import {findChromium} from '../findChromium.mjs';

const PHONE = {
  viewport: {width: 390, height: 844},
  permissions: ['geolocation'],
  geolocation: {latitude: 25.2856, longitude: 51.531},
};

async function startBackEnd() {
  const port = 20_000 + (process.pid % 10_000);
  const address = `http://localhost:${port}`;
  const server = spawn('node', ['--import', 'tsx', 'dev-backend/server.ts'], {
    env: {...process.env, PORT: port},
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  process.once('exit', () => server.kill());
  while (!(await fetch(address).catch(() => null))) {
    if (server.exitCode !== null) {
      throw new Error('The local back end does not start');
    }
    await pause(100);
  }
  return {address, server};
}

export async function startBench() {
  const {address, server} = await startBackEnd();
  const browser = await chromium.launch({executablePath: findChromium()});

  /** An empty browser whose app will talk to a world of its own, with `state` laid over the town. */
  async function newPage({state = {}, stored = {}, deviceScaleFactor} = {}) {
    const world = `${address}/w/${randomUUID()}`;
    const records = {
      baseURL: `${world}/api/`,
      baseURLGuestToken: 't-guest',
      goURL: `${world}/go/`,
      goURLGuestToken: 't-guest',
      ...stored,
    };
    const localStorage = Object.entries(records).map(([name, value]) => ({name, value}));
    const page = await browser.newPage({
      ...PHONE,
      deviceScaleFactor,
      baseURL: address,
      storageState: {cookies: [], origins: [{origin: address, localStorage}]},
    });
    await page.request.put(`${world}/state`, {data: state});
    return page;
  }

  /** Home, after the first-run questions; with `customer` (102), started anew after a sign-in. */
  async function openApp({customer, state, deviceScaleFactor} = {}) {
    const stored = {isFirstLaunch: 'false', onboardingRequired: 'false', isFirstTime: 'false'};
    const page = await newPage({state, stored, deviceScaleFactor});
    await page.goto('/');
    if (customer) {
      await signIn(page, customer);
      await page.reload();
    }
    await page.getByRole('tab').first().waitFor();
    return page;
  }

  return {
    newPage,
    openApp,
    closePages: () => Promise.all(browser.contexts().map(context => context.close())),
    stop: () => browser.close().finally(() => server.kill()),
  };
}

async function signIn(page, customer) {
  await page.getByRole('tab', {name: 'Account'}).click();
  await page.getByRole('button', {name: 'Sign in'}).click();
  await page.getByLabel('Mobile number').fill(`55000${customer}`);
  await page.getByRole('button', {name: 'Continue'}).click();
  const code = page.getByLabel('Enter the code');
  await code.fill('123456');
  await code.waitFor({state: 'detached'});
  // The session is sealed and stored a moment after it has begun.
  await pause(1000);
}
