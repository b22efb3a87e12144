import {openApp, signIn} from './steps';
import {expect, test} from './world';

const GARLIC_BREAD = 1001001;
const LASAGNE = 1001003;
const CHEESECAKE = 1013001;

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({
      locale: language,
      permissions: ['geolocation'],
      geolocation: {latitude: 25.3869, longitude: 51.5203},
    });
    const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);
    const checkOut = say('Checkout All', 'إتمام كل الطلبات');

    // Two vendors' baskets, filled from the favourites and opened in the hub.
    test.beforeEach(async ({page, world}) => {
      // Signing in and filling the baskets take half of the usual time.
      test.slow();
      await world.change({
        adverts: [],
        greeted: [102],
        favourites: {102: {products: [GARLIC_BREAD, LASAGNE, CHEESECAKE]}},
        products: {[GARLIC_BREAD]: {price: 22}, [CHEESECAKE]: {price: 31}},
      });
      await openApp(page);
      await page.getByRole('tab', {name: say('Account', 'حسابي')}).click();
      await page.getByRole('button', {name: say('Sign in', 'تسجيل الدخول')}).click();
      await signIn(page);
      await page.getByRole('button', {name: say('Favourites', 'المفضلة')}).click();
      await page.getByTestId('products_tab').click();
      const adds = page.getByRole('button', {name: /^(Add|أضف): /});
      for (const left of [3, 2, 1]) {
        await expect(adds).toHaveCount(left);
        await adds.first().click();
      }
      await expect(adds).toHaveCount(0);
      // The hub checks its baskets as it opens; what a test changes must come after that.
      const checked = page.waitForResponse(/orders\/verify/);
      await world.send({kind: 'link', url: 'https://movaro.app/?route=Basket'});
      await checked;
      await expect(page.getByRole('button', {name: checkOut})).toBeVisible();
    });

    test('two vendors go to checkout together, at a price that has changed', async ({
      page,
      world,
    }) => {
      await expect(page.getByText('QAR 83.00')).toBeVisible();
      const forno = page.getByRole('checkbox', {name: say('Forno Rosso', 'فورنو روسو')});
      await forno.click();
      await expect(page.getByText('QAR 31.00')).toHaveCount(2);
      await page.getByRole('checkbox', {name: say('Select All', 'تحديد الكل')}).click();

      await world.change({products: {[CHEESECAKE]: {price: 34}}});
      await page.getByRole('button', {name: checkOut}).click();
      await expect(page.getByRole('dialog')).toContainText('QAR 34.00');
      await page.getByRole('button', {name: say('Got it', 'فهمت')}).click();
      await expect(page.getByRole('button', {name: checkOut})).toHaveCount(0);
      const [verified] = (await world.requests()).filter(({path}) =>
        path.endsWith('orders/verify'),
      );
      expect(verified?.fields.orders).toMatchObject([{vendor_id: 1013}, {vendor_id: 1001}]);
    });

    test('an item that has sold out meanwhile stays behind', async ({page, world}) => {
      await expect(page.getByRole('checkbox', {name: /, .*\d/})).toHaveCount(2);
      await world.change({products: {[LASAGNE]: {stock: 0}}});
      await page.getByRole('button', {name: checkOut}).click();
      const sheet = page.getByRole('dialog');
      await expect(sheet).toContainText(say('Out of stock', 'نفدت الكمية'));

      await sheet.getByRole('button', {name: /^(Similar|بدائل): /}).click();
      await expect(sheet.getByRole('button', {name: /^(Add|أضف): /}).first()).toBeVisible();
      await sheet.getByRole('button', {name: /^(Go back|رجوع)$/}).click();
      await sheet.getByRole('button', {name: /^(Delete|حذف): /}).click();
      await expect(sheet).toHaveCount(0);
      await expect(page.getByText('QAR 53.00')).toBeVisible();
    });
  });
}
