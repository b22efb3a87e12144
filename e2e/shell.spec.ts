import type {Page} from '@playwright/test';

import {homeTab, openApp} from './steps';
import {expect, test} from './world';

const tabs = (page: Page) => page.getByRole('tab');

test.beforeEach(({world}) => world.change({adverts: []}));

test('a flag changes the home tabs under the running app', async ({page, world}) => {
  await openApp(page);
  await tabs(page).last().click();
  await expect(tabs(page)).toHaveText(['Food', 'Grocery', 'Market', 'Account']);
  await world.flag({'vertical-based-navbar': 'off'});
  await expect(tabs(page)).toHaveText(['Home', 'Orders', 'Basket', 'Account']);
  await expect(tabs(page).last()).toHaveAttribute('aria-selected', 'true');
  await world.flag({'vertical-based-navbar': 'on'});
  await expect(tabs(page)).toHaveText(['Food', 'Grocery', 'Market', 'Account']);
});

test('another country starts the app anew and stays chosen', async ({page}) => {
  await openApp(page);
  await tabs(page).last().click();
  await page.getByRole('button', {name: 'Country'}).click();
  await page.getByRole('radio', {name: 'Saudi Arabia'}).click();
  await page.getByRole('button', {name: 'Save'}).click();
  await expect(tabs(page)).toHaveText(['Home', 'Orders', 'Basket', 'Account']);
  await tabs(page).last().click();
  await expect(page.getByRole('button', {name: 'Country'})).toContainText('Saudi Arabia');
});

test('another language starts the app anew and mirrors it', async ({page}) => {
  await openApp(page);
  await tabs(page).last().click();
  await page.getByRole('button', {name: 'Language'}).click();
  await page.getByRole('radio', {name: 'العربية'}).click();
  await expect(tabs(page).last()).toHaveText('حسابي');
  const first = await homeTab(page).boundingBox();
  expect(first!.x).toBeGreaterThan(195);
});

test('a page whose script does not arrive opens at the next attempt', async ({page}) => {
  await page.route('**/Account-*.js', request => request.abort(), {times: 2});
  await openApp(page);
  await page.getByRole('tab', {name: 'Account'}).click();
  await page.getByRole('button', {name: 'Try again'}).click();
  await expect(page.getByRole('button', {name: 'Sign in'})).toBeVisible();
});
