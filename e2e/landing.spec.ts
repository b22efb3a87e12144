import type {Locator, Page} from '@playwright/test';

import {openApp} from './steps';
import {expect, test, type World} from './world';

const listRequests = async (world: World) =>
  (await world.requests())
    .filter(({path}) => path.endsWith('vendors/list'))
    .map(({fields}) => fields)
    .reverse();

const scrollBy = (page: Page, distance: number) =>
  page
    .getByTestId('landing_list')
    .filter({visible: true})
    .last()
    .evaluate((list, by) => list.scrollBy(0, by), distance);

/** Rows exist only near the window. */
async function scrollTo(page: Page, wanted: Locator) {
  await expect(async () => {
    await scrollBy(page, 900);
    await expect(wanted).toBeAttached({timeout: 100});
  }).toPass({intervals: [0]});
}

for (const language of ['en', 'ar'] as const) {
  test.describe(`in ${language}`, () => {
    test.use({locale: language});
    test.slow();
    const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);
    test.beforeEach(({world}) => world.change({adverts: [], listing: {restaurants: 120}}));

    test('a customer filters, sorts, pages and opens a vendor', async ({page, world}) => {
      const button = (name: string) => page.getByRole('button', {name, exact: true});
      const asked = async () => (await listRequests(world)).at(-1);
      await openApp(page, '/?platform_id=1');

      const offers = page
        .getByTestId('filter_scroll_horizontal')
        .getByRole('button', {name: say('Offers', 'العروض')});
      await scrollTo(page, offers);
      await offers.click();
      await expect.poll(asked).toMatchObject({platform_id: 1, filter_by: [{id: 2}]});
      await offers.click();

      await button(say('Sort by', 'الترتيب')).click();
      await page.getByRole('radio', {name: say('Highest rated', 'الأعلى تقييماً')}).click();
      await button(say('Apply', 'تطبيق')).click();
      const filter_by = [{id: 9, item_id: 2}];
      await expect.poll(asked).toMatchObject({start: 0, filter_by});

      await expect(async () => {
        await scrollBy(page, 100_000);
        expect(await asked()).toMatchObject({start: 102, filter_by});
      }).toPass({intervals: [200]});
      await expect(page.getByRole('progressbar')).toHaveCount(0);
      // Home, which lies beneath, has asked for vendors of its own before.
      const starts = (await listRequests(world)).map(({start}) => start);
      expect(starts.slice(starts.lastIndexOf(0))).toEqual([0, 51, 102]);

      // A vendor's card has its rating and minutes: "4.0 · 20 min".
      await page.getByRole('button', {name: /\d · /}).last().click();
      await expect
        .poll(async () => (await world.requests()).some(({fields}) => fields.vendor_id))
        .toBe(true);
      await expect(offers).toBeHidden();
    });

    test('a customer adds from a grid, and the cart button follows', async ({page, world}) => {
      await openApp(page);
      await page.getByRole('tab', {name: say('Grocery', 'بقالة')}).click();
      const add = page.getByRole('button', {name: new RegExp(`^${say('Add', 'إضافة')}: `)});
      // The pages of products follow the last vendor.
      await expect(async () => {
        await scrollBy(page, 100_000);
        expect((await listRequests(world)).map(({start}) => start)).toContain(51);
      }).toPass({intervals: [500]});
      await add.first().waitFor();
      await expect(page.getByRole('progressbar')).toHaveCount(0);
      const label = (await add.nth(2).getAttribute('aria-label')) ?? '';
      const name = label.split(': ')[1];
      await page.getByRole('button', {name: label, exact: true}).first().click();

      const cart = page.getByRole('button', {name: say('Basket', 'السلة')});
      await expect(cart).toBeVisible();
      await page
        .getByRole('button', {name: `${say('Remove', 'إزالة')}: ${name}`})
        .first()
        .click();
      await expect(cart).toBeHidden();
    });
  });
}

test('a banner opens another vertical, and the way back needs no loading', async ({
  page,
  world,
}) => {
  await world.change({adverts: []});
  await openApp(page, '/?platform_id=1');
  // "Flowers with dinner?" is the carousel's second page, and need not be the one in view.
  await page.getByTestId('1031_banner_button').first().dispatchEvent('click');
  await expect(page.getByRole('heading', {name: 'For every occasion'})).toBeVisible();

  // Scrolled, the search bar stands between the header's buttons.
  await scrollBy(page, 900);
  const searchBar = page.getByTestId('search_bar_textfield').last();
  await expect.poll(async () => (await searchBar.boundingBox())?.y).toBeLessThan(30);
  await page.getByRole('button', {name: 'Go back'}).last().click();
  await page.getByTestId('Top rated_button').click();
  // Since the banner: the flowers, and the filter that was just pressed.
  await expect
    .poll(async () => {
      const loads = (await listRequests(world)).filter(({start}) => start === 0);
      const verticals = loads.map(({platform_id}) => platform_id);
      return verticals.slice(verticals.indexOf(3));
    })
    .toEqual([3, 1]);
});
