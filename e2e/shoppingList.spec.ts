import {openApp, signIn, standStill} from './steps';
import {expect, test} from './world';

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({locale: language});
    const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);

    test('from a typed list to a filled basket', async ({page, world}) => {
      test.slow();
      const press = (english: string, arabic: string) =>
        page.getByRole('button', {name: say(english, arabic), exact: true}).click();
      const wares = [say('Bananas', 'موز'), say('Eggs', 'بيض'), say('Tomatoes', 'طماطم')];

      await world.change({adverts: []});
      await openApp(page);
      await page.getByRole('tab').nth(1).click();
      await press('Shopping list', 'قائمة التسوق');
      await press('Type', 'كتابة');
      await signIn(page);
      await press('New shopping list', 'قائمة تسوق جديدة');
      await press('Type', 'كتابة');
      await press('Fresh Basket', 'السلة الطازجة');

      const line = page.getByRole('textbox', {name: say('Product name', 'اسم المنتج')});
      for (const ware of wares) {
        await expect(line).toBeFocused();
        await page.keyboard.type(ware);
        await page.keyboard.press('Enter');
      }
      await press('Find Products', 'ابحث عن المنتجات');
      await standStill(page.getByRole('button', {name: wares[0]}).first());
      for (const ware of wares) {
        const name = new RegExp(`^${say('Add to basket', 'أضف إلى السلة')}, .*${ware}`);
        await page.getByRole('button', {name}).first().click();
      }
      await press('Save shopping list', 'حفظ قائمة التسوق');
      await page.getByLabel(say('List name', 'اسم القائمة')).fill('Breakfast');
      await press('Save', 'حفظ');
      await expect(page.getByRole('heading', {name: 'Breakfast'})).toBeVisible();
      await press('Add all to basket', 'أضف الكل إلى السلة');

      await expect(page.getByRole('heading', {name: 'Breakfast'})).toBeHidden();
      const storedBaskets = () =>
        page.evaluate(() => {
          const {baskets = '{}'} = JSON.parse(
            localStorage.getItem('persist:multiCart') ?? '{}',
          ) as {
            baskets?: string;
          };
          const byId = JSON.parse(baskets) as Record<string, {items: {quantity: number}[]}>;
          return Object.entries(byId).map(([id, {items}]) => [id, items.map(one => one.quantity)]);
        });
      await expect.poll(storedBaskets).toEqual([['5001_5', [1, 1, 1]]]);

      await page.goBack();
      await expect(page.getByRole('heading', {name: 'Breakfast'})).toBeVisible();
      await press('Go back', 'رجوع');
      await page.getByRole('tab', {name: say('My lists', 'قوائمي')}).click();
      await expect(page.getByRole('button', {name: 'Breakfast, 3'})).toBeVisible();
    });
  });
}
