import type {Locator, Page} from '@playwright/test';

import {openApp} from './steps';
import {expect, test} from './world';

test.beforeEach(({world}) => world.change({adverts: []}));

const menuOf = (page: Page) => page.getByTestId('vendor_menu');
const tabsOf = (page: Page) => menuOf(page).getByTestId(/_category_button$/);

/** The category's title stands first below the strip, and the tab stays the chosen one. */
async function expectLanding(page: Page, tab: Locator) {
  const title = menuOf(page).getByRole('heading', {name: await tab.innerText(), exact: true});
  await expect
    .poll(async () => {
      const [above, below] = [await tab.boundingBox(), await title.boundingBox()];
      const distance = (below?.y ?? 0) - (above?.y ?? 0);
      return distance > 40 && distance < 150;
    })
    .toBe(true);
  await expect(tab).toHaveAttribute('aria-pressed', 'true');
}

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({locale: language});
    const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);

    test('a customer jumps to a category, adds, and collects the order', async ({page, world}) => {
      // The app starts twice.
      test.slow();
      await openApp(page, '/?vendor_id=1005&platform_id=1');
      const desserts = tabsOf(page).last();
      await desserts.click();
      await expect(desserts).toHaveAttribute('aria-pressed', 'true');
      await menuOf(page)
        .getByRole('button', {name: say('Add: Rice Pudding', 'أضف: أرز بالحليب')})
        .click();
      await expect(
        menuOf(page).getByRole('button', {name: say('One less', 'إنقاص واحد')}),
      ).toBeVisible();

      await tabsOf(page).first().click();
      await expectLanding(page, tabsOf(page).first());
      // The menu ends above the cart button: a plus beside or under it would be pressed by mistake.
      const {y = 0} = (await page.getByTestId('open_cart_button').last().boundingBox()) ?? {};
      const isReached = (menu: Element, top: number) =>
        [20, 195, 370].some(x => menu.contains(document.elementFromPoint(x, top + 8)));
      expect(await menuOf(page).evaluate(isReached, y)).toBe(false);
      const takeaway = page.getByRole('radio').last();
      await takeaway.click();
      const asked = async () =>
        (await world.requests()).filter(({path}) => /vendors\/detail|public\/products/.test(path));
      await expect
        .poll(async () => (await asked()).map(({fields}) => fields.takeaway_vendor_id))
        .toEqual([1005, undefined, undefined]);

      await openApp(page, '/?vendor_id=1005&platform_id=1');
      await takeaway.waitFor();
      await expect(takeaway).toBeChecked();
    });

    test('the strip of a long menu leads the list and follows it', async ({page}) => {
      await openApp(page, '/?vendor_id=1012&platform_id=1');
      await tabsOf(page).nth(19).click();
      await expectLanding(page, tabsOf(page).nth(19));

      await page.mouse.move(200, 600);
      await page.mouse.wheel(0, 3200);
      await expect(tabsOf(page).nth(20)).toHaveAttribute('aria-pressed', 'true');
      await expect(tabsOf(page).nth(20)).toBeInViewport();
    });
  });
}
