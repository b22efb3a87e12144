import {homeTab, openApp, signIn} from './steps';
import {expect, test} from './world';

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({locale: language});
    const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);

    test('a fare that has gone leaves the others, and a changed search brings others', async ({
      page,
      world,
    }) => {
      test.slow();
      const button = (english: string, arabic: string) =>
        page.getByRole('button', {name: new RegExp(`^${say(english, arabic)}`)}).last();
      const offers = page.getByTestId('flight_results').getByRole('button', {name: /QAR/});
      const searches = async () =>
        (await world.requests()).filter(({path}) => path.endsWith('flights/search'));

      await world.change({adverts: [], greeted: [102]});
      await openApp(page);
      await homeTab(page).waitFor();
      await world.send({kind: 'link', url: 'https://movaro.app/?route=HospitalitySearchScreen'});
      await signIn(page);

      // The trip starts at the nearest airport; the questions follow one another.
      await page.getByRole('tab', {name: say('Flights', 'الرحلات'), exact: true}).click();
      await expect(button('From', 'من')).toContainText('VDV');
      await button('London', 'لندن').click();
      await page.getByRole('checkbox', {disabled: false}).nth(3).click();
      await button('Done', 'تم').click();
      await button('Done', 'تم').click();
      await button('Search flights', 'ابحث عن رحلات').click();
      await offers.first().waitFor();

      // The fourth flight of the day has lost its first fare.
      await button('Sort by', 'ترتيب حسب').click();
      await page.getByRole('radio', {name: say('Earliest', 'الإقلاع الأبكر')}).click();
      await button('Apply', 'تطبيق').click();
      await expect(offers.nth(3)).toContainText(/01:(1\d|2\d|30)/);
      await offers.nth(3).click();
      const fares = page.getByRole('button', {name: say('Select this fare', 'اختر هذا السعر')});
      await fares.first().click();
      await button('OK', 'حسناً').click();
      await fares.nth(1).click();
      await page.getByRole('heading', {name: say('Passengers', 'المسافرون')}).waitFor();

      await page.goBack();
      await button('Change your search', 'تعديل البحث').click();
      await button('To', 'إلى').click();
      await button('Cairo', 'القاهرة').click();
      await button('Cairo International', 'مطار القاهرة').click();
      await button('Search again', 'ابحث من جديد').click();
      await expect(offers.first()).toContainText('CAI');
      const [latest] = await searches();
      expect(latest?.fields).toMatchObject({
        flight_info: [{origin: 'VDV', destination: 'CAI'}],
        route_type: 'oneway',
      });
    });
  });
}
