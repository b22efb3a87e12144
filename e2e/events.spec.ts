import type {Page} from '@playwright/test';

import {openApp, signIn} from './steps';
import {expect, test, type World} from './world';

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({locale: language});

    const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);
    const button = (page: Page, english: string, arabic: string) =>
      page.getByRole('button', {name: new RegExp(`^${say(english, arabic)}`)}).last();
    const addOne = (page: Page, english: string, arabic: string) =>
      button(page, `One more: ${english}`, `زيادة واحد: ${arabic}`).click();
    const sentTo = async (world: World, end: string) =>
      (await world.requests()).filter(({path}) => path.endsWith(end));

    /** The tickets of the winter fair come by courier. */
    async function chooseTickets(page: Page, world: World) {
      await world.change({adverts: [], greeted: [102]});
      await openApp(page);
      await page.getByRole('tab').last().click();
      await button(page, 'Sign in', 'تسجيل الدخول').click();
      await signIn(page);
      await page.getByLabel(/^(Enter the code|أدخل الرمز)$/).waitFor({state: 'hidden'});
      await world.send({
        kind: 'link',
        url: 'https://movaro.app/?service_type=9&event_slug=winter-fair-4002',
      });
      await button(page, 'Buy', 'شراء').click();
      await addOne(page, 'Regular', 'عادية');
    }

    async function nameEverybody(page: Page) {
      await button(page, 'Continue', 'متابعة').click();
      const forms = page.getByRole('button', {name: say("It's me", 'هذا أنا')});
      await forms.first().waitFor();
      for (const form of await forms.all()) {
        await form.click();
      }
      await button(page, 'Continue', 'متابعة').click();
    }

    test('two tickets with an add-on are paid and followed to the door', async ({page, world}) => {
      test.slow();
      await chooseTickets(page, world);
      await expect(page.getByText('QAR 315.00')).toBeVisible();
      await addOne(page, 'Regular', 'عادية');
      await expect(page.getByText('QAR 630.00')).toBeVisible();
      await addOne(page, 'Parking', 'موقف سيارة');
      await expect(page.getByText('QAR 650.00')).toBeVisible();
      await nameEverybody(page);

      await page.getByRole('radio', {name: /1111/}).click();
      // With the courier.
      await expect(page.getByTestId('pay_button')).toContainText('665');
      await page.getByTestId('pay_button').click();

      await button(page, 'Track', 'تتبّع').click();
      await expect(page.getByText(say('Event tickets', 'تذاكر فعالية')).last()).toBeVisible();
      const booked = await sentTo(world, 'events/book');
      expect(booked).toHaveLength(1);
      expect(booked[0]?.fields.attendee_details).toHaveLength(3);
    });

    test('a reservation ends with its time, but not under a payment', async ({page, world}) => {
      test.slow();
      await page.clock.install();
      const passTime = async () => {
        await world.clock({advance_s: 601});
        await page.clock.fastForward('10:01');
      };
      await chooseTickets(page, world);
      await expect(page.getByText('QAR 315.00')).toBeVisible();
      await passTime();
      await expect(page.getByText(say('The time is up', 'انتهى الوقت'))).toBeVisible();
      await expect.poll(() => sentTo(world, 'events/release')).toHaveLength(1);

      await button(page, 'Buy', 'شراء').click();
      await addOne(page, 'Regular', 'عادية');
      await expect(page.getByText('QAR 315.00')).toBeVisible();
      await nameEverybody(page);
      await page.getByRole('radio', {name: say('Debit card', 'بطاقة خصم مباشر')}).click();
      await page.getByTestId('pay_button').click();
      const pay = page.frameLocator('iframe').getByRole('button', {name: say('Pay', 'ادفع')});
      await pay.waitFor();
      await passTime();
      await pay.click();
      await expect(button(page, 'Track', 'تتبّع')).toBeVisible();
      expect(await sentTo(world, 'events/release')).toHaveLength(1);
    });
  });
}
