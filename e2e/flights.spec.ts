import {homeTab, openApp, SELLS_EXTRAS, signIn} from './steps';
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
      await world.send({
        kind: 'link',
        url: 'https://movaro.app/?route=HospitalityNavigator&service_type=14',
      });
      await signIn(page);

      // The trip starts at the nearest airport; the questions follow one another.
      await page.getByRole('tab', {name: say('Flights', 'الرحلات'), exact: true}).click();
      await expect(button('From', 'من')).toContainText('VDV');
      await button('London', 'لندن').click();
      await page.getByRole('checkbox', {disabled: false}).nth(3).click();
      await button('Done', 'تم').click();
      await button('Done', 'تم').click();
      await button('Search flights', 'ابحث عن رحلات').click();
      await offers.first().hover();
      await page.mouse.wheel(0, 1500);

      // Another order begins at its first flight. The fourth of the day has lost its first fare.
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

    test('a family books a return flight with a bag and a meal, and gets its ticket', async ({
      page,
      world,
    }) => {
      test.slow();
      const button = (english: string, arabic: string) =>
        page.getByRole('button', {name: new RegExp(`^${say(english, arabic)}`)});
      const press = (english: string, arabic: string) => button(english, arabic).last().click();
      const field = (english: string, arabic: string) =>
        page.getByLabel(say(english, arabic), {exact: true}).last();
      const year = (years: number) =>
        page
          .getByRole('slider')
          .last()
          .getByText(String(new Date().getFullYear() + years), {exact: true});

      await world.change({adverts: [], greeted: [102]});
      await openApp(page);
      await homeTab(page).waitFor();
      await world.send({kind: 'link', url: 'https://movaro.app/?route=HospitalitySearchScreen'});
      await signIn(page);
      await page.getByRole('tab', {name: say('Flights', 'الرحلات'), exact: true}).click();
      await page.getByRole('radio', {name: say('Return', 'ذهاب وعودة'), exact: true}).click();
      await press('Cairo', 'القاهرة');
      const days = page.getByRole('checkbox', {disabled: false});
      await days.nth(3).click();
      await days.nth(8).click();
      await press('Done', 'تم');
      await press('One more: Adults', 'زيادة: البالغون');
      await press('One more: Infants', 'زيادة: الرضّع');
      await press('Done', 'تم');
      await press('Search flights', 'ابحث عن رحلات');
      const offers = page.getByTestId('flight_results').getByRole('button', {name: /QAR/});
      await offers.filter({hasText: SELLS_EXTRAS}).first().click();
      await button('Select this fare', 'اختر هذا السعر').first().click();

      for (const [english, arabic, name] of [
        ['Adult 1', 'بالغ 1', 'Omar'],
        ['Adult 2', 'بالغ 2', 'Sami'],
        ['Infant 1', 'رضيع 1', 'Noor'],
      ] as const) {
        await press(english, arabic);
        await press('Title', 'اللقب');
        await page.getByRole('dialog').getByRole('radio').first().click();
        await page
          .getByRole('radio', {name: say('Male', 'ذكر'), exact: true})
          .last()
          .click();
        await field('First name', 'الاسم الأول بالإنجليزية').fill(name);
        await field('Last name', 'اسم العائلة بالإنجليزية').fill('Saleh');
        await press('Date of birth', 'تاريخ الميلاد');
        if (name === 'Noor') {
          await year(0).click();
        }
        await press('Done', 'تم');
        await field('Passport number', 'رقم الجواز').fill('P1234567');
        await press('Passport expiry', 'تاريخ انتهاء');
        await year(2).click();
        await press('Done', 'تم');
        await press('Save', 'حفظ');
        await press('Confirm', 'تأكيد');
      }
      await press('Continue', 'متابعة');
      await page.getByRole('heading', {name: say('Contact details', 'بيانات التواصل')}).waitFor();
      await press('Continue', 'متابعة');

      // The first "Continue" leads to the way back, the second one on.
      await press('Add: Extra baggage', 'إضافة: أمتعة إضافية');
      await button('Checked bag', 'حقيبة مسجّلة').first().click();
      await page.getByRole('main').last().getByRole('radio').last().click();
      await press('Continue', 'متابعة');
      await press('Continue', 'متابعة');
      await press('Yes, choose a meal', 'نعم، اختر وجبة');
      await button('Select meal', 'اختر الوجبة').first().click();
      await page.getByRole('main').last().getByRole('radio').last().click();
      await press('Continue', 'متابعة');
      await press('Continue', 'متابعة');

      await page.getByRole('radio', {name: say('Debit card', 'بطاقة خصم مباشر')}).click();
      await page.getByTestId('pay_button').click();
      const bank = page.frameLocator('iframe');
      await bank.getByRole('button', {name: say('Pay', 'ادفع'), exact: true}).click();
      const ticket = page.waitForEvent('download');
      await press('Download the e-ticket', 'تحميل التذكرة');
      expect((await ticket).suggestedFilename()).toMatch(/^e-ticket-.+\.pdf$/);

      const booked = (await world.requests()).filter(({path}) => path.endsWith('flights/booking'));
      expect(booked).toHaveLength(1);
      expect(booked[0]?.fields.passengers).toHaveLength(3);
    });
  });
}
