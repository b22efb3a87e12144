import {openApp} from './steps';
import {expect, test} from './world';

const MENU = '/?vendor_id=1001&platform_id=1';

for (const direction of ['ltr', 'rtl']) {
  test(`a dish with options is added, edited, and there after a restart (${direction})`, async ({
    page,
    world,
  }) => {
    test.slow();
    const say = (english: string, arabic: string) =>
      new RegExp(`^${direction === 'ltr' ? english : arabic}`);
    const button = (name: RegExp) => page.getByRole('button', {name});
    const dish = say('Pasta of the Day', 'باستا اليوم');
    const total = page.getByTestId('footer_total').last();
    const choose = async (name: RegExp) => {
      await page.getByRole('checkbox', {name}).click();
      await page.getByTestId('add_to_cart_button').click();
    };
    // A restaurant's button leads to the hub.
    const oneMore = button(say('One more: Pasta', 'زيادة واحد: باستا')).last();
    const openCart = async () => {
      await page.getByTestId('open_cart_button').last().click();
      await button(say('View basket', 'عرض السلة')).click();
      // The hub names the same total.
      await oneMore.waitFor();
    };
    await world.change({adverts: []});
    await page.addInitScript(value => localStorage.setItem('layoutDirection', value), direction);

    await openApp(page, MENU);
    await button(dish).first().click();
    // The wish's own field takes the keyboard, and the button that opened it gets it back.
    const wish = button(say('Add: Special Request', 'إضافة: طلب خاص'));
    await wish.click();
    await expect(page.getByRole('dialog').getByRole('textbox')).toBeFocused();
    await page.keyboard.press('Escape');
    await expect(wish).toBeFocused();
    await choose(say('Parmesan', 'بارميزان'));
    await expect(page.getByTestId('open_cart_button').last()).toContainText(/23\.00 .?21\.00/);
    await openCart();
    await expect(total).toHaveText('QAR 21.00');

    await page.getByText(dish).last().click();
    await choose(say('Burrata', 'بوراتا'));
    await expect(total).toHaveText('QAR 26.00');
    await oneMore.click();
    await expect(total).toHaveText('QAR 52.00');

    // The app ends while the cart is open.
    await expect
      .poll(() => page.evaluate(() => localStorage.getItem('persist:multiCart')))
      .toContain('"subtotal\\":52');
    await page.goto(MENU);
    await openCart();
    await expect(total).toHaveText('QAR 52.00');
    await button(say('Your choices', 'اختياراتك')).click();
    await expect(page.getByText(say('Burrata \\(QAR', 'بوراتا \\(QAR'))).toBeVisible();
  });
}
