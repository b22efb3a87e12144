import {homeTab, openApp, signIn} from './steps';
import {expect, test} from './world';

const GARLIC_NAAN = 1006006;

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({
      locale: language,
      permissions: ['geolocation'],
      geolocation: {latitude: 25.2897, longitude: 51.5262},
    });
    const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);

    test('a customer orders with a treasure discount', async ({page, world}) => {
      test.slow();
      const button = (english: string, arabic: string) =>
        page.getByRole('button', {name: new RegExp(`^${say(english, arabic)}`)}).last();
      await world.change({
        adverts: [],
        greeted: [102],
        treasureOffer: {customers: [102]},
        products: {[GARLIC_NAAN]: {price: 60}},
        vendors: {1006: {delivery_charge: 8}},
      });
      await openApp(page);
      await page.getByRole('tab', {name: say('Account', 'حسابي')}).click();
      await button('Sign in', 'تسجيل الدخول').click();
      await signIn(page);
      await homeTab(page).click();

      await button('Treasure deals', 'عروض الكنز').click();
      await expect(page.getByRole('timer').last()).toHaveText(/^(20|19):\d\d$/);
      await page.getByTestId('treasure_vendors').getByRole('button').first().click();
      await page
        .getByTestId('vendor_menu')
        .getByRole('button', {name: say('Add: Garlic Naan', 'أضف: نان بالثوم')})
        .first()
        .click();
      const cartButton = page.getByTestId('open_cart_button').last();
      await expect(cartButton).toContainText('50.00');

      await cartButton.click();
      const level = page.getByText(say('QAR 10 off unlocked', 'حصلت على خصم QAR 10')).last();
      await button('View basket', 'عرض السلة').click();
      await expect(level).toBeVisible();
      await page.getByTestId('checkout_button').click();
      const bill = page.getByTestId('place_order_scroll');
      await expect(bill).toContainText(say('Treasure discount', 'خصم الكنز'));
      await page.getByRole('radio', {name: /1111/}).click();
      await page
        .getByRole('button', {name: /QAR 58\.00/})
        .last()
        .click();
      await expect(button('Track Order', 'تتبّع الطلب')).toBeVisible();

      const [placed] = (await world.requests()).filter(({path}) => path.endsWith('orders/add'));
      expect(placed).toMatchObject({status: 200, fields: {total_amount: '58.00', treasure_id: 1}});
    });
  });
}
