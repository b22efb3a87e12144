import {openApp, signIn} from './steps';
import {expect, test} from './world';

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({
      locale: language,
      permissions: ['geolocation'],
      geolocation: {latitude: 25.2897, longitude: 51.5262},
    });

    test('a changed price is refused, then accepted and paid', async ({page, world}) => {
      test.slow();
      const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);
      const button = (english: string, arabic: string) =>
        page.getByRole('button', {name: new RegExp(`^${say(english, arabic)}`)}).last();
      const hotel = say('Old Souq Residence', 'نزل السوق القديم');

      await world.change({adverts: [], greeted: [102]});
      await openApp(page);
      await page.getByRole('tab').last().click();
      await button('Sign in', 'تسجيل الدخول').click();
      await signIn(page);
      await page.getByLabel(/^(Enter the code|أدخل الرمز)$/).waitFor({state: 'hidden'});
      await world.send({kind: 'link', url: 'https://movaro.app/?route=BottomHotel'});

      await button('Where to', 'إلى أين').click();
      await page.getByPlaceholder(say('City, area', 'مدينة أو منطقة')).fill(say('old s', 'السوق'));
      await button('Old Souq', 'السوق القديم').click();
      await button('Rooms and guests', 'الغرف والنزلاء').click();
      await button('Add a room', 'إضافة غرفة').click();
      await button('Done', 'تم').click();
      await button('Search', 'بحث').click();
      await page.getByPlaceholder(say('Name of a hotel', 'اسم الفندق')).fill(hotel);
      await page
        .getByRole('button', {name: new RegExp(`^${hotel}[,،] `)})
        .last()
        .click();

      const chooseRoom = async () => {
        await button('See rooms', 'عرض الغرف').click();
        await page
          .getByRole('button', {name: new RegExp(`^${say('Select', 'اختيار')}: `)})
          .first()
          .click();
        for (const name of [/^(Name in English|الاسم بالإنجليزية)/, /^(Surname|اسم العائلة)/]) {
          await page.getByLabel(name).last().waitFor();
          for (const field of await page.getByLabel(name).all()) {
            await field.fill('Noor');
          }
        }
        await button('Continue', 'متابعة').click();
      };
      await chooseRoom();
      await button('Cancel', 'إلغاء').click();
      await chooseRoom();
      await button('Continue to checkout', 'المتابعة إلى الدفع').click();
      await page.getByRole('radio', {name: /1111/}).click();
      await page.getByTestId('pay_button').click();
      await page.getByText(say('Booking confirmed', 'تم تأكيد الحجز')).last().waitFor();

      const booked = (await world.requests()).filter(({path}) => path.endsWith('/3004/book'));
      expect(booked).toHaveLength(1);
      expect(booked[0]?.fields.rooms).toHaveLength(2);

      // The paid checkout is left behind.
      await page.goBack();
      await expect(page.getByTestId('pay_button')).toHaveCount(0);
      await expect(page.getByRole('tab').first()).toBeVisible();
    });
  });
}
