import type {Page} from '@playwright/test';

import {openApp} from './steps';
import {expect, test} from './world';

test.beforeEach(({world}) => {
  // Each journey goes from home through three pages.
  test.slow();
  return world.change({adverts: []});
});

const field = (page: Page) => page.getByRole('textbox', {name: /^(Search|ابحث)/}).last();
const resultsOf = (page: Page) => page.getByTestId('search_result_scroll');
const menuOf = (page: Page) => page.getByTestId('vendor_menu');

/** The quantities of the lines of each stored basket. */
const storedBaskets = (page: Page) =>
  page.evaluate(() => {
    const {baskets = '{}'} = JSON.parse(localStorage.getItem('persist:multiCart') ?? '{}') as {
      baskets?: string;
    };
    const byId = JSON.parse(baskets) as Record<string, {items: {quantity: number}[]}>;
    return Object.entries(byId).map(([id, {items}]) => [id, items.map(line => line.quantity)]);
  });

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({locale: language});
    const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);

    async function openSearch(page: Page) {
      await openApp(page);
      const name = say('Search shops and dishes', 'ابحث عن المتاجر والأطباق');
      await page.getByRole('button', {name}).click();
      await page
        .getByTestId(/_filter_button$/)
        .first()
        .waitFor();
    }

    async function submit(page: Page, text: string) {
      await field(page).fill(text);
      await field(page).press('Enter');
    }

    test('a customer finds a dish, opens its vendor and adds it from its category', async ({
      page,
      world,
    }) => {
      const dish = say('Gyoza, 6 pieces', 'غيوزا 6 قطع');
      await openSearch(page);
      await world.fail({path: 'customer/v2/search', delay_ms: 2000, times: 'always'});
      await submit(page, say('pizza', 'بيتزا'));
      await submit(page, say('gyoza', 'غيوزا'));
      await expect(
        page.getByRole('progressbar', {name: say('Searching', 'جارٍ البحث')}),
      ).toBeVisible();
      await resultsOf(page).waitFor();
      expect(await resultsOf(page).innerText()).toContain(dish);

      await resultsOf(page)
        .getByRole('button', {name: new RegExp(`^${say('Koi', 'كوي')}`)})
        .click();
      const category = menuOf(page)
        .getByTestId(/_category_button$/)
        .nth(2);
      await category.click();
      await expect(category).toHaveAttribute('aria-pressed', 'true');
      await menuOf(page)
        .getByRole('button', {name: `${say('Add', 'أضف')}: ${dish}`})
        .click();
      await expect.poll(() => storedBaskets(page)).toEqual([['1005_1', [1]]]);
    });

    test('a product added from both searches and the menu is one line', async ({page}) => {
      const [ware, shop] = [say('Bananas', 'موز'), say('Fresh Basket', 'السلة الطازجة')];
      const oneMore = {name: new RegExp(`^${say('One more', 'زيادة')}`)};
      await openSearch(page);
      await submit(page, ware);
      const found = page.getByTestId(`${shop}_button`);
      await found
        .getByRole('button', {name: `${say('Add', 'إضافة')}: ${ware}`})
        .first()
        .click();

      await found.getByRole('button', {name: new RegExp(`^${shop}`)}).click();
      await menuOf(page).getByRole('button', oneMore).click();

      await page.getByRole('button', {name: say('Search', 'بحث'), exact: true}).click();
      await expect(field(page)).toHaveValue('');
      await submit(page, ware);
      await page.getByTestId('product_search_results').getByRole('button', oneMore).click();
      await expect.poll(() => storedBaskets(page)).toEqual([['5001_5', [3]]]);
    });
  });
}
