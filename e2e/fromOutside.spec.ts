import type {Page} from '@playwright/test';

import {homeTab, openApp} from './steps';
import {expect, test} from './world';

test.beforeEach(({world}) => world.change({adverts: []}));

/** The page has opened over the home tabs, and no second one with it. */
async function expectOnce(page: Page, heading: string, back: string) {
  const title = page.getByRole('heading', {name: heading});
  await expect(title).toBeVisible();
  await page.getByRole('button', {name: back, exact: true}).click();
  await expect(title).toHaveCount(0);
  await homeTab(page).click({trial: true});
}

const notice = {kind: 'notice', title: 'News', body: 'Who we are', data: {route: 'AboutUs'}};
const link = {kind: 'link', url: 'https://movaro.app/?route=AboutUs'};
const message = {kind: 'message', title: 'News', text: 'Who we are', button_text: 'Read on'};

for (const [road, event, tapAtStart, tapInApp] of [
  ['a notice', notice, '', 'News Who we are'],
  ['a link', link, '', ''],
  ['a link from before the installation', {...link, is_deferred: true}, '', ''],
  ['a message', {...message, url: 'kelvadi://open?route=AboutUs'}, 'Read on', 'Read on'],
] as const) {
  test(`${road} opens its page once, at a start and in the running app`, async ({page, world}) => {
    const tap = async (name: string) =>
      name && (await page.getByRole('button', {name, exact: true}).click());

    await world.send({...event, at_start: true});
    await openApp(page);
    await tap(tapAtStart);
    await expectOnce(page, 'About us', 'Go back');

    await page.reload();
    await homeTab(page).click();
    await world.send(event);
    await tap(tapInApp);
    await expectOnce(page, 'About us', 'Go back');
  });
}

test('a link in the address opens its page, and not again after a reload', async ({page}) => {
  await openApp(page, '/?route=AboutUs');
  await expectOnce(page, 'About us', 'Go back');
  await page.reload();
  await homeTab(page).click();
  await expect(page.getByRole('heading', {name: 'About us'})).toHaveCount(0);
  expect(new URL(page.url()).search).toBe('');
});

test('what asks for an unknown page opens nothing', async ({page, world}) => {
  const unknown = {kind: 'link', url: 'https://movaro.app/?route=PlaceOrder'};
  await world.send({...unknown, at_start: true});
  await openApp(page);
  await homeTab(page).click();
  await world.send(unknown);
  await world.send({...link, url: 'https://elsewhere.example/?route=Addresses'});
  await world.send(link);
  await expectOnce(page, 'About us', 'Go back');
});

test.describe('in Arabic', () => {
  test.use({locale: 'ar'});

  test('a notice opens its page once', async ({page, world}) => {
    await world.send({...notice, at_start: true});
    await openApp(page);
    await expectOnce(page, 'من نحن', 'رجوع');
  });

  test('a link from before the installation outlasts the choice of a language', async ({
    page,
    world,
  }) => {
    await world.send({...link, is_deferred: true, at_start: true});
    await page.addInitScript(() => localStorage.setItem('isFirstTime', 'false'));
    await page.goto('/');
    const campaign = () => page.evaluate(() => localStorage.getItem('utmParams'));
    await expect.poll(campaign).toContain('AboutUs');
    await page.getByRole('button', {name: 'English'}).click();
    await page.getByRole('heading', {name: 'Which language do you prefer?'}).waitFor();
    await page.getByRole('button', {name: 'English'}).click();
    await page.getByRole('button', {name: 'Share Location'}).click();
    await expectOnce(page, 'About us', 'Go back');
  });
});

test('a notice leads an open menu to its category, however far it was scrolled', async ({
  page,
  world,
}) => {
  await openApp(page);
  await homeTab(page).click();
  const open = async (body: string, category_id: number) => {
    await world.send({kind: 'notice', title: 'Offer', body, data: {vendor_id: 5002, category_id}});
    await page.getByRole('button', {name: `Offer ${body}`, exact: true}).click();
  };
  await open('Frozen', 500_211);
  await expect(page.getByText('Garden Peas')).toBeInViewport();
  await open('Household', 500_208);
  await expect(page.getByText('Kitchen Rolls')).toBeInViewport();
  const chosen = page.getByRole('button', {name: 'Household'});
  await expect(chosen).toHaveAttribute('aria-pressed', 'true');
});
