import type {Page} from '@playwright/test';

import {homeTab, openApp, signIn} from './steps';
import {expect, test} from './world';

/** Of customer 102. */
const HOME = {latitude: 25.3869, longitude: 51.5203};

for (const language of ['en', 'ar'] as const) {
  const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);
  const button = (page: Page, english: string, arabic: string) =>
    page.getByRole('button', {name: new RegExp(`^${say(english, arabic)}`)}).last();

  const openHome = async (page: Page) => {
    await openApp(page);
    await page.getByRole('tab').last().click();
    await button(page, 'Sign in', 'تسجيل الدخول').click();
    await signIn(page);
    await page.getByLabel(/^(Enter the code|أدخل الرمز)$/).waitFor({state: 'hidden'});
    await homeTab(page).click();
  };

  test.describe(language, () => {
    test.use({locale: language, geolocation: HOME});

    test('a parcel goes across town, paid from wallet and card', async ({page, world}) => {
      test.slow();
      await world.clock({running: false});
      await world.change({adverts: [], greeted: [102], balances: {102: 10}});
      await openHome(page);
      await button(page, 'Parcels', 'طرود').click();

      const names = page.getByLabel(/^(Who|من ي)/);
      const numbers = page.getByLabel(say('Mobile number', 'رقم الهاتف'));
      await names.first().fill('Noor');
      await numbers.first().fill('55000102');
      await names.last().fill('Basil');
      await numbers.last().fill('55000151');
      await page.getByLabel(say('A cake', 'كعكة')).fill(say('Keys', 'مفاتيح'));
      const choose = async (present: string, next: string) => {
        await page.getByRole('button', {name: present}).last().click();
        await page.getByRole('radio', {name: next}).click();
      };
      const office = say('Office', 'المكتب');
      await choose(say('Choose an address', 'اختر عنواناً'), say('Beach', 'كرة'));
      await button(page, 'Continue', 'متابعة').click();
      await button(page, 'Checkout', 'متابعة الدفع').waitFor();
      // The price belonged to the other place.
      await choose(say('Beach', 'كرة'), office);
      await button(page, 'Continue', 'متابعة').click();
      await button(page, 'Checkout QAR 25', 'متابعة الدفع QAR 25').click();

      await page.getByRole('switch').first().click();
      await page.getByRole('radio', {name: /1111/}).click();
      await page.getByTestId('pay_button').click();
      await button(page, 'Track Order', 'تتبّع الطلب').click();
      await page.getByText(say('is picking up your parcel', 'غرضك الآن')).waitFor();
      const [placed] = (await world.requests()).filter(({path}) => path.endsWith('pd/place'));
      expect(placed?.fields).toMatchObject({total_amount: '15.00'});

      await world.clock({advance_s: 10});
      await page.getByText(say('on the way with your parcel', 'في الطريق مع غرضك')).waitFor();
      await world.clock({advance_s: 140});
      await page.getByText(say('arrived safely', 'وصل غرضك بأمان')).waitFor();
    });

    test('a list becomes offers, and one of them is paid and rated', async ({page, world}) => {
      test.slow();
      await world.clock({running: false});
      await world.change({adverts: [], greeted: [102]});
      await openHome(page);
      await button(page, 'Parcels', 'طرود').scrollIntoViewIfNeeded();
      await button(page, 'Buy for me', 'اشترِ لي').click();
      const field = page.getByLabel(say('Fresh milk, 2', 'حليب طازج، لتران'));
      for (const item of [
        say('Milk', 'حليب'),
        say('Farm eggs', 'بيض'),
        say('A kite', 'طائرة ورقية'),
      ]) {
        await field.fill(item);
        await field.press('Enter');
      }
      await page.getByLabel(say('Anything the rider', 'هل من ملاحظة')).fill('Lactose-free');
      await button(page, 'Ask for offers', 'اطلب العروض').click();
      await button(page, 'Track', 'تتبّع').click();

      // The offers arrive while the page is open, and leave the choice alone afterwards.
      await world.clock({advance_s: 21});
      const kite = page.getByRole('checkbox', {name: say('A kite', 'طائرة ورقية')});
      await kite.click();
      await expect(kite).not.toBeChecked();
      await button(page, 'Proceed', 'متابعة إلى الدفع').waitFor();
      await page
        .getByRole('button', {name: say('Proceed', 'متابعة إلى الدفع')})
        .first()
        .click();
      await page.getByRole('radio', {name: /1111/}).click();
      await page.getByTestId('pay_button').click();
      await button(page, 'Track Order', 'تتبّع الطلب').click();
      await page.getByText(say('is buying your items at', 'أغراضك من')).waitFor();
      const requests = await world.requests();
      const lastTo = (end: string) => requests.find(({path}) => path.endsWith(end))?.fields;
      expect(lastTo('bd/verify')?.selected_quotation).toMatchObject({
        items: [{selected: true}, {selected: true}, {selected: false}],
      });
      expect(lastTo('bd/pay')).toMatchObject({comment: 'Lactose-free'});

      await world.clock({advance_s: 150});
      await page.getByText(say('Delivered', 'تم التوصيل')).last().waitFor();
      await page
        .getByRole('radio', {name: say('5 of 5', '5 من 5')})
        .last()
        .click();
      await button(page, 'Send your rating', 'إرسال التقييم').click();
      await expect
        .poll(async () => (await world.requests()).filter(one => one.path.endsWith('feedback/add')))
        .toMatchObject([{fields: {rating: 5}}]);
    });
  });
}
