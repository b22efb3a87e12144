import type {Page} from '@playwright/test';

import {openApp} from './steps';
import {expect as expectSoon, test} from './world';

// Several videos take their time to start on a busy machine.
const expect = expectSoon.configure({timeout: 30_000});

/** How many videos are running, and how many of them with sound. */
const running = (page: Page) =>
  page.locator('video').evaluateAll((videos: HTMLVideoElement[]) => {
    const playing = videos.filter(video => !video.paused && video.readyState > 1);
    return {
      silent: playing.filter(one => one.muted).length,
      heard: playing.filter(one => !one.muted).length,
    };
  });

for (const language of ['en', 'ar'] as const) {
  test.describe(`in ${language}`, () => {
    test.use({locale: language});
    test.slow();

    test('a customer goes from home through a reel to its vendor, and back', async ({
      page,
      world,
    }) => {
      await world.change({adverts: []});
      await openApp(page);
      const rail = page.getByTestId('reels_rail');
      await expect(async () => {
        await page.getByTestId('home_list').evaluate(list => list.scrollBy(0, 250));
        await expect(rail).toBeAttached({timeout: 1000});
      }).toPass({intervals: [0]});
      await rail.evaluate(cards => cards.scrollIntoView({block: 'center'}));
      await expect.poll(() => running(page)).toEqual({silent: 3, heard: 0});

      await rail.getByTestId('reel_card').first().click();
      const reel = page.getByTestId('reel_active');
      const pager = page.getByTestId('reels_pager');
      await expect.poll(() => running(page)).toEqual({silent: 0, heard: 1});

      // The order is random, and one reel has no vendor.
      const vendor = reel.getByTestId('reel_vendor');
      await expect(async () => {
        await pager.evaluate(pages => pages.scrollBy(0, 3 * pages.clientHeight));
        await expect(reel).toBeInViewport({ratio: 0.9});
        await expect(vendor).toBeVisible({timeout: 1000});
      }).toPass();
      await expect.poll(() => running(page)).toEqual({silent: 0, heard: 1});
      const shown = await reel.innerText();
      const [name = ''] = (await vendor.innerText()).split('\n');

      await vendor.click();
      await expect(pager).toBeHidden();
      await expect(
        page.getByText(name, {exact: true}).filter({visible: true}).first(),
      ).toBeVisible();
      await expect.poll(() => running(page)).toEqual({silent: 0, heard: 0});

      await page.goBack();
      await expect(reel).toBeInViewport({ratio: 0.9});
      await expect(reel).toHaveText(shown, {useInnerText: true});
      await expect.poll(() => running(page)).toEqual({silent: 0, heard: 1});
    });
  });
}
