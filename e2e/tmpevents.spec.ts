import {openApp, signIn} from './steps';
import {test} from './world';

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({locale: language});
    test('look', async ({page, world}) => {
      let step = 0;
      const shot = async () => {
        await page.waitForTimeout(900);
        await page.screenshot({path: `/tmp/ev/${language}-${String(step++).padStart(2, '0')}.png`});
      };
      const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);
      const button = (english: string, arabic: string) =>
        page.getByRole('button', {name: new RegExp(`^${say(english, arabic)}`)}).last();
      await world.change({adverts: [], greeted: [102]});
      await openApp(page);
      await page.getByRole('tab').last().click();
      await button('Sign in', 'تسجيل الدخول').click();
      await signIn(page);
      await page.getByLabel(/^(Enter the code|أدخل الرمز)$/).waitFor({state: 'hidden'});
      await world.send({kind: 'link', url: `https://movaro.app/?service_type=9&event_slug=${process.env.SLUG ?? 'winter-fair-4002'}`});
      await page.waitForTimeout(3000);
      await shot();
      await button('Buy', 'شراء').click();
      await page.waitForTimeout(1500);
      await shot();
      const more = (english: string, arabic: string) =>
        button('One more: ' + english, 'زيادة واحد: ' + arabic);
      await more('Regular', 'عادية').click();
      await page.waitForTimeout(1500);
      await more('Parking', 'موقف سيارة').click();
      await page.waitForTimeout(1500);
      await shot();
      await button('Continue', 'متابعة').click();
      await page.waitForTimeout(1500);
      const me = page.getByRole('button', {name: say("It's me", 'هذا أنا')});
      const count = await me.count();
      for (let index = 0; index < count; index += 1) {
        await me.nth(index).click();
      }
      await shot();
      await button('Continue', 'متابعة').click();
      await page.waitForTimeout(3000);
      await shot();
      await page.mouse.move(190, 500);
      await page.mouse.wheel(0, 600);
      await shot();
      await page.mouse.wheel(0, 1600);
      await shot();
      await page.getByRole('radio', {name: /1111/}).click();
      await page.getByTestId('pay_button').click();
      await page.waitForTimeout(6000);
      await shot();
      await page.keyboard.press('Escape');
      await page.waitForTimeout(1000);
      await shot();
      await page.mouse.wheel(0, 1600);
      await shot();
    });
  });
}
