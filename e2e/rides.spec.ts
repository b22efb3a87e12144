import {openApp, signIn} from './steps';
import {expect, test} from './world';

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({locale: language});
    const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);

    test('two places become a booked ride', async ({page, world}) => {
      test.slow();
      const button = (english: string, arabic: string) =>
        page.getByRole('button', {name: new RegExp(`^${say(english, arabic)}`)}).last();
      await world.change({adverts: [], greeted: [102]});
      await openApp(page);
      await page.getByRole('tab').last().click();
      await button('Sign in', 'تسجيل الدخول').click();
      await signIn(page);
      await expect(button('Favourites', 'المفضلة')).toBeVisible();
      await world.send({kind: 'link', url: 'https://movaro.app/?service_type=10'});

      await button('Where to', 'إلى أين').click();
      await expect(page.getByLabel(say('Current location', 'موقعك الحالي'))).not.toHaveValue('');
      await page.getByLabel(say('Where to', 'إلى أين')).last().fill(say('airport', 'المطار'));
      await button('Airport', 'المطار').click();

      const vehicles = page.getByRole('radio');
      await vehicles.nth(1).click();
      await expect(vehicles.nth(1)).toBeChecked();
      await button('Choose Comfort', 'اختر كومفورت').click();
      await button('Confirm', 'تأكيد').click();
      await page.getByRole('radio', {name: /1111/}).click();
      await page.getByTestId('pay_button').click();
      await expect(page.getByText(say('Finding your driver', 'نبحث عن سائق')).last()).toBeVisible();
      await expect(page.getByTestId('pay_button')).toHaveCount(0);

      const sent = await world.requests();
      const bodies = (path: string) =>
        sent.filter(request => request.path.endsWith(path)).map(({fields}) => fields);
      expect(bodies('/estimate')).toHaveLength(1);
      const [[confirmed], [booked, ...others]] = [bodies('/confirm'), bodies('/book')];
      expect(others).toEqual([]);
      expect(confirmed).toMatchObject({vehicle_id: 'comfort'});
      expect(booked).toMatchObject({vehicle_id: 'comfort', payment: {method: 'credit_card'}});
    });
  });
}
