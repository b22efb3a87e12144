import type {Page} from '@playwright/test';

import {homeTab, openApp, signIn} from './steps';
import {expect, test} from './world';

const TEXTS = {
  en: {
    account: 'Account',
    signIn: 'Sign in',
    invitation: 'Join the pearls club',
    benefit: 'Climb five tiers',
    join: 'Join',
    gotIt: 'Got it',
    welcome: 'Welcome to Bronze',
    back: 'Back',
    card: /^Bronze\s*0 /,
    banner: /^Earn \d+ pearls$/,
    joinInSheet: 'Join the club',
  },
  ar: {
    account: 'حسابي',
    signIn: 'تسجيل الدخول',
    invitation: 'انضم إلى نادي اللآلئ',
    benefit: 'ارتقِ في خمسة مستويات',
    join: 'انضم',
    gotIt: 'فهمت',
    welcome: 'أهلاً بك في البرونزي',
    back: 'رجوع',
    card: /^برونزي\s*0 /,
    banner: /^اللآلئ التي تكسبها: \d+$/,
    joinInSheet: 'انضم إلى النادي',
  },
};

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', {name, exact: true}).last();

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({locale: language});
    const texts = TEXTS[language];

    async function enter(page: Page, customer: number) {
      await openApp(page);
      await page.getByRole('tab', {name: texts.account}).click();
      await page.getByRole('button', {name: texts.signIn}).first().click();
      await signIn(page, customer);
    }

    test('joins the club from the account tab, and the profile stays', async ({page, world}) => {
      await world.change({adverts: [], greeted: [102]});
      await enter(page, 102);
      await button(page, texts.invitation).click();
      await expect(page.getByText(texts.benefit)).toBeVisible();

      await world.fail({path: 'customer/loyalty/onboarding', status: 500});
      await button(page, texts.join).click();
      await button(page, texts.gotIt).click();
      await button(page, texts.join).click();
      await expect(page.getByText(texts.welcome).first()).toBeVisible();

      await button(page, texts.back).click();
      await expect(button(page, texts.card)).toBeVisible();
      const paths = (await world.requests()).map(({path}) => path);
      expect(paths.filter(path => path.endsWith('profile/update'))).toEqual([]);
    });

    test('joins from a running order, which then invites no more', async ({page, world}) => {
      await world.clock({running: false});
      await world.change({
        adverts: [],
        trips: {7007: null},
        orders: {151_002: null, 151_003: null, 151_004: null},
      });
      await enter(page, 151);
      await homeTab(page).click();
      await page.getByTestId('go_to_track_button').first().click();
      await button(page, texts.banner).click();
      await button(page, texts.joinInSheet).click();
      await expect(page.getByText(texts.welcome).first()).toBeVisible();

      await button(page, texts.back).click();
      await expect(page.getByText(/We have sent your order|أرسلنا طلبك إلى/)).toBeVisible();
      await expect(button(page, texts.banner)).toHaveCount(0);
    });
  });
}
