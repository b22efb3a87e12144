import type {Page} from '@playwright/test';

import {openApp, signIn} from './steps';
import {expect, test} from './world';

const CHAT = '/?route=MovaroAIModal';

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({locale: language});
    const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);
    const button = (page: Page, english: string, arabic: string) =>
      page.getByRole('button', {name: new RegExp(`^${say(english, arabic)}`)}).last();

    async function ask(page: Page, english: string, arabic: string) {
      await page.getByRole('textbox').last().fill(say(english, arabic));
      // The ribbon of a developer build lies over the rest of it.
      await button(page, 'Send', 'إرسال').click({position: {x: 20, y: 4}});
    }

    test('orders burgers without leaving the assistant', async ({page, world}) => {
      test.slow();
      await world.change({adverts: [], greeted: [102]});
      await openApp(page, CHAT);
      await signIn(page);
      const basketWith = (units: number) =>
        page.getByRole('button', {name: new RegExp(`^${say('Basket', 'السلة')}\\D+${units}$`)});

      await ask(page, 'add two burgers', 'أضف اثنين برجر');
      await expect(basketWith(2)).toBeVisible();
      await ask(page, 'make it three', 'اجعلها ثلاثة');
      await expect(basketWith(3)).toBeVisible();

      // Neither a new start nor a new conversation repeats what was done.
      await page.goto(CHAT);
      await ask(page, 'take me to checkout', 'خذني إلى الدفع');
      await button(page, 'Checkout', 'إتمام الطلب').click();
      await page.getByRole('radio', {name: /1111/}).click();
      await button(page, 'Place Order', 'تأكيد الطلب').click();
      await expect(button(page, 'Track Order', 'تتبّع الطلب')).toBeVisible();
      const placed = (await world.requests()).filter(({path}) => path.endsWith('orders/add'));
      expect(placed).toMatchObject([{fields: {ai_assistant_used: true}}]);
    });
  });
}
