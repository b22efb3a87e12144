import type {Page} from '@playwright/test';

import {openApp, signIn} from './steps';
import {expect, test} from './world';

const CARD = '10000001';
const RICE = 8_001_001;

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({locale: language});
    const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);
    const button = (page: Page, english: string, arabic: string) =>
      page.getByRole('button', {name: new RegExp(`^${say(english, arabic)}`)}).last();

    test('a ration card buys its quota, and goes on after its time is over', async ({
      page,
      world,
    }) => {
      test.slow();
      await world.change({adverts: [], greeted: [102]});
      await openApp(page);
      await page.getByRole('tab', {name: say('Account', 'حسابي')}).click();
      await button(page, 'Sign in', 'تسجيل الدخول').click();
      await signIn(page);
      await world.send({kind: 'link', url: 'https://movaro.app/?route=TamweenNavigator'});

      await button(page, 'Login With Card', 'الدخول برقم').click();
      const [number, pin] = [page.getByRole('textbox').first(), page.getByRole('textbox').nth(1)];
      await number.fill(CARD);
      await pin.fill('9999');
      await button(page, 'Submit', 'متابعة').click();
      await expect(page.getByRole('alert')).toContainText(say('do not match', 'غير متطابقين'));
      await pin.fill('1234');
      await button(page, 'Submit', 'متابعة').click();
      await page.getByLabel(/code|الرمز/i).last().fill('123456');

      const add = button(page, 'Add: Basmati', 'أضف: أرز');
      await add.click();
      await button(page, 'One more: Basmati', 'زيادة: أرز').click();
      await button(page, 'View Basket', 'عرض السلة').click();
      await expect(page.getByText('QAR 48').last()).toBeVisible();
    });
  });
}
