import {createCanvas, loadImage} from '@napi-rs/canvas';
import type {Locator, Page} from '@playwright/test';
import jsQR from 'jsqr';

import {openApp, signIn} from './steps';
import {expect, test} from './world';

const GARLIC_BREAD = 1001001;

/** What a camera reads from this part of the screen. */
async function scan(part: Locator) {
  const picture = await loadImage(await part.screenshot());
  const {width, height} = picture;
  const context = createCanvas(width, height).getContext('2d');
  context.drawImage(picture, 0, 0);
  return jsQR(context.getImageData(0, 0, width, height).data, width, height)?.data;
}

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({
      locale: language,
      deviceScaleFactor: 2,
      permissions: ['geolocation'],
      geolocation: {latitude: 25.2897, longitude: 51.5262},
    });
    const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);
    const button = (page: Page, english: string, arabic: string) =>
      page.getByRole('button', {name: new RegExp(`^${say(english, arabic)}`)}).last();

    test('become a member and invite the family', async ({page, world, browser}) => {
      test.setTimeout(180_000);
      await world.change({
        adverts: [],
        greeted: [102, 124],
        favourites: {102: {products: [GARLIC_BREAD]}},
        products: {[GARLIC_BREAD]: {price: 42}},
        vendors: {1001: {delivery_charge: 8, is_pro: true}},
      });
      await openApp(page);
      await page.getByRole('tab', {name: say('Account', 'حسابي')}).click();
      await button(page, 'Sign in', 'تسجيل الدخول').click();
      await signIn(page);

      await button(page, 'Get more with Pro', 'استمتع بالمزيد').click();
      await button(page, 'Choose your plan', 'اختر باقتك').click();
      await page
        .getByRole('tab', {name: say('Family', 'عائلي')})
        .last()
        .click();
      await button(page, 'Select payment method', 'اختر طريقة الدفع').click();
      await expect(page.getByTestId('pay_button')).toBeDisabled();
      await page.getByRole('checkbox').click({position: {x: 160, y: 4}});
      await expect(page.getByTestId('pay_button')).toContainText('35.00');
      await page.getByTestId('pay_button').click();
      await button(page, 'Home', 'الرئيسية').click();

      await button(page, 'You are a Pro member', 'أنت عضو').click();
      await button(page, 'Invite$', 'دعوة$').click();
      const code = button(page, 'Invite with a QR code', 'ادعُ برمز');
      const link = 'https://movaro.app/?inv=FAM102X';
      await expect.poll(() => scan(code)).toBe(link);
      await code.click();
      await expect(code).toHaveAttribute('aria-expanded', 'true');
      await expect.poll(() => scan(code)).toBe(link);
      await page.keyboard.press('Escape');
      await button(page, 'Go back', 'رجوع').click();

      // The next bill has no delivery fee.
      await button(page, 'Favourites', 'المفضلة').click();
      await page.getByTestId('products_tab').click();
      const add = page.getByRole('button', {name: /^(Add|أضف): /});
      await add.click();
      await expect(add).toHaveCount(0);
      const checked = page.waitForResponse(/orders\/verify/);
      await world.send({kind: 'link', url: 'https://movaro.app/?route=Basket'});
      await checked;
      await button(page, 'Checkout', 'إتمام').click();
      await expect(page.getByTestId('place_order_scroll')).toContainText(
        say('Free delivery', 'توصيل مجاني'),
      );
      await expect(page.getByTestId('place_order_scroll')).toContainText(/(Total|الإجمالي)\D*42.00/);

      // The relative scans the code with a phone of their own, as a guest.
      const backEnd = await page.evaluate(() =>
        ['baseURL', 'baseURLGuestToken'].map(
          key => [key, localStorage.getItem(key) ?? ''] as const,
        ),
      );
      await page.close();
      const relative = await (await browser.newContext()).newPage();
      await relative.addInitScript(
        records => records.forEach(record => localStorage.setItem(...record)),
        backEnd,
      );
      await world.send({kind: 'link', url: link, at_start: true});
      await openApp(relative);
      await button(relative, 'Accept', 'قبول').click();
      await signIn(relative, 124);
      await expect(relative.getByLabel(/^(Enter the code|أدخل الرمز)$/)).toHaveCount(0);
      await button(relative, 'Accept', 'قبول').click();
      await button(relative, 'Got it', 'فهمت').click();
      await button(relative, 'You are a Pro member', 'أنت عضو').click();
      await expect(
        relative.getByText(say('On the family plan of Omar', 'ضمن باقة Omar')),
      ).toBeVisible();
      await relative.context().close();
    });
  });
}
