import type {Page} from '@playwright/test';

import {openApp} from './steps';
import {expect, test} from './world';

const HARBOUR = {latitude: 25.2856, longitude: 51.531};
const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
const row = (page: Page, name: string) => page.getByRole('radio', {name: new RegExp(`^${name}`)});

test.use({geolocation: HARBOUR, permissions: ['geolocation']});
test.beforeEach(({world}) => world.change({adverts: [], greeted: [102]}));

async function openAddresses(page: Page) {
  await openApp(page);
  await page.getByRole('tab', {name: 'Account'}).click();
  await button(page, 'Sign in').click();
  await page.getByLabel('Mobile number').fill('55000102');
  await button(page, 'Continue').click();
  await page.getByLabel('Enter the code').fill('123456');
  await button(page, /^Addresses/).click();
  await expect(row(page, 'Beach volleyball')).toBeVisible();
}

async function saveForm(page: Page) {
  await button(page, 'Save address').click();
  await expect(page.getByText('Your address is saved.')).toBeVisible();
  await button(page, 'OK').click();
}

test('a customer adds an address, and orders go there', async ({page}) => {
  await openAddresses(page);
  await button(page, 'Add new address').click();
  await expect(page.getByRole('heading', {name: '74 Street 334'})).toBeVisible();
  await button(page, 'Add address details').click();

  await button(page, 'Save address').click();
  await expect(page.getByText('Please fill this in')).toHaveCount(1);
  await page.getByLabel('Building, floor, door').fill('Lighthouse, door 4');
  await page.getByLabel('Name of this address').fill('Grandma');
  await saveForm(page);
  // The basket is next; from there the way leads back to where the customer was.
  await page.getByRole('heading', {name: 'Basket', exact: true}).waitFor();
  await page.goBack();
  await button(page, /^Addresses/).click();
  await expect(row(page, 'Grandma')).toBeChecked();
});

test('a customer changes an address, and deletes another one', async ({page}) => {
  await openAddresses(page);
  await button(page, 'More for Home').click();
  await button(page, 'Edit address').click();
  await button(page, 'Add address details').click();
  await expect(page.getByRole('radio', {name: 'To the lobby'})).toBeChecked();
  await expect(page.getByLabel('Note for the rider')).toHaveValue(/the baby sleeps/);
  await page.getByLabel('Name of this address').fill('Palm Court');
  // What is typed outlives another look at the map.
  await button(page, 'Edit address').click();
  await button(page, 'Add address details').click();
  await saveForm(page);
  await expect(row(page, 'Palm Court')).toBeVisible();
  // Orders go where they went.
  await expect(row(page, 'Office')).toBeChecked();

  await button(page, 'More for Office').click();
  await button(page, 'Delete').click();
  await page.getByRole('alertdialog').getByRole('button', {name: 'Delete'}).click();
  await expect(row(page, 'Office')).toHaveCount(0);
  await expect(row(page, 'Palm Court')).toBeVisible();
});

test('the next request knows the address that was picked', async ({page, world}) => {
  await openAddresses(page);
  await row(page, 'Office').click();
  await button(page, /^Addresses/).click();
  await expect(row(page, 'Office')).toBeChecked();
  const lists = (await world.requests()).filter(({path}) => path.endsWith('v2/address/get'));
  expect(lists[0]?.fields).toMatchObject({latitude: 25.2897, longitude: 51.5262});
});

const FIRST_RUN = {
  en: {
    language: 'English',
    manually: 'Enter Address Manually',
    search: 'Search for a street or place',
    typed: 'old souq',
    place: /^Old Souq/,
    named: '209 Street 153',
    deliver: 'Deliver here',
  },
  ar: {
    language: 'عربي',
    manually: 'إدخال العنوان يدويًا',
    search: 'ابحث عن شارع أو مكان',
    typed: 'السوق القديم',
    place: /^السوق القديم/,
    named: '209 شارع 153',
    deliver: 'التوصيل إلى هنا',
  },
};

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({locale: language, permissions: []});

    test('a new customer points at the first delivery place and gets home', async ({
      page,
      world,
    }) => {
      const texts = FIRST_RUN[language];
      await page.goto('/');
      await button(page, texts.language).click();
      await button(page, texts.manually).click();
      await button(page, texts.search).click();
      await page.getByLabel(texts.search).last().fill(texts.typed);
      await button(page, texts.place).click();
      await expect(page.getByRole('heading', {name: texts.named})).toBeVisible();
      await button(page, texts.deliver).click();
      await expect(page.getByRole('tab').first()).toBeVisible();

      const [start] = (await world.requests()).filter(({path}) => path.endsWith('bootstrap'));
      // The map may have settled a few centimetres beside the place.
      expect(start?.fields).toMatchObject({
        latitude: expect.closeTo(25.2874, 4),
        longitude: expect.closeTo(51.5332, 4),
      });
    });
  });
}
