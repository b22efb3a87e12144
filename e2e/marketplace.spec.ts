import {openApp, signIn} from './steps';
import {expect, test} from './world';

for (const language of ['en', 'ar'] as const) {
  test.describe(`in ${language}`, () => {
    test.use({
      locale: language,
      permissions: ['geolocation'],
      geolocation: {latitude: 25.2897, longitude: 51.5262},
    });
    test.slow();
    const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);

    test('a customer filters the marketplace and buys', async ({page, world}) => {
      const button = (english: string, arabic: string) =>
        page.getByRole('button', {name: new RegExp(`^${say(english, arabic)}`)}).last();
      const sentTo = async (end: string) =>
        (await world.requests()).filter(({path}) => path.endsWith(end));
      const asked = async () => (await sentTo('customer/marketplace'))[0]?.fields;
      const list = page.getByTestId('marketplace_list');
      const chip = (english: string, arabic: string) =>
        page.getByTestId(`${say(english, arabic)}_button`);
      const sort = chip('Sort by', 'الترتيب');
      const expectBarAtTop = () =>
        expect
          .poll(
            async () =>
              ((await sort.boundingBox())?.y ?? NaN) - ((await list.boundingBox())?.y ?? NaN),
          )
          .toBeLessThan(20);

      await world.change({adverts: [], greeted: [102]});
      await openApp(page);
      await page.getByRole('tab', {name: say('Account', 'حسابي')}).click();
      await button('Sign in', 'تسجيل الدخول').click();
      await signIn(page);
      await button('Favourites', 'المفضلة').waitFor();
      await page.getByRole('tab', {name: say('Market', 'السوق')}).click();

      // Deep in the list, the bar is still there.
      await expect(async () => {
        await list.evaluate(view => view.scrollBy(0, 1500));
        expect(Number((await asked())?.page)).toBeGreaterThan(2);
      }).toPass({intervals: [200]});
      await expect(sort).toBeInViewport();
      await expectBarAtTop();

      await sort.click();
      await page.getByRole('radio', {name: say('low to high', 'من الأقل')}).click();
      await button('Apply', 'تطبيق').click();
      await chip('Price', 'السعر').click();
      await page.getByLabel(say('Lowest price', 'أقل سعر')).fill('200');
      await page.getByLabel(say('Highest price', 'أعلى سعر')).fill(say('90', '٩٠'));
      await button('Apply', 'تطبيق').click();
      await expect.poll(asked).toMatchObject({
        page: 1,
        filter_by: [
          {id: 9, item_id: 2},
          {id: 11, item_id: 1, value: 90},
          {id: 11, item_id: 2, value: 200},
        ],
      });
      await expect(page.getByRole('dialog')).toHaveCount(0);
      await expectBarAtTop();

      await list
        .getByRole('button', {name: say('Add: Yoga Mat', 'إضافة: بساط يوغا')})
        .last()
        .click();
      await button('Basket', 'السلة').click();
      await page.getByTestId('checkout_button').click();
      await page.getByRole('radio', {name: /1111/}).click();
      await button('Pay QAR 99.00', 'ادفع QAR 99.00').click();
      await expect(button('Track Order', 'تتبّع الطلب')).toBeVisible();
      expect(await sentTo('orders/add')).toMatchObject([
        {status: 200, fields: {total_amount: '99.00'}},
      ]);
    });
  });
}
