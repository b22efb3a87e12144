import {openApp, signIn} from './steps';
import {expect, test} from './world';

const ORDER = 151002;
const GARLIC_BREAD = 1001001;
/** 18 after its promotion. */
const PASTA = 1001002;
const LASAGNE = 1001003;

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({
      locale: language,
      permissions: ['geolocation'],
      geolocation: {latitude: 25.3869, longitude: 51.5203},
    });
    const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);

    test('one missing item is replaced, one removed, and the wallet pays the difference', async ({
      page,
      world,
    }) => {
      test.slow();
      await world.clock({running: false});
      await world.change({
        adverts: [],
        greeted: [151],
        orders: {
          [ORDER]: {
            vendor_id: 1001,
            delivery_charge: 10,
            lines: [
              {
                product_id: GARLIC_BREAD,
                name: ['Garlic bread', 'خبز بالثوم'],
                quantity: 1,
                price: 8,
              },
              {product_id: LASAGNE, name: ['Lasagne', 'لازانيا'], quantity: 2, price: 3},
            ],
            missing: [GARLIC_BREAD, LASAGNE],
          },
        },
      });
      const button = (english: string, arabic: string) =>
        page.getByRole('button', {name: say(english, arabic), exact: true});
      const sheet = page.getByRole('dialog').last();

      await openApp(page);
      await page.getByRole('tab', {name: say('Account', 'حسابي')}).click();
      await page.getByRole('button', {name: say('Sign in', 'تسجيل الدخول')}).click();
      await signIn(page, 151);
      await button('Orders', 'طلباتي').click();
      await page
        .getByRole('button', {name: say('· Choose replacements', '· اختر البدائل')})
        .click();

      await page.getByRole('radio', {name: say('Pasta of the Day', 'باستا اليوم')}).click();
      await expect(page.getByText(/^\W*10\.00.QAR\W*$/)).toBeVisible();
      await button('Replace', 'استبدال').click();

      // From the order's page the way leads back to the item that is next.
      await button('Track order', 'تتبع الطلب').click();
      await button('Choose replacements', 'اختر البدائل').click();
      await expect(page.getByText(say('2 x', 'x 2'))).toBeVisible();
      await button('Remove', 'إزالة').click();
      await sheet.getByRole('button', {name: say('Remove', 'إزالة')}).click();

      await expect(page.getByText(say('Pay the difference', 'ادفع الفرق'))).toBeVisible();
      await expect(sheet).toContainText('4.00');
      await button('Use my wallet', 'استخدم محفظتي').click();
      await expect(sheet).toContainText(say('Paid from your wallet', 'خُصم من محفظتك'));
      await button('Track order', 'تتبع الطلب').click();

      await expect(page.getByText(say('Choose a replacement', 'اختر بديلاً'))).toHaveCount(0);
      // The bill on the tracking screen: the pasta and the delivery.
      await expect(page.getByText(/QAR.28\.00/).first()).toBeVisible();
      const placed = (await world.requests()).filter(({path}) =>
        path.endsWith('suggestions/place'),
      );
      expect(placed.map(({fields}) => fields)).toMatchObject([
        {
          order_id: ORDER,
          useWalletBalance: true,
          selected_products: [{product_id: PASTA, reference_id: 1, quantity: 1, Quantity: 1}],
          removed_products: [{product_id: LASAGNE, reference_id: 2, quantity: 2}],
        },
      ]);
    });
  });
}
