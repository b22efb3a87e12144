import {openApp, pressBeforePay, signIn} from './steps';
import {expect, test} from './world';

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({locale: language});

    test('a boat with add-ons is booked, paid and cancelled', async ({page, world}) => {
      const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);
      const button = (english: string, arabic: string) =>
        page.getByRole('button', {name: new RegExp(`^${say(english, arabic)}`)}).last();

      await world.change({adverts: [], greeted: [102]});
      await openApp(page);
      await page.getByRole('tab').last().click();
      await button('Sign in', 'تسجيل الدخول').click();
      await signIn(page);
      await page.getByLabel(/^(Enter the code|أدخل الرمز)$/).waitFor({state: 'hidden'});
      await world.send({kind: 'link', url: 'https://movaro.app/?route=Boats'});

      await button('Swift', 'السنونو').click();
      await button('Book now', 'احجز الآن').click();
      await button('Start', 'الانطلاق').click();
      await page.getByRole('radio', {name: '12:30 PM'}).click();
      await page.getByRole('radio', {name: say('4 hours', '4 ساعات')}).click();
      await button('Continue', 'متابعة').click();

      await page.getByRole('checkbox', {name: say('Jet ski', 'دراجة مائية')}).click();
      await page.getByTestId(/^open_hour_modal/).click();
      await page.getByRole('radio', {name: say('2 hours', 'ساعتان')}).click();
      await page.getByRole('checkbox', {name: say('Box of soft drinks', 'صندوق مشروبات')}).click();
      await page.getByTestId(/^add_one_more_button/).click();
      await pressBeforePay(button('Checkout', 'إتمام الطلب'));

      // Four hours with a tenth off, two hours of jet ski, four boxes.
      const total = 936 + 2 * 220 + 4 * 18;
      await page.getByRole('radio', {name: /1111/}).click();
      await expect(page.getByTestId('pay_button')).toContainText(total.toLocaleString('en-US'));
      await page.getByTestId('pay_button').click();

      // The new trip opens by itself, over the list of all.
      await button('Cancel trip', 'إلغاء الرحلة').click();
      await button('Yes', 'نعم').click();
      await expect(
        page.getByRole('button', {name: say('Swift Cancelled', 'السنونو ملغاة')}),
      ).toBeVisible();
      const booked = (await world.requests()).filter(({path}) => path.endsWith('/swift/book'));
      expect(booked).toHaveLength(1);
    });
  });
}
