import {createCanvas, loadImage} from '@napi-rs/canvas';
import type {Page} from '@playwright/test';
import jsQR from 'jsqr';

import {openApp, signIn, stepBack} from './steps';
import {expect, test} from './world';

/** What a till reads from a picture. */
async function scan(file: string) {
  const picture = await loadImage(file);
  const {width, height} = picture;
  const pen = createCanvas(width, height).getContext('2d');
  pen.drawImage(picture, 0, 0);
  return jsQR(pen.getImageData(0, 0, width, height).data, width, height)?.data;
}

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({
      locale: language,
      permissions: ['geolocation'],
      geolocation: {latitude: 25.2856, longitude: 51.531},
    });
    const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);
    const button = (page: Page, english: string, arabic: string) =>
      page.getByRole('button', {name: new RegExp(`^${say(english, arabic)}`)}).last();
    const confirm = (page: Page) => button(page, 'Confirm Redemption', 'تأكيد الاستبدال');

    // Customer 113, with 2500 pearls, in the store.
    test.beforeEach(async ({page, world}) => {
      test.slow();
      await world.change({adverts: [], greeted: [113]});
      await openApp(page);
      await page.getByRole('tab', {name: say('Account', 'حسابي')}).click();
      await button(page, 'Sign in', 'تسجيل الدخول').click();
      await signIn(page, 113);
      await button(page, 'Gold 2 500', 'ذهبي 2500').click();
      await button(page, 'Show all rewards', 'عرض كل المكافآت').click();
      await page.getByRole('checkbox', {name: say('Gifts', 'هدايا')}).waitFor();
    });

    test('a member redeems a delivered reward with a new address', async ({page, world}) => {
      const chocolates = button(page, 'Box of chocolates', 'علبة شوكولاتة');
      const addAddress = button(page, 'Add new address', 'إضافة عنوان جديد');
      const addDetails = button(page, 'Add address details', 'إضافة تفاصيل العنوان');
      const goToMap = async () => {
        await chocolates.click();
        await confirm(page).click();
        await addAddress.click();
        await expect(addDetails).toBeEnabled();
      };
      // Backing out spends nothing, and the next try works.
      await goToMap();
      await page.goBack();
      await expect(addDetails).toBeHidden();

      await goToMap();
      await addDetails.click();
      await page
        .getByLabel(say('Building, floor, door', 'المبنى والطابق والباب'))
        .fill('Lighthouse, door 4');
      await page.getByLabel(say('Name of this address', 'اسم هذا العنوان')).fill('Grandma');
      await button(page, 'Save address', 'حفظ العنوان').click();

      await expect(page.getByText(say('Your gift is on its way', 'هديتك في الطريق'))).toBeVisible();
      const redeemed = (await world.requests()).filter(({path}) => path.endsWith('loyalty/redeem'));
      expect(redeemed).toMatchObject([{fields: {redeemable_id: 6001, address_id: 1131}}]);

      await button(page, 'Close', 'إغلاق').click();
      await expect(chocolates).toContainText(say('Only 7 left', 'المتبقي 7 فقط'));
      await expect(page.getByRole('dialog')).toHaveCount(0);
      await stepBack(page);
      await expect(page.getByRole('checkbox', {name: say('Gifts', 'هدايا')})).toBeHidden();
      await stepBack(page);
      await expect(button(page, 'Gold 2 100', 'ذهبي 2100')).toBeVisible();
    });

    test('a member saves a voucher, and its code scans', async ({page, world}) => {
      const saveAndScan = async () => {
        const download = page.waitForEvent('download');
        await button(page, 'Download as Image', 'حفظ كصورة').click();
        const picture = await download;
        expect(picture.suggestedFilename()).toBe('voucher-PRL-6005-80001.png');
        expect(await scan(await picture.path())).toBe('PRL-6005-80001');
      };
      await page.getByRole('checkbox', {name: say('Vouchers', 'قسائم')}).click();
      await button(page, 'Coffee and cake', 'قهوة وقطعة كعك').click();
      await expect(confirm(page)).toBeEnabled();
      await confirm(page).dblclick();
      await saveAndScan();
      await expect(page.getByText(say('Receipt saved', 'تم حفظ الإيصال'))).toBeVisible();

      await button(page, 'View redeemed items', 'عرض المكافآت المستبدلة').click();
      await page
        .getByRole('button', {name: say('Coffee and cake', 'قهوة وقطعة كعك'), exact: true})
        .first()
        .click();
      await expect(page.getByText(say('Active', 'سارية'), {exact: true})).toBeVisible();
      await saveAndScan();
      expect(
        (await world.requests()).filter(({path}) => path.endsWith('loyalty/redeem')),
      ).toHaveLength(1);
    });
  });
}
