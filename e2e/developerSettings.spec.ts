import {openApp, signIn} from './steps';
import {expect, test} from './world';

test('another endpoint signs the tester out and answers from then on', async ({page, world}) => {
  await world.change({adverts: []});
  await openApp(page);
  await page.getByRole('tab', {name: 'Account'}).click();
  await page.getByRole('button', {name: 'Sign in'}).click();
  await signIn(page);
  await expect(page.getByText('Omar Saleh')).toBeVisible();

  await page.getByRole('button', {name: /\/api\/$/}).click();
  const started = page.waitForRequest(/\/w\/staging\/api\/customer\/splash\/bootstrap/);
  await page.getByRole('button', {name: 'World "staging"'}).click();
  expect(await (await started).headerValue('Authorization')).toBe('Bearer t-guest');
  await page.getByRole('button', {name: 'Skip'}).click();
  await page.getByRole('tab', {name: 'Account'}).click();
  await expect(page.getByRole('button', {name: 'Sign in'})).toBeVisible();
  await expect(page.getByRole('button', {name: /\/w\/staging\/api\/$/})).toBeVisible();
});
