import {randomUUID} from 'node:crypto';

import {expect} from '@playwright/test';

import type {Fault} from '@dev-backend/faults';

import {test as base} from './hand';

export type World = {
  /** Lays records over those of this test's own world. */
  change: (records: Record<string, unknown>) => Promise<unknown>;
  /** Makes requests of a path late, refused or unanswered. */
  fail: (fault: Fault) => Promise<unknown>;
  /** What the app has sent, newest first. */
  requests: () => Promise<{path: string; fields: Record<string, unknown>; token: string}[]>;
  /** Lets the outside world reach the app: a notice, a link or a message. */
  send: (event: Record<string, unknown>) => Promise<unknown>;
  /** Stops the world's time, or moves it on. */
  clock: (change: {running?: boolean; advance_s?: number}) => Promise<unknown>;
  /** Changes feature flags, also under a running app. */
  flag: (values: Record<string, string>) => Promise<unknown>;
};

/**
 * Gives every test a back end of its own, so that tests run side by side. The app finds it by the
 * same records as a tester's choice in the developer settings.
 */
export const test = base.extend<{world: World; faults: string[]}>({
  /** A journey fails on what the app reports or leaves uncaught. One that plants a fault empties this. */
  faults: [
    async ({page}, use) => {
      const faults: string[] = [];
      page.on('pageerror', error => faults.push(error.stack ?? error.message));
      page.on('console', line => line.text().startsWith('[error]') && faults.push(line.text()));
      await use(faults);
      expect(faults, 'faults of the app').toEqual([]);
    },
    {auto: true},
  ],
  world: [
    async ({baseURL, page, request}, use) => {
      const address = `${baseURL}/w/${randomUUID()}`;
      const choice = {
        baseURL: `${address}/api/`,
        baseURLGuestToken: 't-guest',
        goURL: `${address}/go/`,
        goURLGuestToken: 't-guest',
      };
      await page.addInitScript(
        records =>
          Object.entries(records).forEach(([key, value]) => {
            // Frames inside the app may have no storage. A journey may choose another world, and
            // starts the app anew with it.
            if (window === window.top && localStorage.getItem(key) === null) {
              localStorage.setItem(key, value);
            }
          }),
        choice,
      );
      await use({
        change: records => request.put(`${address}/state`, {data: records}),
        fail: fault => request.post(`${address}/faults`, {data: fault}),
        requests: async () => (await (await request.get(`${address}/log`)).json()).requests,
        send: event => request.post(`${address}/push`, {data: event}),
        clock: change => request.post(`${address}/clock`, {data: change}),
        flag: values =>
          request.put(`${address}/flags`, {
            data: Object.fromEntries(
              Object.entries(values).map(([name, value]) => [name, {value}]),
            ),
          }),
      });
    },
    {auto: true},
  ],
});

export {expect} from '@playwright/test';
