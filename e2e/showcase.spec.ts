import {expect, type Page} from '@playwright/test';

import {test} from './hand';

function collectErrors(page: Page): string[] {
  const errors: string[] = [];
  page.on('pageerror', error => errors.push(error.message));
  page.on('console', message => message.type() === 'error' && errors.push(message.text()));
  return errors;
}

test('every component draws in all its forms and in both languages', async ({page}) => {
  test.slow();
  const errors = collectErrors(page);
  const english = page.getByRole('button', {name: 'En', exact: true});
  const arabic = page.getByRole('button', {name: 'Ar', exact: true});
  const options = page.locator('[aria-selected], [aria-pressed], [role=checkbox]');

  await page.goto('/showcase');
  const entries = page.getByRole('button').filter({hasNotText: 'Enter phone'});
  await entries.first().waitFor();
  const count = await entries.count();
  expect(count).toBe(25);

  for (let index = 0; index < count; index++) {
    await entries.nth(index).click();
    await english.click();
    // Behind Light, Dark, En and Ar. A choice may add further ones, or take some away.
    for (let place = 4; place < (await options.count()); place++) {
      await options.nth(place).dispatchEvent('click');
    }
    await arabic.click();
    await page.getByRole('button', {name: /^Back, /}).click();
    expect(errors).toEqual([]);
  }
});

test('a code is asked for with a number of another country', async ({page}) => {
  const errors = collectErrors(page);
  const getCode = page.getByRole('button', {name: 'Get code'});

  await page.goto('/showcase');
  await page.getByText('Enter phone').click();
  await page.getByRole('button', {name: 'Qatar'}).click();
  await page.getByLabel('Country or code').fill('saudi');
  await page.getByRole('button', {name: 'Saudi Arabia'}).click();

  const number = page.getByLabel('Phone number');
  await expect(number).toBeFocused();
  await number.fill('+966 51 234 5678');
  await getCode.click();
  await expect(page.getByText('The code could not be sent')).toBeVisible();
  await getCode.click();
  await expect(page.getByText('Your code is on its way')).toBeVisible();
  await expect(getCode).toBeHidden();
  expect(errors).toEqual([]);
});
