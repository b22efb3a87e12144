import type {Page} from '@playwright/test';

import {openApp, signIn} from './steps';
import {expect, test} from './world';

const TEXTS = {
  en: {
    account: 'Account',
    signIn: 'Sign in',
    number: 'Mobile number',
    next: 'Continue',
    code: 'Enter the code',
  },
  ar: {
    account: 'حسابي',
    signIn: 'تسجيل الدخول',
    number: 'رقم الهاتف المحمول',
    next: 'متابعة',
    code: 'أدخل الرمز',
  },
};

async function askForCode(page: Page, number: string, texts = TEXTS.en) {
  await page.getByLabel(texts.number).fill(number);
  await page.getByRole('button', {name: texts.next}).click();
}

const openAccount = (page: Page, texts = TEXTS.en) =>
  page.getByRole('tab', {name: texts.account}).click();

// Neither adverts nor the stories for new customers.
test.beforeEach(({world}) => world.change({adverts: [], greeted: [101, 102, 1001]}));

test('a returning customer signs in, stays signed in, and leaves', async ({page}) => {
  await openApp(page);
  await openAccount(page);
  await page.getByRole('button', {name: 'Sign in'}).click();
  await askForCode(page, '55000102');
  await page.getByLabel('Enter the code').fill('111111');
  await expect(page.getByRole('alert')).toHaveText('This code is not right.');
  await page.getByLabel('Enter the code').fill('123456');
  await expect(page.getByText('Omar Saleh')).toBeVisible();

  await page.reload();
  await openAccount(page);
  await expect(page.getByText('Omar Saleh')).toBeVisible();

  await page.getByRole('button', {name: 'Sign out'}).click();
  await page.getByRole('alertdialog').getByRole('button', {name: 'Sign out'}).click();
  await openAccount(page);
  await expect(page.getByRole('button', {name: 'Sign in'})).toBeVisible();
});

test('a session that has ended takes the pages of its customer along', async ({page, world}) => {
  await openApp(page);
  await openAccount(page);
  await page.getByRole('button', {name: 'Sign in'}).click();
  await signIn(page);
  await page.getByRole('button', {name: 'Profile: Omar Saleh'}).click();
  await expect(page.getByLabel('First name')).toHaveValue('Omar');
  await world.fail({path: 'orders/list', status: 401});
  await world.send({kind: 'link', url: 'https://movaro.app/?route=Orders'});

  await expect(page.getByRole('tab', {name: 'Account'})).toBeVisible();
  await expect(page.getByLabel('First name')).toHaveCount(0);
  await openAccount(page);
  await expect(page.getByRole('button', {name: 'Sign in'})).toBeVisible();
});

test('the tabs of a browser have one customer', async ({page, context}) => {
  const signInHere = async (customer: number) => {
    await openAccount(page);
    await page.getByRole('button', {name: 'Sign in'}).click();
    await signIn(page, customer);
  };
  await openApp(page);
  await signInHere(102);
  await expect(page.getByText('Omar Saleh')).toBeVisible();
  const other = await context.newPage();
  await other.goto('/');
  await openAccount(other);
  await expect(other.getByText('Omar Saleh')).toBeVisible();

  await page.getByRole('button', {name: 'Sign out'}).click();
  await page.getByRole('alertdialog').getByRole('button', {name: 'Sign out'}).click();
  await expect(other.getByText('Omar Saleh')).toHaveCount(0);
  await signInHere(101);
  // The other tab starts anew meanwhile.
  await expect(async () => {
    await openAccount(other);
    await expect(other.getByText('Noor Haddad')).toBeVisible({timeout: 2000});
  }).toPass();
});

test('the code comes by message, and what a guest asked for opens', async ({page, world}) => {
  await openApp(page);
  await page.getByRole('tab', {name: 'Account'}).waitFor();
  await world.send({kind: 'link', url: 'https://movaro.app/?route=Favourites'});
  await askForCode(page, '55000102');
  await page.getByLabel('Enter the code').waitFor();
  await world.send({kind: 'sms', text: '123456 is your code.'});

  await expect(page.getByRole('button', {name: /^Fresh Basket/}).first()).toBeVisible();
  const checks = (await world.requests()).filter(({path}) => path.includes('otp/verification'));
  expect(checks).toHaveLength(1);
});

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({locale: language});

    test('a new customer registers with an invitation', async ({page, world}) => {
      const texts = TEXTS[language];
      const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);
      await openApp(page);
      await openAccount(page, texts);
      await page.getByRole('button', {name: texts.signIn}).click();
      // Whoever looks up the rest of a number touches the field again, behind what stands there.
      const number = page.getByLabel(texts.number);
      await number.fill('6600');
      await number.click({position: {x: language === 'ar' ? 10 : 75, y: 10}});
      await page.keyboard.type('1234');
      await page.getByRole('button', {name: texts.next}).click();
      await page.getByLabel(texts.code).fill('١٢٣٤٥٦');

      await page.getByLabel(say('First name', 'الاسم الأول')).fill('Lina');
      await page.getByLabel(say('Last name', 'اسم العائلة')).fill('Darwish');
      await page.getByRole('button', {name: say('Date of birth', 'تاريخ الميلاد')}).click();
      await page.getByText('1994', {exact: true}).click();
      await page.getByRole('button', {name: say('Done', 'تم'), exact: true}).click();
      await page.getByRole('button', {name: say('Gender', 'الجنس'), exact: true}).click();
      await page.getByRole('radio', {name: say('Female', 'أنثى')}).click();
      await page.getByLabel(say('Code of a friend', 'رمز صديقك')).fill('R102');
      await page.getByRole('button', {name: say('Create account', 'إنشاء حساب')}).click();

      await expect(page.getByText('Lina Darwish')).toBeVisible();
      const [sent] = (await world.requests()).filter(({path}) => path.endsWith('v4/registration'));
      expect(sent?.fields).toMatchObject({
        mobile_number: '66001234',
        date_of_birth: '1994-01-01',
        gender: 2,
        referral_code: 'R102',
      });
    });
  });
}
