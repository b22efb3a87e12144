import type {Locator, Page} from '@playwright/test';

import {DESKTOP} from './hand';
import {homeTab, openApp, signIn} from './steps';
import {expect, test} from './world';

test.use(DESKTOP);

async function openKit(page: Page, section: string) {
  await openApp(page, '/kit');
  await page.getByText(section, {exact: true}).click();
}

/** Drags with the mouse; a positive distance goes to the left. */
async function drag(view: Locator, distance: number) {
  await view.hover();
  const {x, y, width} = (await view.boundingBox())!;
  const {mouse} = view.page();
  await mouse.move(x + (width + distance) / 2, y + 20);
  await mouse.down();
  await mouse.move(x + (width - distance) / 2, y + 20, {steps: 6});
  await mouse.up();
}

/** Whether a list hides what reaches over its row, such as a rail that runs to the edge. */
const cutsOff = (row: Locator) =>
  row
    .locator('xpath=ancestor::*[ancestor::*[@data-list]]')
    .evaluateAll(boxes =>
      boxes.some(box => /paint|content|strict/.test(getComputedStyle(box).contain)),
    );

for (const [direction, onwards] of [
  ['ltr', 1],
  ['rtl', -1],
] as const) {
  test(`a mouse moves rails and pages, and a long list finds its row (${direction})`, async ({
    page,
  }) => {
    await page.addInitScript(value => localStorage.setItem('layoutDirection', value), direction);
    await openKit(page, 'Lists');

    const rail = page.getByLabel('Rail');
    await drag(rail, 200 * onwards);
    await expect(page.getByText('Card 5')).toBeInViewport();
    // The browser drops a turn of the wheel while the rail still glides.
    await expect(async () => {
      await rail.hover();
      await page.mouse.wheel(2000 * onwards, 0);
      await expect(page.getByText('Card 12')).toBeInViewport({timeout: 1000});
    }).toPass({timeout: 20_000});

    await drag(page.getByLabel('Pages', {exact: true}), -100 * onwards);
    await expect(page.getByText('At page 4')).toBeVisible();
    await expect(page.getByLabel('Pages', {exact: true})).toHaveCSS('scroll-snap-type', /x/);

    for (const layout of ['upright', 'grid', 'sideways']) {
      await page.getByText(layout, {exact: true}).click();
      await expect(page.getByText('Row 2', {exact: true})).toBeVisible();
      expect(await cutsOff(page.getByText('Row 2', {exact: true}))).toBe(false);
      await page.getByRole('button', {name: 'To row 400'}).click();
      await expect(page.getByText('Row 400', {exact: true})).toBeInViewport();
    }
  });
}

test('the wheel moves home, whatever rail lies under the mouse', async ({page}) => {
  await openApp(page);
  // The second row of tiles is a rail.
  const tile = page.getByText('Pharmacy', {exact: true}).first();
  await tile.hover();
  const before = (await tile.boundingBox())!;
  await page.mouse.wheel(0, 120);
  await expect.poll(async () => (await tile.boundingBox())!.y).toBeLessThan(before.y - 60);
  expect((await tile.boundingBox())!.x).toBe(before.x);
});

test('in a wide window the app is a column, also after resizing', async ({page}) => {
  await page.setViewportSize({width: 1400, height: 800});
  await openApp(page);
  const last = page.getByRole('tab').last();
  const span = async () => {
    const [first, end] = [(await homeTab(page).boundingBox())!, (await last.boundingBox())!];
    return end.x + end.width - first.x;
  };
  await last.waitFor();
  await expect.poll(span).toBeLessThan(400);
  await page.setViewportSize({width: 700, height: 600});
  await expect(homeTab(page)).toBeInViewport({ratio: 1});
  await expect(last).toBeInViewport({ratio: 1});
});

test('Back steps through every opened screen and sheet', async ({page}) => {
  await openApp(page);
  await page.getByRole('tab', {name: 'Account'}).click();
  await page.getByRole('button', {name: 'Sign in'}).click();
  await page.getByRole('button', {name: /\+974/}).click();
  await expect(page.getByRole('dialog')).toBeVisible();

  await page.goBack();
  await expect(page.getByRole('dialog')).toBeHidden();
  await page.goBack();
  await expect(page.getByLabel('Mobile number')).toBeHidden();
  await expect(page.getByRole('button', {name: 'Sign in'})).toBeVisible();
});

