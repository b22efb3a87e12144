import {openApp, signIn} from './steps';
import {expect, test} from './world';

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({locale: language});
    const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);

    test('a ride for somebody else is cancelled with a fee', async ({page, world}) => {
      test.slow();
      const button = (english: string, arabic: string) =>
        page.getByRole('button', {name: new RegExp(`^${say(english, arabic)}`)}).last();
      const lastBody = async (path: string) =>
        (await world.requests()).find(request => request.path.endsWith(path))?.fields;
      await world.change({adverts: [], greeted: [102]});
      await openApp(page);
      await page.getByRole('tab').last().click();
      await button('Sign in', 'تسجيل الدخول').click();
      await signIn(page);
      await expect(button('Favourites', 'المفضلة')).toBeVisible();
      await world.send({kind: 'link', url: 'https://movaro.app/?service_type=10'});

      await button('Where to', 'إلى أين').click();
      await button('Me$', 'أنا$').click();
      await page.getByRole('radio', {name: 'Dana Haddad'}).click();
      await expect(page.getByLabel(say('Current location', 'موقعك الحالي'))).not.toHaveValue('');
      await page.getByLabel(say('Where to', 'إلى أين')).last().fill(say('airport', 'المطار'));
      await button('Airport', 'المطار').click();
      await page.getByRole('radio').first().click();
      await button('Choose', 'اختر').click();
      await button('Confirm', 'تأكيد').click();
      await page.getByRole('radio', {name: say('Cash', 'نقد')}).click();
      await page.getByTestId('pay_button').click();
      await expect(page.getByText('Dana Haddad')).toBeVisible();
      expect(await lastBody('/book')).toMatchObject({
        recipient: {displayName: 'Dana Haddad', phoneE164: '+97455000111'},
      });

      // A driver is on the way: from now on it costs something.
      await world.clock({advance_s: 20});
      await expect(button('Call the driver', 'الاتصال بالسائق')).toBeVisible();
      await button('Cancel ride', 'إلغاء المشوار').click();
      await button('My plans have changed', 'تغيّرت خططي').click();
      await expect(page.getByText(/QAR\s5$/)).toBeVisible();
      await button('Cancel anyway', 'إلغاء على أي حال').click();

      await expect(
        page.getByText(say('This ride was cancelled', 'أُلغي هذا المشوار')),
      ).toBeVisible();
      await expect(page.getByText(/QAR\s5\.00/)).toBeVisible();
      expect(await lastBody('/cancel-trip')).toMatchObject({cancellation_reason_id: 2});

      await button('Book again', 'احجز مجدداً').click();
      await expect(button('Choose', 'اختر')).toBeVisible();
    });
  });
}
