import {hideRibbon, openApp, signIn} from './steps';
import {expect, test} from './world';

const CHAT = '/?route=MovaroAIModal';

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
      await openApp(page, CHAT);
      await signIn(page);
      await hideRibbon(page);
      const button = (english: string, arabic: string) =>
        page.getByRole('button', {name: new RegExp(`^${say(english, arabic)}`)}).last();
      const ask = async (question: string) => {
        await page.getByLabel(say('Ask for anything', 'اطلب أي شيء')).fill(question);
        await button('Send', 'إرسال').click();
      };

      await ask(say('add two burgers', 'أضف اثنين برجر'));
      await expect(button('Basket\\D+2$', 'السلة\\D+2$')).toBeVisible();
      await ask(say('make it three', 'اجعلها ثلاثة'));
      await expect(button('Basket\\D+3$', 'السلة\\D+3$')).toBeVisible();

      // Neither a new start nor a new conversation repeats what was done.
      await page.goto(CHAT);
      await hideRibbon(page);
      const lastWords = say('take me to checkout', 'خذني إلى الدفع');
      await ask(lastWords);
      await button('Checkout', 'إتمام الطلب').click();
      await page.getByRole('radio', {name: /1111/}).click();
      await button('Place Order', 'تأكيد الطلب').click();
      await button('Track Order', 'تتبّع الطلب').click();

      await page.getByTestId('previous_page_button').last().click();
      await expect(page.getByText(lastWords)).toBeVisible();
      const orders = (await world.requests()).filter(({path}) => path.endsWith('orders/add'));
      expect(orders).toMatchObject([{status: 200, fields: {ai_assistant_used: true}}]);
    });
  });
}

test('a question whose connection is cut goes out once, and has one answer', async ({
  page,
  world,
}) => {
  await openApp(page, CHAT);
  await signIn(page);
  await hideRibbon(page);
  await page.getByLabel('Ask for anything').fill('help');
  await page.getByRole('button', {name: 'Send the message'}).click();
  await world.fail({path: 'assistant/socket', answer: 'none', times: 1});
  await expect(page.getByText(/^I understand these phrases/)).toHaveCount(1);
  await expect(page.getByRole('button', {name: 'Copy the answer'})).toHaveCount(1);
  await expect(page.getByText('help', {exact: true})).toHaveCount(1);
});
