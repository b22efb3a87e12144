import {homeTab, openApp, signIn} from './steps';
import {expect, test} from './world';

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({
      locale: language,
      permissions: ['geolocation'],
      geolocation: {latitude: 25.2856, longitude: 51.531},
    });
    const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);

    test('a customer opens a gift and has it delivered', async ({page, world}) => {
      test.slow();
      const button = (english: string, arabic: string) =>
        page.getByRole('button', {name: new RegExp(`^${say(english, arabic)}`)}).last();
      await world.change({adverts: [], greeted: [102]});
      await openApp(page);
      await page.getByRole('tab', {name: say('Account', 'حسابي')}).click();
      await button('Sign in', 'تسجيل الدخول').click();
      await signIn(page, 102);
      await homeTab(page).click();

      await button('Your gift is ready', 'هديتك جاهزة').click();
      await button('Box 4', 'الصندوق 4').click();
      // Nothing leads away while the boxes are in play.
      await expect(button('History', 'السجل')).toBeDisabled();
      await page.keyboard.press('Escape');
      await expect(page.getByRole('heading', {name: say('Headphones', 'سماعات رأس')})).toBeVisible({
        timeout: 20_000,
      });

      await button('Choose an address', 'اختر عنواناً').click();
      await page.getByRole('dialog').getByText(say('Home', 'المنزل')).first().click();
      await expect(
        page.getByText(say('Your reward is on its way.', 'جائزتك في طريقها إليك.')),
      ).toBeVisible();
      const sent = (await world.requests()).filter(({path}) => /reward(\/claimed)?$/.test(path));
      expect(sent.reverse()).toMatchObject([
        {fields: {reward_id: 102_004, selected_index: 3}},
        {fields: {reward_id: 102_004, address_id: 1021}},
      ]);

      await button('Back', 'رجوع').click();
      await expect(button('Order and win a gift', 'اطلب واربح هدية')).toHaveAccessibleName(/0\/4/);
    });
  });
}
