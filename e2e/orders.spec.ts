import type {Page} from '@playwright/test';

import {homeTab, openApp, signIn} from './steps';
import {expect, test} from './world';

const TEXTS = {
  en: {
    account: 'Account',
    signIn: 'Sign in',
    placed: /We have sent your order/,
    preparing: /is preparing your order/,
    onTheWay: /is on the way to you/,
    arrived: /has arrived with your order/,
    delivered: /Enjoy your order!/,
    rider: 'Your rider',
    stars: (count: number) => `${count} of 5 stars`,
    askOrder: 'How was your order?',
    askDelivery: 'How was your delivery?',
    next: 'Continue',
    thanks: 'Thank you',
  },
  ar: {
    account: 'حسابي',
    signIn: 'تسجيل الدخول',
    placed: /أرسلنا طلبك إلى/,
    preparing: /يجهّز .+ طلبك الآن/,
    onTheWay: /في الطريق إليك/,
    arrived: /وصل طلبك مع/,
    delivered: /نتمنى أن ينال طلبك إعجابك/,
    rider: 'مندوب التوصيل',
    stars: (count: number) => `${count} من 5 نجوم`,
    askOrder: 'كيف كان طلبك؟',
    askDelivery: 'كيف كان التوصيل؟',
    next: 'متابعة',
    thanks: 'شكراً لك',
  },
};

const button = (page: Page, name: string) => page.getByRole('button', {name}).last();

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({locale: language});
    const texts = TEXTS[language];

    test('follows an order to the door and rates it', async ({page, world}) => {
      await world.clock({running: false});
      await world.change({
        adverts: [],
        trips: {7007: null},
        orders: {151_002: null, 151_003: null, 151_004: null},
      });
      await openApp(page);
      await page.getByRole('tab', {name: texts.account}).click();
      await page.getByRole('button', {name: texts.signIn}).first().click();
      await signIn(page, 151);
      await homeTab(page).click();
      await page.getByTestId('go_to_track_button').first().click();
      await expect(page.getByText(texts.placed)).toBeVisible();

      await world.clock({advance_s: 31});
      await expect(page.getByText(texts.preparing)).toBeVisible();
      await world.clock({advance_s: 80});
      await expect(page.getByText(texts.onTheWay)).toBeVisible();

      const rider = page.getByLabel(texts.rider, {exact: true});
      const turn = () => rider.locator('> div').evaluate(view => view.style.transform);
      await expect(rider).toBeVisible();
      const atFirst = await turn();
      await world.clock({advance_s: 55});
      await expect.poll(turn, {timeout: 20_000}).not.toBe(atFirst);

      // The phone changes its network, and nobody tells the app that its connections are dead.
      await world.fail({path: 'documents', answer: 'silence', times: 0});
      await world.fail({path: 'live/realtime', answer: 'silence', times: 0});
      await world.clock({advance_s: 60});
      await expect(page.getByText(texts.arrived)).toBeVisible();
      await world.clock({advance_s: 15});
      await expect(page.getByText(texts.delivered)).toBeVisible();

      await page
        .getByRole('radio', {name: texts.stars(5)})
        .last()
        .click();
      await button(page, texts.next).click();
      await expect(page.getByText(texts.askDelivery)).toBeVisible();
      await page
        .getByRole('radio', {name: texts.stars(4)})
        .last()
        .click();
      await button(page, texts.next).click();
      await expect(page.getByText(texts.thanks, {exact: true})).toBeVisible();
      await button(page, texts.next).click();
      await expect(page.getByText(texts.askOrder)).toHaveCount(0);

      const sent = (await world.requests()).filter(({path}) => path.endsWith('feedback/add'));
      expect(sent).toMatchObject([
        {fields: {order_id: 151_005, feedback: {order: {rating: 5}, rider: {rating: 4}}}},
      ]);
    });
  });
}
