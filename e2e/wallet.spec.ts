import type {Page} from '@playwright/test';

import {openApp, signIn} from './steps';
import {expect, test, type World} from './world';

const GARLIC_BREAD = 1001001;

const sentTo = async (world: World, end: string) =>
  (await world.requests()).filter(({path}) => path.endsWith(end)).map(({fields}) => fields);

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({
      locale: language,
      permissions: ['geolocation'],
      geolocation: {latitude: 25.2897, longitude: 51.5262},
    });
    const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);
    const button = (page: Page, english: string, arabic = english) =>
      page.getByRole('button', {name: new RegExp(`^${say(english, arabic)}`)}).last();
    const balance = (page: Page) => page.getByTestId('wallet_balance').last();
    const amountField = (page: Page) => page.getByRole('textbox', {name: say('Amount', 'المبلغ')});
    const openLink = (world: World, route: string) =>
      world.send({kind: 'link', url: `https://movaro.app/?route=${route}`});

    test.beforeEach(async ({page, world}) => {
      test.slow();
      await world.change({
        adverts: [],
        greeted: [102],
        balances: {102: 20},
        favourites: {102: {products: [GARLIC_BREAD]}},
        products: {[GARLIC_BREAD]: {price: 42}},
        vendors: {1001: {delivery_charge: 8}},
      });
      await openApp(page);
      await page.getByRole('tab', {name: say('Account', 'حسابي')}).click();
      await button(page, 'Sign in', 'تسجيل الدخول').click();
      await signIn(page);
    });

    test('top up on the bank’s page, then pay the waiting order from the wallet', async ({
      page,
      world,
    }) => {
      const notice = page.getByRole('alertdialog');
      const payOnPage = async (english: string, arabic: string) => {
        await page.getByTestId('top_up_button').click();
        await page
          .frameLocator('iframe')
          .getByRole('button', {name: say(english, arabic)})
          .click();
      };
      await button(page, 'Favourites', 'المفضلة').click();
      await page.getByTestId('products_tab').click();
      await button(page, 'Add: ', 'أضف: ').click();
      await expect(button(page, 'Add: ', 'أضف: ')).toHaveCount(0);

      await openLink(world, 'Wallet');
      await expect(balance(page)).toHaveText('QAR 20');
      await button(page, 'Top up', 'شحن').click();
      await amountField(page).fill(say('100', '١٠٠'));
      await page.getByRole('radio', {name: say('Debit card', 'بطاقة خصم مباشر')}).click();
      await payOnPage('Cancel', 'إلغاء');
      await expect(notice).toContainText(say('cancelled', 'إلغاء'));
      await notice.getByRole('button').click();
      await payOnPage('Pay', 'ادفع');
      await expect(notice).toContainText(say('topped up', 'تم شحن'));
      await notice.getByRole('button').click();
      await expect(balance(page)).toHaveText('QAR 120');
      const refill = {
        amount: 100,
        provider: 'OP_QP',
        payment_type: 2,
        save_card: false,
        newCard: false,
        master_card: false,
      };
      expect(await sentTo(world, 'wallet/refill')).toMatchObject([refill, refill]);

      const checked = page.waitForResponse(/orders\/verify/);
      await openLink(world, 'Basket');
      await checked;
      await button(page, 'Checkout', 'إتمام').click();
      await expect(page.getByTestId('place_order_scroll')).toContainText('QAR 120.00');
      await page.getByRole('switch', {name: /QAR 50\.00/}).click();
      await button(page, '(Place Order|Pay )', '(تأكيد الطلب|ادفع )').click();
      await button(page, 'Track Order', 'تتبّع الطلب').click();
      expect(await sentTo(world, 'orders/add')).toMatchObject([
        {orders: [{order_payment_mode: 3}]},
      ]);

      await openLink(world, 'Wallet');
      await expect(balance(page)).toHaveText('QAR 70');
      await expect(page.getByText(/^QAR \W?-50\W?$/).last()).toBeVisible();
    });

    test('send money to a contact abroad, and keep them in the family', async ({page, world}) => {
      await button(page, 'Wallet', 'المحفظة').click();
      await button(page, 'Transfer', 'تحويل').click();
      await page.getByRole('textbox', {name: say('Search', 'بحث')}).fill('zia');
      await button(page, 'Ziad Sabri').click();
      await amountField(page).fill(say('12,5', '١٢٫٥'));
      await button(page, 'Transfer QAR 12.5', 'تحويل 12.5').click();
      await expect(page.getByRole('dialog')).toContainText(
        say('QAR 12.5 sent to Ziad Sabri', 'تم إرسال 12.5 QAR إلى Ziad Sabri'),
      );
      await button(page, 'Add Ziad', 'أضف Ziad').click();

      await expect(button(page, 'Send to Ziad', 'أرسل إلى Ziad')).toBeVisible();
      await expect(balance(page)).toHaveText('QAR 7.5');
      expect(await sentTo(world, 'wallet/transfer')).toMatchObject([
        {amount: 12.5, mobile_number: '55000102', country_id: 2},
      ]);
      expect(await sentTo(world, 'family/member')).toMatchObject([{mobile_number: '+96655000102'}]);
    });
  });
}
