import {homeTab, openApp} from './steps';
import {expect, test} from './world';

test('a newcomer chooses a language, shares the location and reaches home', async ({page}) => {
  await page.goto('/');
  await page.getByRole('button', {name: 'English'}).click();
  await page.getByRole('button', {name: 'Share Location'}).click();
  await page.getByRole('button', {name: 'Skip'}).click();

  await expect(homeTab(page)).toBeVisible();
});

test('an Arabic newcomer sees the whole app mirrored, and it stays so', async ({page, world}) => {
  await world.change({adverts: []});

  await page.goto('/');
  await page.getByRole('button', {name: 'عربي'}).click();
  await page.getByRole('heading', {name: 'ما اللغة التي تفضلها؟'}).waitFor();
  await page.getByRole('button', {name: 'عربي'}).click();
  await page.getByRole('button', {name: 'مشاركة الموقع'}).click();
  await homeTab(page).waitFor();
  await page.reload();

  const first = await homeTab(page).boundingBox();
  expect(first!.x).toBeGreaterThan(195);
  const [sent] = (await world.requests()).filter(({path}) => path.endsWith('bootstrap'));
  expect(sent?.fields.language_id).toBe(1);
});

test.describe('a start with trouble', () => {
  test.beforeEach(({world}) => world.change({adverts: []}));

  for (const [trouble, fault] of [
    ['no configuration', {path: 'public/app/config', status: 500}],
    ['no texts', {path: 'public/app/language', answer: 'garbage'}],
    ['no customer record', {path: 'customer/splash/profile-pack', answer: 'none'}],
    ['no names for places', {path: 'geocode/json', status: 500}],
  ] as const) {
    test(`${trouble}: home opens all the same`, async ({page, world}) => {
      await world.fail({...fault, times: 'always'});
      await openApp(page);
      await expect(homeTab(page)).toBeVisible();
    });
  }

  for (const [trouble, fault] of [
    ['refuses', {status: 503}],
    ['breaks off', {answer: 'none'}],
    ['answers rubbish', {answer: 'garbage'}],
  ] as const) {
    test(`the back end ${trouble}: the customer tries again`, async ({page, world}) => {
      await world.fail({path: 'customer/splash/bootstrap', ...fault});
      await openApp(page);
      await page.getByRole('button', {name: 'Try again'}).click();
      await expect(homeTab(page)).toBeVisible();
    });
  }

  for (const [trouble, fault] of [
    ['their configuration hangs', {path: 'customer/landing/config', times: 'always'}],
    ['the first question for them hangs', {path: 'public/landing'}],
  ] as const) {
    test(`home's rows come although ${trouble}`, async ({page, world}) => {
      const row = page.getByTestId('home_row').first();
      await openApp(page);
      await row.waitFor();
      await world.fail({...fault, answer: 'silence'});
      await page.reload();
      await expect(row).toBeVisible();
    });
  }

  test('no area is known for the place: the customer points at one on the map', async ({
    page,
    world,
  }) => {
    await world.fail({path: 'customer/location/nearst', status: 500});
    await openApp(page);
    await expect(page.getByRole('region', {name: 'Map'})).toBeVisible();
  });

  test('the location is refused: the customer points at one on the map', async ({
    context,
    page,
  }) => {
    await context.clearPermissions();
    await openApp(page);
    await expect(page.getByRole('region', {name: 'Map'})).toBeVisible();
  });

  test('stored records are damaged: the app heals them', async ({page}) => {
    await page.addInitScript(() => {
      for (const key of ['DeliveryDetails', 'initialInfo', 'persist:app', '@languageKeys']) {
        localStorage.setItem(key, '{damaged');
      }
    });
    await openApp(page);
    await expect(homeTab(page)).toBeVisible();
  });
});