test('two Backs at once are two steps', async ({page}) => {
  await openApp(page);
  await page.getByRole('tab', {name: 'Account'}).click();
  await page.getByRole('button', {name: 'Sign in'}).click();
  await page.getByRole('button', {name: /\+974/}).click();
  await expect(page.getByRole('dialog')).toBeVisible();

  await page.evaluate(() => history.go(-2));
  await expect(page.getByLabel('Mobile number')).toBeHidden();
  await expect(page.getByRole('button', {name: 'Sign in'})).toBeVisible();
});

test('Back leaves a web page that is still loading, and from home the site', async ({page}) => {
  const before = 'http://elsewhere.test/';
  await page.route(before, route => route.fulfill({contentType: 'text/html', body: 'Elsewhere'}));
  await page.route('**/site/**', () => {});
  await page.goto(before);
  await openApp(page);
  await page.getByRole('tab', {name: 'Account'}).click();
  await page.getByRole('button', {name: 'About us'}).click();
  await page.getByTitle('page', {exact: true}).waitFor();

  await page.evaluate(() => history.back());
  await expect(page.getByTitle('page', {exact: true})).toHaveCount(0);
  await page.evaluate(() => history.back());
  await expect(homeTab(page)).toHaveAttribute('aria-selected', 'true');
  await page.evaluate(() => history.back());
  await expect(page).toHaveURL(before);
});

test('what was opened inside a web page takes no Back after it has closed', async ({page}) => {
  const before = 'http://elsewhere.test/';
  await page.route(before, route => route.fulfill({contentType: 'text/html', body: 'Elsewhere'}));
  const body = '<a href="?more">More</a>';
  await page.route('**/site/**', route => route.fulfill({contentType: 'text/html', body}));
  await page.goto(before);
  await openApp(page);
  await page.getByRole('tab', {name: 'Account'}).click();
  await page.getByRole('button', {name: 'About us'}).click();
  const more = page.frameLocator('iframe').getByRole('link', {name: 'More'});
  // More than there are spare entries.
  for (let count = 0; count < 6; count += 1) {
    await more.click();
  }
  await page.getByRole('button', {name: 'Go back'}).click();
  await expect(page.getByTitle('page', {exact: true})).toHaveCount(0);

  await page.evaluate(() => history.back());
  await expect(homeTab(page)).toHaveAttribute('aria-selected', 'true');
  await page.evaluate(() => history.back());
  await expect(page).toHaveURL(before);
});

test('Enter sends a form', async ({page}) => {
  await openApp(page);
  await page.getByRole('tab', {name: 'Account'}).click();
  await page.getByRole('button', {name: 'Sign in'}).click();
  await page.getByLabel('Mobile number').fill('55000102');
  await page.keyboard.press('Enter');
  await expect(page.getByLabel('Enter the code')).toBeVisible();
});

test('a keyboard sets a date: Tab leads from wheel to wheel, arrows turn them', async ({page}) => {
  await openApp(page);
  await page.getByRole('tab', {name: 'Account'}).click();
  await page.getByRole('button', {name: 'Sign in'}).click();
  await signIn(page);
  await page.getByRole('button', {name: 'Profile: Omar Saleh'}).click();
  await page.getByRole('button', {name: 'Date of birth: 17 May 1987'}).press('Enter');
  const turn = async (name: string, key: string, shown: string) => {
    const wheel = page.getByRole('slider', {name});
    await expect(wheel).toBeFocused();
    await page.keyboard.press(key);
    await expect(wheel).toHaveAttribute('aria-valuetext', shown);
    await page.keyboard.press('Tab');
  };
  await page.getByRole('dialog').getByRole('button', {name: 'Close'}).press('Tab');
  await turn('Day', 'End', '31');
  await turn('Month', 'ArrowDown', 'June');
  await turn('Year', 'PageUp', '1983');
  await page.keyboard.press('Enter');
  // June is shorter.
  await expect(page.getByRole('button', {name: 'Date of birth: 30 June 1983'})).toBeFocused();
});

