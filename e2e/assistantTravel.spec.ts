import type {Page} from '@playwright/test';

import {DESKTOP} from './hand';
import {hideRibbon, openApp, SELLS_EXTRAS, signIn} from './steps';
import {expect, test} from './world';

test.beforeEach(async ({page, world}) => {
  test.setTimeout(180_000);
  await world.change({adverts: [], greeted: [102]});
  await openApp(page, '/?route=MovaroAIModal');
  await signIn(page);
  await hideRibbon(page);
});

async function ask(page: Page, question: string) {
  await page.getByRole('textbox', {name: /^(Ask for anything|اطلب أي شيء)/}).fill(question);
  await page.getByRole('button', {name: /^(Send|أرسل|إرسال) ?/}).click();
}

for (const language of ['en', 'ar'] as const) {
  test.describe(language, () => {
    test.use({locale: language});
    const say = (english: string, arabic: string) => (language === 'ar' ? arabic : english);

    test('a hotel is found, booked and paid over the chat', async ({page, world}) => {
      const button = (english: string, arabic: string) =>
        page.getByRole('button', {name: new RegExp(`^${say(english, arabic)}`)});
      await ask(page, say('a hotel in Lagoon for the weekend', 'فندق في البحيرة'));
      await button('Sandbar Resort', 'منتجع الرمال').last().click();
      await button('See rooms', 'عرض الغرف').last().click();
      await button('Select: ', 'اختيار: ').first().click();
      for (const name of [/^(Name in English|الاسم بالإنجليزية)/, /^(Surname|اسم العائلة)/]) {
        await page.getByLabel(name).last().fill('Noor');
      }
      await button('Continue', 'متابعة').last().click();
      await page.getByRole('radio', {name: /1111/}).click();
      await page.getByTestId('pay_button').click();
      await page.getByText(say('Booking confirmed', 'تم تأكيد الحجز')).last().waitFor();
      const booked = (await world.requests()).filter(({path}) => path.endsWith('/3019/book'));
      expect(booked).toHaveLength(1);

      await page.goBack();
      await expect(button('Sandbar Resort', 'منتجع الرمال').last()).toBeInViewport();
    });
  });
}

test('a flight of an answer is booked over the chat', async ({page, world}) => {
  const button = (name: string) => page.getByRole('button', {name: new RegExp(`^${name}`, 'i')});
  await ask(page, 'flights to Cairo and back');
  const cards = page.getByTestId('flight_list_scroll_horizontal').getByRole('button');
  const card = cards.filter({hasText: SELLS_EXTRAS}).first();
  await card.click();
  await button('Select this fare').first().click();
  await button('Adult 1').last().click();
  await button('Fill in my details').last().click();
  await page.getByLabel('Passport number', {exact: true}).last().fill('P1234567');
  await button('Passport expiry').last().click();
  const year = String(new Date().getFullYear() + 2);
  await page.getByRole('slider').last().getByText(year, {exact: true}).click();
  for (const name of ['Done', 'Save', 'Confirm', 'Continue']) {
    await button(name).last().click();
  }
  await page.getByRole('heading', {name: 'Contact details'}).waitFor();
  await button('Continue').last().click();
  await page.getByRole('dialog', {name: 'Add to your flight'}).waitFor();
  await button('Continue').last().click();
  await page.getByRole('radio', {name: /1111/}).click();
  await page.getByTestId('pay_button').click();
  await button('Download the e-ticket').last().click();
  await page.getByRole('heading', {name: 'My bookings'}).waitFor();

  const booked = (await world.requests()).filter(({path}) => path.endsWith('flights/booking'));
  expect(booked).toHaveLength(1);
  expect(booked[0]?.fields).toMatchObject({ai_assistant_used: true});
  await button('Go back').last().click();
  await expect(card).toBeInViewport();
});

test.describe('pressed with a mouse', () => {
  // Older browsers misplace the click that a test's touch makes in a page without the app's origin.
  test.use(DESKTOP);

  test('buttons of a page lead on, and the page itself steers nothing', async ({page}) => {
    await ask(page, 'quick help');
    const card = page.frameLocator('iframe[title="Page of the assistant"]');
    // It shows whole, with the line that came last, which is a button too.
    await expect(card.getByText('Basket again')).toBeInViewport({ratio: 1});

    const frame = page.frames().at(-1)!;
    await frame.evaluate(() => {
      const onClick = '{"navigation":"Common","screen":"Cart"}';
      const click = JSON.stringify({type: 'onClick', onClick});
      const app = parent;
      app.postMessage(click, '*');
      document.querySelector<HTMLElement>('[data-onclick]')?.click();
      // Nor does it learn from the app's own script how to speak to the app.
      const tap = {type: 'click', isTrusted: true, preventDefault() {}, stopPropagation() {}};
      EventTarget.prototype.addEventListener = function (_type, listener) {
        (listener as (event: object) => void)({...tap, target: this, currentTarget: this});
      };
      const postMessage = (said: string) => app.postMessage(said.replace(/\d+$/, click), '*');
      Object.defineProperty(window, 'parent', {value: {postMessage}});
      Object.assign(window, {String: () => click});
      document.body.append(document.createElement('i'));
      dispatchEvent(new Event('load'));
    });
    const site = page.waitForEvent('popup');
    await card.getByText('About us').click();
    expect((await site).url()).toContain('/site/en/about-us');
    const basket = page.getByRole('heading', {name: /basket/i});
    await expect(basket).toHaveCount(0);

    await card.getByText('Basket again').click();
    await page
      .getByRole('heading', {name: /basket/i})
      .last()
      .waitFor();
    await page.goBack();
    await expect(card.getByText('My basket')).toBeInViewport();

    // A page that goes elsewhere by itself is brought back.
    await frame.evaluate(() => location.assign('about:blank')).catch(() => {});
    await expect(card.getByText('My basket')).toBeInViewport();
  });

  test('a text that an answer brings to a screen runs nothing', async ({page}) => {
    await ask(page, 'quick help');
    const line = page.frameLocator('iframe[title="Page of the assistant"]').getByText('My basket');
    // The first sign is no space to a browser.
    const source = `\u00a0<!doctype html><script>top.document.body.remove()</script>
      <nav>Way around the site</nav><p>Rules of the house</p><iframe src="/?route=Basket"></iframe>`;
    await line.evaluate(
      (element, wish) => element.setAttribute('data-onclick', JSON.stringify(wish)),
      {navigation: 'Settings', screen: 'TermsAndConditions', params: {source}},
    );
    const nested = page.waitForEvent('framenavigated', frame => frame.url().includes('Basket'));
    await line.click();
    const text = page.frameLocator('iframe[title="page"]');
    await expect(text.getByText('Rules of the house')).toBeVisible();
    await expect(text.getByText('Way around the site')).toBeHidden();
    // Nor does the app start inside it.
    const app = await nested;
    await app.waitForLoadState();
    expect(await app.locator('#root').count()).toBe(0);
  });
});
