import {openApp, signIn} from './steps';
import {expect, test} from './world';

const TEXTS = {
  en: {
    account: 'Account',
    signIn: 'Sign in',
    searching: 'Finding your driver',
    coming: 'Your driver is coming',
    arriving: /^Arriving in/,
    car: 'Your car',
    here: 'Your driver is here',
    onTheWay: 'On the way',
    dropOff: /^Drop-off in/,
    pay: 'Please pay your driver',
    completed: 'Ride completed',
    stars: 'How was your ride?',
  },
  ar: {
    account: 'حسابي',
    signIn: 'تسجيل الدخول',
    searching: 'نبحث عن سائق',
    coming: 'السائق في الطريق إليك',
    arriving: /^يصل خلال/,
    car: 'سيارتك',
    here: 'وصل السائق',
    onTheWay: 'في الطريق',
    dropOff: /^الوصول خلال/,
    pay: 'يرجى الدفع للسائق',
    completed: 'اكتمل المشوار',
    stars: 'كيف كان مشوارك؟',
  },
};

const TRIP = {
  id: '7100',
  customer_id: 102,
  driver_id: 'd3',
  pickUp: {latitude: 25.2856, longitude: 51.531},
  dropOff: {latitude: 25.3877, longitude: 51.5215},
  fare: 32.5,
  payment_method: 'cash',
  cancelled: null,
};

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({
      locale: language,
      permissions: ['geolocation'],
      geolocation: {latitude: 25.2856, longitude: 51.531},
    });
    const texts = TEXTS[language];

    test('a trip follows by itself to its end, through a tunnel and a new start', async ({
      page,
      world,
    }) => {
      test.slow();
      const title = (name: string) => page.getByRole('heading', {name, exact: true});
      const openFromHome = async () => {
        await page.getByRole('tab').first().click();
        await page.getByTestId('go_to_track_button').first().click();
      };
      await world.clock({running: false});
      await world.change({
        adverts: [],
        greeted: [102],
        trips: {7100: {...TRIP, requested_at: Date.now()}},
      });
      await openApp(page);
      await page.getByRole('tab', {name: texts.account}).click();
      await page.getByRole('button', {name: texts.signIn}).first().click();
      await signIn(page);
      await openFromHome();
      await expect(title(texts.searching)).toBeVisible();

      await world.clock({advance_s: 20});
      await expect(title(texts.coming)).toBeVisible();
      await expect(page.getByText(texts.arriving).last()).toBeVisible();
      const car = page.getByLabel(texts.car, {exact: true});
      const place = () => car.boundingBox();
      await expect(car).toBeVisible();
      const before = await place();
      await world.clock({advance_s: 20});
      await expect.poll(place).not.toEqual(before);
      await expect
        .poll(async () =>
          (await world.requests()).some(({fields}) =>
            String(fields.query).includes('SendCustomerLocation'),
          ),
        )
        .toBe(true);
      await world.clock({advance_s: 25});
      await expect(title(texts.here)).toBeVisible();

      await page.reload();
      await world.clock({advance_s: 25});
      await openFromHome();
      await expect(title(texts.onTheWay)).toBeVisible();
      await expect(page.getByText(texts.dropOff).last()).toBeVisible();
      await expect(car).toBeVisible();

      // In the tunnel every connection dies, and nobody tells.
      await world.fail({path: 'live/realtime', answer: 'silence', times: 0});
      await world.fail({path: `trip/${TRIP.id}`, answer: 'none', times: 1});
      await world.clock({advance_s: 108});
      await expect(page.getByText(texts.pay)).toBeVisible({timeout: 45_000});
      await world.clock({advance_s: 15});
      await expect(title(texts.completed)).toBeVisible({timeout: 30_000});
      await expect(page.getByText(texts.pay)).toBeHidden();
      await expect(page.getByText(texts.stars)).toBeVisible();
    });
  });
}
