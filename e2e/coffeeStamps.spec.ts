import {openApp, signIn} from './steps';
import {expect, test} from './world';

/** The branch of Finjan in the Old Harbour, the nearest. */
const CAFE = 11226;
const OTHER_BRANCH = 11202;

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({
      locale: language,
      permissions: ['geolocation'],
      geolocation: {latitude: 25.2897, longitude: 51.5262},
    });
    const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);

    test('a customer redeems a free drink from the map', async ({page, world}) => {
      test.slow();
      const button = (english: string, arabic: string) =>
        page.getByRole('button', {name: new RegExp(`^${say(english, arabic)}`)}).last();
      const drink = (english: string, arabic: string) =>
        page.getByRole('checkbox', {name: say(english, arabic)});
      const rows = page.getByTestId('map_vendors').last().getByRole('button');
      const follow = (route: string) =>
        world.send({kind: 'link', url: `https://movaro.app/?route=${route}`});

      await world.change({
        adverts: [],
        greeted: [102],
        stamps: {102: {[CAFE]: 7, [OTHER_BRANCH]: 0}},
      });
      await openApp(page);
      await page.getByRole('tab', {name: say('Account', 'حسابي')}).click();
      await button('Sign in', 'تسجيل الدخول').click();
      await signIn(page);
      await button('Favourites', 'المفضلة').waitFor();
      await follow('PlatformDetails&platform_id=112');
      await button('Open map', 'افتح الخريطة').click();
      await rows
        .filter({hasText: say('Finjan', 'فنجان')})
        .first()
        .click();
      await page.getByText(say('Choose a branch', 'اختر فرعاً')).waitFor();
      await rows.first().click();

      await drink('Spanish Latte', 'سبانش لاتيه').click();
      await button('Select to order', 'اختر للطلب').click();
      await expect(drink('Spanish Latte', 'سبانش لاتيه')).toBeChecked();
      await expect(drink('Karak Tea', 'شاي كرك')).toBeDisabled();
      await button('Order Now', 'اطلب الآن').click();
      await button('View basket', 'عرض السلة').click();
      await button('Add: Halloumi Sandwich', 'أضف: ساندويتش حلوم').click();
      await page.getByTestId('add_to_cart_button').click();
      await page.getByTestId('checkout_button').click();

      // The sandwich is paid for, the latte is not.
      await page.getByRole('switch', {name: /\b26\.50/}).click();
      await button('Pay', 'ادفع').click();
      await button('Track Order', 'تتبّع الطلب').waitFor();
      const placed = (await world.requests()).filter(({path}) => path.endsWith('orders/add'));
      expect(placed).toMatchObject([{status: 200}]);

      // The drink has taken six of the seven stamps, and a sandwich brings none.
      await follow('TreasureStamps');
      await expect(page.getByRole('img', {name: '1/6'})).toBeVisible();
      await expect(drink('Spanish Latte', 'سبانش لاتيه')).toBeHidden();
    });
  });
}
