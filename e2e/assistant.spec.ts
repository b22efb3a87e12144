import {openApp, signIn} from './steps';
import {expect, test} from './world';

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({locale: language});
    const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);

    test('two burgers are asked for, changed and paid without leaving the assistant', async ({
      page,
      world,
    }) => {
      test.slow();
      await world.change({adverts: [], greeted: [102]});
      await openApp(page, '/?route=MovaroAIModal');
      await signIn(page);
      const button = (english: string, arabic: string) =>
        page.getByRole('button', {name: new RegExp(`^${say(english, arabic)}`)}).last();
      const ask = async (question: string) => {
        await page.getByLabel(say('Ask for anything', 'اطلب أي شيء')).fill(question);
        await button('Send the message', 'إرسال الرسالة').click();
        // One question is one row, and so is its answer.
        await expect(page.getByText(question, {exact: true})).toHaveCount(1);
        await expect(button('Stop the answer', 'إيقاف الإجابة')).toBeHidden();
      };

      await ask(say('add two burgers', 'أضف اثنين برجر'));
      await expect(button('Basket, 2', 'السلة, 2')).toBeVisible();
      await ask(say('make it three', 'اجعلها ثلاثة'));
      await button('Basket, 3', 'السلة, 3').click();
      await button('Checkout', 'إتمام الطلب').click();
      await page.getByRole('radio', {name: /1111/}).click();
      await button('Place Order', 'تأكيد الطلب').click();
      await button('Track Order', 'تتبّع الطلب').click();

      await page.getByRole('button', {name: 'previous_page_button'}).last().click();
      await expect(page.getByText(say('make it three', 'اجعلها ثلاثة'))).toBeVisible();
      await expect(button('Basket', 'السلة')).toHaveCount(0);
      const orders = (await world.requests()).filter(({path}) => path.endsWith('orders/add'));
      expect(orders).toMatchObject([{status: 200, fields: {ai_assistant_used: true}}]);
    });
  });
}

test('a question whose connection is cut goes out once, and has one answer', async ({
  page,
  world,
}) => {
  await openApp(page, '/?route=MovaroAIModal');
  await signIn(page);
  await page.getByLabel('Ask for anything').fill('help');
  await page.getByRole('button', {name: 'Send the message'}).click();
  await world.fail({path: 'assistant/socket', answer: 'none', times: 1});
  await expect(page.getByText(/^I understand these phrases/)).toHaveCount(1);
  await expect(page.getByRole('button', {name: 'Copy the answer'})).toHaveCount(1);
  await expect(page.getByText('help', {exact: true})).toHaveCount(1);
});
