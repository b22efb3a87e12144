import {openApp, signIn} from './steps';
import {expect, test} from './world';

for (const [locale, favourites] of [
  ['en', 'Favourites'],
  ['ar', 'المفضلة'],
] as const) {
  test.describe(locale, () => {
    test.use({locale});

    test('a guest signs in for a page, and is back where the way began', async ({page, world}) => {
      await world.change({adverts: []});
      await openApp(page, '/kit');
      const heart = page.getByRole('button', {name: favourites});
      await heart.click();
      await expect(heart).toBeHidden();
      await page.goBack();
      await heart.click();
      await signIn(page);
      await heart.click();
      await expect(page.getByRole('heading', {name: favourites})).toBeVisible();
    });
  });
}