test('a keyboard is back where it was, and each page is read out as it opens', async ({
  page,
  world,
}) => {
  // What is read out is no part of the page, so that nobody finds its words twice.
  await page.addInitScript(() => {
    // oxlint-disable-next-line typescript/unbound-method -- called with its element below
    const attach = Element.prototype.attachShadow;
    Element.prototype.attachShadow = function () {
      return attach.call(this, {mode: 'open'});
    };
  });
  const said = page.locator('body > [aria-live] p').last();
  const button = (name: string) => page.getByRole('button', {name, exact: true});
  await openApp(page);
  await page.getByRole('tab', {name: 'Account'}).press('Enter');
  await button('About us').press('Enter');
  await expect(said).toHaveText('About us');
  await page.goBack();
  await expect(button('About us')).toBeFocused();
  await expect(said).toHaveText('Account');

  // A button that was busy, and an alert over it.
  await button('Sign in').press('Enter');
  await expect(said).toHaveText('Sign in or join us');
  await page.getByRole('link', {name: 'Terms and conditions'}).press('Enter');
  await expect(said).toHaveText('Terms and conditions');
  await page.goBack();
  await expect(said).toHaveText('Sign in or join us');
  await page.getByLabel('Mobile number').fill('55000102');
  await world.fail({path: 'otp/send', status: 500, message: 'Not now'});
  await button('Continue').press('Enter');
  await expect(page.getByText('Not now')).toBeVisible();
  await page.keyboard.press('Enter');
  // A second press is meant for the alert.
  await page.keyboard.press('Enter');
  await expect(button('Continue')).toBeFocused();
  const sent = (await world.requests()).filter(({path}) => path.endsWith('otp/send'));
  expect(sent).toHaveLength(1);

  // A field would bring up a phone's keyboard.
  await page.getByLabel('Mobile number').press('Enter');
  await expect(page.getByLabel('Enter the code')).toBeFocused();
  await page.goBack();
  await expect(said).toHaveText('Sign in or join us');
  await expect(page.locator(':focus')).toHaveCount(0);

  // A mouse leaves no place.
  await page.goBack();
  await button('About us').click();
  await expect(said).toHaveText('About us');
  await page.goBack();
  await expect(said).toHaveText('Account');
  await expect(page.locator(':focus')).toHaveCount(0);
});

/** As a browser's translator does it: elements of its own in place of the texts, again after each change. */
function translate() {
  const changes = new MutationObserver(() => {
    for (const {childNodes} of document.querySelectorAll('div, span')) {
      for (const text of [...childNodes].filter(node => node instanceof Text)) {
        const font = document.createElement('font');
        font.textContent = text.data;
        text.replaceWith(font);
      }
    }
  });
  addEventListener('load', () => changes.observe(document.body, {childList: true, subtree: true}));
}

test('a page that the browser translates shows the present price', async ({page}) => {
  await page.addInitScript(translate);
  await openApp(page, '/?vendor_id=1001&platform_id=1');
  const add = (name: string) =>
    page
      .getByTestId('vendor_menu')
      .getByRole('button', {name: `Add: ${name}`})
      .click();
  const basket = page.getByTestId('open_cart_button').last();
  await add('Garlic Bread');
  await expect(basket).toContainText('10.00 QAR');
  // Reduced: the price before the discount comes in front of the other one.
  await add('Beef Lasagne');
  await expect(basket).toContainText('45.00 40.00 QAR');
});

test('Space flips a choice, which tells its state', async ({page}) => {
  await openKit(page, 'Forms');
  const box = page.getByRole('checkbox').first();
  const checked = !(await box.isChecked());
  await box.press('Space');
  await expect(box).toBeChecked({checked});
});

test('scripts come compressed and are kept for good; the page is always asked for', async ({
  request,
}) => {
  const start = await request.get('/');
  const [, script] = /<script src="([^"]+)"/.exec(await start.text())!;
  expect(start.headers()['cache-control']).toBe('no-cache');
  expect((await request.get(script!)).headers()).toMatchObject({
    'content-encoding': 'gzip',
    'cache-control': expect.stringContaining('immutable'),
  });
});

