import type {Page} from '@playwright/test';

import {homeTab, openApp, signIn} from './steps';
import {expect, test, type World} from './world';

const GARLIC_BREAD = 1001001;
const CHEESECAKE = 1013001;
const CARD = '4111111111111111';

const placeRequests = async (world: World) =>
  (await world.requests()).filter(({path}) => path.endsWith('orders/add'));

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({
      locale: language,
      permissions: ['geolocation'],
      geolocation: {latitude: 25.2897, longitude: 51.5262},
    });
    const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);
    const starting = (english: string, arabic: string) => new RegExp(`^${say(english, arabic)}`);
    const button = (page: Page, english: string, arabic: string) =>
      page.getByRole('button', {name: starting(english, arabic)}).last();
    const thanks = (page: Page) => button(page, 'Track Order', 'تتبّع الطلب');

    test.beforeEach(async ({world}) => {
      test.slow();
      await world.change({
        adverts: [],
        greeted: [101, 102],
        balances: {102: 20},
        favourites: {102: {products: [GARLIC_BREAD, CHEESECAKE]}},
        products: {[GARLIC_BREAD]: {price: 42}, [CHEESECAKE]: {price: 31}},
        vendors: {1001: {delivery_charge: 8}, 1013: {delivery_charge: 10}},
      });
    });

    /** Customer 102, in the checkout of two vendors' baskets that come to 91. */
    async function checkOutBaskets(page: Page, world: World) {
      await openApp(page);
      await page.getByRole('tab', {name: say('Account', 'حسابي')}).click();
      await button(page, 'Sign in', 'تسجيل الدخول').click();
      await signIn(page);
      await button(page, 'Favourites', 'المفضلة').click();
      await page.getByTestId('products_tab').click();
      const adds = page.getByRole('button', {name: /^(Add|أضف): /});
      for (const left of [2, 1]) {
        await expect(adds).toHaveCount(left);
        await adds.first().click();
      }
      await expect(adds).toHaveCount(0);
      const checked = page.waitForResponse(/orders\/verify/);
      await world.send({kind: 'link', url: 'https://movaro.app/?route=Basket'});
      await checked;
      await button(page, 'Checkout All', 'إتمام كل الطلبات').click();
      await expect(page.getByTestId('place_order_scroll')).toContainText('QAR 91.00');
    }

    test('a new customer orders dinner for the next evening from the first screen on, with a new card', async ({
      page,
      world,
    }) => {
      await world.flag({'checkout-upsale': 'a'});
      await page.addInitScript(() => localStorage.setItem('isFirstTime', 'false'));
      await page.goto('/');
      await button(page, 'English', 'عربي').click();
      await button(page, 'Share Location', 'مشاركة الموقع').click();
      await button(page, 'Search shops', 'ابحث عن المتاجر').click();
      await page.getByRole('textbox').last().fill(say('Forno', 'فورنو'));
      await page.getByRole('textbox').last().press('Enter');
      await page
        .getByTestId('search_result_scroll')
        .getByText(say('Forno Rosso', 'فورنو روسو'))
        .first()
        .click();
      await page
        .getByTestId('vendor_menu')
        .getByRole('button', {name: say('Add: Garlic Bread', 'أضف: خبز بالثوم')})
        .first()
        .click();
      await page.getByTestId('open_cart_button').last().click();
      await button(page, 'View basket', 'عرض السلة').click();
      await page.getByTestId('checkout_button').click();
      await signIn(page, 101);

      await page.getByTestId('checkout_button').click();
      await button(page, 'Add address details', 'إضافة تفاصيل العنوان').click();
      await page.getByLabel(starting('Building, floor, door', 'المبنى')).fill('Lighthouse, door 4');
      await button(page, 'Save address', 'حفظ العنوان').click();
      await button(page, 'OK', 'حسن').click();
      // The saved address leads to the hub.
      await button(page, 'Checkout', 'إتمام الطلب').click();

      await page.getByRole('radio', {name: starting('Schedule', 'لاحقاً')}).click();
      await button(page, 'Next day', 'اليوم التالي').click();
      await page.getByRole('dialog').getByRole('radio').last().click();

      await page.getByRole('radio', {name: say('Add new card', 'إضافة بطاقة جديدة')}).click();
      await page.getByLabel(say('Enter card number', 'أدخل رقم البطاقة')).fill(CARD);
      await button(page, 'Expiry Date', 'تاريخ الانتهاء').click();
      await page.getByRole('radio', {name: String(new Date().getFullYear() + 2)}).click();
      await button(page, 'Confirm', 'تأكيد').click();
      await page.getByLabel(say('CVV', 'رمز الأمان')).fill('737');
      await page
        .getByRole('dialog')
        .getByRole('button', {name: /QAR 50\.00/})
        .click();
      await expect(thanks(page)).toBeVisible();

      const preorder_date_time = expect.stringContaining(' 22:30:00');
      const order = {newCard: true, order_payment_mode: 2, is_pre_order: true, preorder_date_time};
      expect(await placeRequests(world)).toMatchObject([
        {status: 200, fields: {total_amount: '50.00', orders: [order]}},
      ]);
      const kept = await page.evaluate(() => JSON.stringify(localStorage));
      expect(kept + JSON.stringify(await world.requests())).not.toContain(CARD.slice(0, 9));

      await thanks(page).click();
      await page.getByTestId('previous_page_button').click();
      await expect(homeTab(page)).toBeVisible();
      await expect(page.getByTestId('place_order_scroll')).toHaveCount(0);
    });

    test('several baskets are paid by wallet and card, with a promo code', async ({
      page,
      world,
    }) => {
      await checkOutBaskets(page, world);
      await button(page, 'Add Voucher', 'أضف قسيمة').click();
      await button(page, 'Apply SAVE10', 'تطبيق SAVE10').click();
      await expect(page.getByTestId('place_order_scroll')).toContainText('QAR 83.70');
      await page.getByRole('radio', {name: /1111/}).click();
      await page.getByRole('switch', {name: /QAR 20\.00/}).click();
      await button(page, 'Place Order', 'تأكيد الطلب').click();
      await expect(thanks(page)).toBeVisible();

      const entry = {order_payment_mode: 5, token_id: 1};
      expect(await placeRequests(world)).toMatchObject([
        {
          status: 200,
          fields: {total_amount: '63.70', voucher_code: 'SAVE10', orders: [entry, entry]},
        },
      ]);
      await expect
        .poll(() => page.evaluate(() => localStorage.getItem('persist:multiCart')))
        .not.toContain(String(GARLIC_BREAD));
    });

    test('a card page is refused, then cancelled, then paid', async ({page, world}) => {
      const bank = page.frameLocator('iframe');
      const notice = page.getByRole('alertdialog');
      const payOnPage = async (english: string, arabic: string) => {
        await button(page, 'Place Order', 'تأكيد الطلب').click();
        await expect(bank.getByRole('heading')).toHaveText('QAR 91.00');
        await bank.getByRole('button', {name: say(english, arabic)}).click();
      };
      await checkOutBaskets(page, world);
      await page.getByRole('radio', {name: /0019/}).click();

      await payOnPage('Refuse', 'ارفض');
      await expect(notice).toContainText(say('declined', 'رفض'));
      await notice.getByRole('button').click();

      await payOnPage('Cancel', 'إلغاء');
      await expect(notice).toContainText(say('cancelled', 'إلغاء'));
      await notice.getByRole('button').click();

      await payOnPage('Pay', 'ادفع');
      await expect(thanks(page)).toBeVisible();
      expect(await placeRequests(world)).toHaveLength(3);
      await expect(page.getByTestId('place_order_scroll')).toHaveCount(0);
    });
  });
}
