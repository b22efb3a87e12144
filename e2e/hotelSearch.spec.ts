import {openApp} from './steps';
import {expect, test} from './world';

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({
      locale: language,
      permissions: ['geolocation'],
      geolocation: {latitude: 25.2897, longitude: 51.5262},
    });
    const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);

    test('a family finds two rooms on the map', async ({page, world}) => {
      test.slow();
      const button = (english: string, arabic: string) =>
        page.getByRole('button', {name: new RegExp(`^${say(english, arabic)}`)}).last();
      const days = page.getByRole('dialog').getByRole('checkbox', {disabled: false});

      await world.change({adverts: []});
      await openApp(page);
      await page.getByRole('tab').first().waitFor();
      await world.send({kind: 'link', url: 'https://movaro.app/?route=BottomHotel'});

      await button('Where to', 'إلى أين').click();
      await page.getByPlaceholder(say('City, area', 'مدينة أو منطقة')).fill(say('old s', 'السوق'));
      await button('Old Souq', 'السوق القديم').click();
      await button('Check-in', 'الوصول').click();
      await days.nth(3).click();
      await days.nth(5).click();
      await button('Done', 'تم').click();
      await button('Rooms and guests', 'الغرف والنزلاء').click();
      await button('One more: Children', 'زيادة: الأطفال').click();
      await page.getByRole('radio', {name: '7', exact: true}).click();
      await button('Add a room', 'إضافة غرفة').click();
      await button('Done', 'تم').click();
      await button('Search', 'بحث').click();

      await button('Stars', 'النجوم').click();
      await page.getByRole('checkbox', {name: /5/}).click();
      await button('Apply', 'تطبيق').click();
      await page.getByText(say('Hotels found: 9', 'عدد الفنادق: 9')).waitFor();
      const hotel = say('Dune Pavilion', 'جناح الكثبان');
      const price = /QAR\s[\d,]+$/;
      const priced = new RegExp(`^${hotel}[,،] `);
      const listed = page.getByRole('button', {name: priced}).last();
      const [total = ''] = price.exec((await listed.innerText()).trim()) ?? [];
      expect(total).not.toBe('');

      await button('Map', 'الخريطة').click();
      const pin = page.getByRole('button', {name: priced});
      await expect(pin).toContainText(total);
      await pin.click();
      await page.getByRole('button', {name: hotel, exact: true}).last().click();
      await page.getByRole('heading', {name: hotel}).last().waitFor();

      const [search] = (await world.requests()).filter(({path}) =>
        path.endsWith('bookings/search'),
      );
      expect(search?.fields).toMatchObject({
        category: ['5'],
        occupancies: [
          {numOfRoom: 1, numOfAdults: 1, numOfChildren: 1, childAges: [7]},
          {numOfRoom: 1, numOfAdults: 1, numOfChildren: 0, childAges: []},
        ],
      });
    });
  });
}
