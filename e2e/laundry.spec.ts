import {homeTab, openApp, signIn, stepBack} from './steps';
import {expect, test} from './world';

/** Would end a text, a line or a script, if it were pasted into one. */
const NAME = 'Basil "B" O\'Neil\n</script>${1}\u2028';

const TEXTS = {
  en: {
    account: 'Account',
    signIn: 'Sign in',
    parcels: 'Parcels',
    laundry: 'Laundry',
    office: /Harbour Tower/,
    dryCleaning: /Dry cleaning/,
    more: 'More',
    book: /^Book/,
    thanks: 'Booked. Thank you!',
    bookings: 'Bookings',
  },
  ar: {
    account: 'حسابي',
    signIn: 'تسجيل الدخول',
    parcels: 'طرود',
    laundry: 'غسيل',
    office: /Harbour Tower/,
    dryCleaning: /تنظيف جاف/,
    more: 'أكثر',
    book: /^احجز/,
    thanks: 'تم الحجز. شكراً لك!',
    bookings: 'الحجوزات',
  },
};

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({locale: language});
    const texts = TEXTS[language];

    test('books a dry cleaning and finds it again', async ({page, world}) => {
      await world.change({
        adverts: [],
        greeted: [102],
        accounts: {102: {first_name: NAME}},
      });
      await openApp(page);
      await page.getByRole('tab', {name: texts.account}).click();
      await page.getByRole('button', {name: texts.signIn}).first().click();
      await signIn(page);
      await expect(page.getByRole('button', {name: /Saleh/})).toBeVisible();
      await homeTab(page).click();
      // The tile waits further along its row, which makes it only when it comes near.
      await page.getByRole('button', {name: texts.parcels}).scrollIntoViewIfNeeded();
      await page.getByRole('button', {name: texts.laundry, exact: true}).click();
      await page.getByText(texts.office).click();

      const partner = page.frameLocator('iframe').last();
      await expect(partner.getByText("O'Neil </script>${1}")).toBeVisible();
      await expect(partner.getByText(texts.office)).toBeVisible();
      await partner.getByRole('button', {name: texts.dryCleaning}).click();
      await partner.getByRole('button', {name: texts.more}).click();
      await partner.getByRole('button', {name: texts.book}).click();
      await expect(partner.getByText(texts.thanks)).toBeVisible();

      await page.getByRole('tab', {name: texts.bookings}).click();
      await expect(partner.getByRole('button', {name: texts.dryCleaning})).toBeVisible();
      // System back leads to the partner's home page, from which the bookings open again.
      await stepBack(page);
      await page.getByRole('tab', {name: texts.bookings}).click();
      await expect(partner.getByRole('button', {name: texts.dryCleaning})).toBeVisible();

      await page.goto('/');
      await page.getByTestId('go_to_track_button').first().click();
      await expect(partner.getByRole('heading', {name: texts.dryCleaning})).toBeVisible();
      await expect(partner.getByText(/^LB-\d+$/)).toBeVisible();
    });
  });
}
