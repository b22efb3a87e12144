import {openApp, signIn} from './steps';
import {expect, test} from './world';

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({locale: language});
    const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);

    test('the driver of a completed ride gets stars, and a tip on the bank page', async ({
      page,
      world,
    }) => {
      const button = (english: string, arabic: string) =>
        page.getByRole('button', {name: new RegExp(`^${say(english, arabic)}`)}).last();
      await world.change({adverts: [], greeted: [102]});
      await openApp(page);
      await page.getByRole('tab').last().click();
      await button('Sign in', 'تسجيل الدخول').click();
      await signIn(page);
      await expect(button('Favourites', 'المفضلة')).toBeVisible();
      await world.send({kind: 'link', url: 'https://movaro.app/?trip_id=7001'});

      await page.getByRole('button', {name: '4 / 5'}).click();
      await button('On time', 'في الموعد').click();
      await button('Submit', 'إرسال').click();
      // The sheet that thanks has a "Close" of its own.
      await expect(button('Submit', 'إرسال')).toBeHidden();
      await button('Close', 'إغلاق').click();

      await button('Add tip', 'أضف إكرامية').click();
      await button('Custom', 'مبلغ آخر').click();
      await page.getByPlaceholder('20').fill('12.5');
      await page.getByRole('radio', {name: say('Debit card', 'بطاقة خصم مباشر')}).click();
      await button('Pay QAR 12.5', 'ادفع').click();
      const bank = page.frameLocator('iframe');
      await expect(bank.getByRole('heading')).toHaveText(/12\.50/);
      await bank.getByRole('button', {name: say('Pay', 'ادفع'), exact: true}).click();

      await expect(page.getByText(/^QAR\s12\.50$/)).toBeVisible();
      await expect(button('Add tip', 'أضف إكرامية')).toBeHidden();
      const sent = await world.requests();
      const bodies = (path: string) =>
        sent.filter(request => request.path.endsWith(path)).map(({fields}) => fields);
      expect(bodies('/rate-trip')).toMatchObject([{trip_id: '7001', customer_rating: 4}]);
      expect(bodies('/tip-to-trip')).toMatchObject([
        {trip_id: '7001', tip_amount: 12.5, payment_method: 'debit_card'},
      ]);
    });
  });
}