test('a page that did not arrive comes with another try, after a release with a new start', async ({
  page,
  faults,
}) => {
  const open = async (name: string) => {
    await page.getByRole('tab', {name: 'Account'}).click();
    await page.getByRole('button', {name}).click();
  };
  const tryAgain = page.getByRole('button', {name: 'Try again'});
  let starts = 0;
  page.on('domcontentloaded', () => (starts += 1));
  await openApp(page);

  await page.route('**/AboutUs-*.js', route => route.abort());
  await open('About us');
  await expect(tryAgain).toBeVisible();
  await page.unroute('**/AboutUs-*.js');
  await tryAgain.click();
  await expect(page.getByTitle('page', {exact: true})).toBeVisible();
  expect(starts).toBe(1);
  await page.getByRole('button', {name: 'Go back'}).click();

  await page.route('**/AuthPhoneLogin-*.js', route => route.fulfill({status: 404}));
  await page.route(/:\d+\/$/, async route => {
    const response = await route.fetch();
    const body = (await response.text()).replace('AuthPhoneLogin-', 'AuthPhoneLogin-2');
    await route.fulfill({response, body});
  });
  await open('Sign in');
  await tryAgain.click();
  await expect.poll(() => starts).toBe(2);
  await expect(homeTab(page)).toBeVisible();

  // A network that asks for a login answers with a page of its own.
  await page.route('**/AboutUs-*.js', route => route.fulfill({body: '<title>Log in</title>'}));
  await open('About us');
  await tryAgain.click();
  await expect.poll(() => starts).toBe(3);
  await page.unroute('**/AboutUs-*.js');
  await open('About us');
  await expect(page.getByTitle('page', {exact: true})).toBeVisible();
  faults.length = 0;
});

test('a page opens although a file that it shares was lost on the way', async ({page, world}) => {
  await world.change({adverts: []});
  await openApp(page);
  const search = page.getByRole('button', {name: 'Search shops'});
  await search.waitFor();
  await page.route(/shared-/, route => route.abort(), {times: 1});
  const lost = page.waitForEvent('requestfailed', request => /shared-/.test(request.url()));
  await search.click();
  await lost;
  await expect(page.getByRole('textbox').last()).toBeVisible();
});

test('a start whose script was lost on the way begins anew', async ({page, world}) => {
  await world.change({adverts: []});
  await page.route(/\/index-\w+\.js/, route => route.abort(), {times: 1});
  await openApp(page);
  await expect(homeTab(page)).toBeVisible();
});

test('a script of somebody else that is blocked interrupts nobody', async ({page}) => {
  const script = 'https://elsewhere.test/measure.js';
  await page.route(script, route => route.abort());
  await page.route(/:\d+\/$/, async route => {
    const response = await route.fetch();
    const tag = `<script src="${script}" defer></script></head>`;
    await route.fulfill({response, body: (await response.text()).replace('</head>', tag)});
  });
  let starts = 0;
  page.on('domcontentloaded', () => (starts += 1));
  const lost = page.waitForEvent('requestfailed', request => request.url() === script);
  await openApp(page);
  await lost;
  await page.waitForTimeout(5000);
  expect(starts).toBe(1);
});

test('a map asks again for its style and its streets', async ({page}) => {
  await page.route(/style\.json/, route => route.abort(), {times: 1});
  await page.route(/town\.geojson/, route => route.abort(), {times: 1});
  const streets = page.waitForResponse(/town\.geojson/);
  await openKit(page, 'Map');
  expect((await streets).status()).toBe(200);
});

test('a map outlives its picture, which a browser may take away', async ({page}) => {
  await openKit(page, 'Map');
  await page.getByLabel('QAR 10', {exact: true}).waitFor();
  const picture = await page
    .locator('canvas.maplibregl-canvas')
    .evaluateHandle((map: HTMLCanvasElement) =>
      map.getContext('webgl2')?.getExtension('WEBGL_lose_context'),
    );
  const press = (name: string) => page.getByRole('button', {name, exact: true}).click();
  await picture.evaluate(it => it?.loseContext());
  // A line goes, another one comes, and the colours change.
  await press('hasLine');
  await press('hasLine');
  await press('satellite');
  await picture.evaluate(it => it?.restoreContext());
  await press('hasLine');
  await press('standard');
  await expect(page.getByLabel('QAR 10', {exact: true})).toBeVisible();
});

test('a page comes by itself when the network is back', async ({context, page}) => {
  await openApp(page);
  await page.getByRole('tab', {name: 'Account'}).click();
  await context.setOffline(true);
  await page.getByRole('button', {name: 'About us'}).click();
  await expect(page.getByRole('button', {name: 'Try again'})).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByTitle('page', {exact: true})).toBeVisible();
});
