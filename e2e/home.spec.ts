import type {Page} from '@playwright/test';

import {homeTab, openApp, signIn} from './steps';
import {expect, test} from './world';

const TEXTS = {
  en: {
    tile: 'Restaurants',
    banner: 'Open the offer',
    info: 'Free delivery all week',
    close: 'Close',
    account: 'Account',
    signIn: 'Sign in',
    placed: 'Order placed',
    accepted: 'Order accepted',
  },
  ar: {
    tile: 'مطاعم',
    banner: 'افتح العرض',
    info: 'توصيل مجاني طوال الأسبوع',
    close: 'إغلاق',
    account: 'حسابي',
    signIn: 'تسجيل الدخول',
    placed: 'تم إرسال الطلب',
    accepted: 'تم قبول الطلب',
  },
};

const button = (page: Page, name: string) => page.getByRole('button', {name}).first();

/** Drags the hero one banner on. */
async function swipeOn(page: Page, isArabic: boolean) {
  const [from, to] = isArabic ? [100, 290] : [290, 100];
  await page.mouse.move(from, 200);
  await page.mouse.down();
  await page.mouse.move(to, 200, {steps: 8});
  await page.mouse.up();
}

const heroShows = (page: Page, index: number) =>
  expect
    .poll(async () => (await page.getByTestId(`hero_banner_${index}`).boundingBox())?.x)
    .toBe(0);

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({locale: language});
    const texts = TEXTS[language];

    test.beforeEach(async ({page, world}) => {
      await world.change({adverts: [], hero: {auto_scroll_enabled: false}});
      await openApp(page);
    });

    test('a tile leads to its vertical, and the banner that shows to its vendor', async ({
      page,
      world,
    }) => {
      test.slow();
      await button(page, texts.tile).click();
      await expect(page.getByTestId('landing_list')).toBeVisible();
      await page.goBack();
      await button(page, texts.banner).click({trial: true});

      await swipeOn(page, language === 'ar');
      await heroShows(page, 1);
      await swipeOn(page, language === 'ar');
      await heroShows(page, 2);
      await button(page, texts.banner).click();
      await expect(page.getByText(texts.info)).toBeVisible();
      await button(page, texts.close).click();
      await button(page, texts.banner).click({trial: true});

      await swipeOn(page, language !== 'ar');
      await heroShows(page, 1);
      await swipeOn(page, language !== 'ar');
      await heroShows(page, 0);
      await button(page, texts.banner).click();
      await expect
        .poll(async () =>
          (await world.requests()).some(({fields}) => Number(fields.vendor_id) === 1001),
        )
        .toBe(true);
      await expect(page.getByTestId('home_list')).not.toBeVisible();
    });

    test('a running order shows and changes', async ({page, world}) => {
      await world.clock({running: false});
      await world.change({trips: {7007: null}});
      await page.getByRole('tab', {name: texts.account}).click();
      await button(page, texts.signIn).click();
      await signIn(page, 151);
      await homeTab(page).click();

      const card = page.getByTestId('go_to_track_button').first();
      await expect(card).toContainText(texts.placed);
      await world.clock({advance_s: 16});
      await expect(card).toContainText(texts.accepted);
    });
  });
}

for (const [whose, customer, late, trips] of [
  ['past orders', 102, ['Your gift is ready', 'Order again'], {}],
  ['an order under way', 151, ['Order placed', 'Order and win a gift'], {7007: null}],
  ['a ride under way', 151, ['Drop-off in', 'Order and win a gift'], {}],
] as const) {
  test(`a start moves nothing that already shows to somebody with ${whose}`, async ({
    page,
    world,
  }) => {
    await world.clock({running: false});
    await world.change({adverts: [], trips});
    // Pearls keep the gifts' room free.
    await world.flag({loyalty: 'control'});
    await openApp(page);
    await page.getByRole('tab', {name: 'Account'}).click();
    await button(page, 'Sign in').click();
    await signIn(page, customer);
    await homeTab(page).click();
    await page.getByText(late[0]).first().waitFor();

    await page.route(/\/w\/[^/]+\/(api|go)\//, async route => {
      await new Promise(resolve => setTimeout(resolve, 500));
      await route.continue();
    });
    // The rides that the start asks for come before home is there to take them.
    await page.route('**/ride/api/v1/history*', route => route.continue(), {times: 1});
    // The page itself looks, for on a busy machine a test would come too late.
    await page.addInitScript(() => {
      const places = new Set<number>();
      const look = () => {
        const row = document.evaluate('//*[text()="Top brands"]', document, null, 9);
        const place = (row.singleNodeValue as Element | null)?.getBoundingClientRect();
        if (place?.height) {
          places.add(Math.round(place.top));
        }
        requestAnimationFrame(look);
      };
      look();
      Object.assign(window, {placesOfRow: places});
    });
    await page.reload();
    for (const words of late) {
      await page.getByText(words).first().waitFor();
    }
    // Longer than whatever home itself asks for takes.
    await page.waitForTimeout(1500);
    const places = await page.evaluate(() => [
      ...(window as never as {placesOfRow: Set<number>}).placesOfRow,
    ]);
    expect(places).toHaveLength(1);
  });
}

test('the banners among the rows turn before anything is touched', async ({page, world}) => {
  await world.change({adverts: []});
  await openApp(page);
  const banners = page.getByTestId('banner_scroll_horizontal').first();
  const place = () => banners.evaluate(({scrollLeft}) => scrollLeft);
  await expect.poll(place).toBeGreaterThan(0);
  const first = await place();
  await expect.poll(place).not.toBe(first);
});
