import type {Page} from '@playwright/test';

import {openApp, signIn} from './steps';
import {expect, test} from './world';

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({locale: language});
    const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);
    const button = (page: Page, english: string, arabic: string) =>
      page.getByRole('button', {name: new RegExp(`^${say(english, arabic)}`)}).last();
    const typeCode = (page: Page) =>
      page.getByLabel(say('Enter the code', 'أدخل الرمز')).last().fill('123456');

    test('a card buys of its quota, also after its time was over', async ({page, world}) => {
      test.slow();
      await world.change({adverts: [], greeted: [102]});
      await openApp(page);
      await page.getByRole('tab', {name: say('Account', 'حسابي')}).click();
      await button(page, 'Sign in', 'تسجيل الدخول').click();
      await signIn(page);
      await expect(button(page, 'Favourites', 'المفضلة')).toBeVisible();
      // A login lasts fifteen minutes; of this one a few seconds will be left.
      await world.clock({advance_s: -15 * 60 + 20});
      await world.send({kind: 'link', url: 'https://movaro.app/?route=TAMWEEN_NAVIGATOR'});

      await button(page, 'Login With Card', 'الدخول برقم').click();
      const pin = page.getByLabel(say('Tamween PIN', 'الرقم السري للتموين'));
      await page.getByLabel(say('Enter your Tamween', 'أدخل رقم بطاقة التموين')).fill('10000001');
      await pin.fill('9999');
      await button(page, 'Submit', 'إرسال').click();
      await expect(page.getByText(say('do not match', 'غير متطابقين'))).toBeVisible();
      await pin.fill('1234');
      await button(page, 'Submit', 'إرسال').click();
      await typeCode(page);

      await button(page, 'Add: Basmati', 'أضف: أرز').click();
      await button(page, 'One more: Basmati', 'زيادة واحد: أرز').click();
      const askForCode = button(page, 'Request for OTP', 'اطلب رمزاً');
      await expect(askForCode).toBeVisible({timeout: 40_000});
      await world.clock({advance_s: 15 * 60});
      await askForCode.click();
      await typeCode(page);

      await button(page, 'View Basket', 'عرض السلة').click();
      await button(page, 'Checkout', 'إتمام الطلب').click();
      await page.getByRole('radio', {name: say('Cash on delivery', 'الدفع عند الاستلام')}).click();
      await page.getByTestId('pay_button').click();
      await expect(page.getByTestId('pay_button')).toHaveCount(0);
      await world.send({kind: 'link', url: 'https://movaro.app/?route=TAMWEEN_NAVIGATOR'});
      await expect(page.getByText(say('Sold out', 'نفد')).first()).toBeVisible();
      await expect(button(page, 'View Basket', 'عرض السلة')).toBeDisabled();
    });
  });
}
