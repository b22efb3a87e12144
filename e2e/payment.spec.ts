import type {Page} from '@playwright/test';

import {openApp, signIn} from './steps';
import {expect, test, type World} from './world';

const GARLIC_BREAD = 1001001;
const PLACE = '**/customer/v3/orders/add';

test.use({permissions: ['geolocation'], geolocation: {latitude: 25.2897, longitude: 51.5262}});

const button = (page: Page, name: RegExp) => page.getByRole('button', {name}).last();
const total = (page: Page) => page.getByTestId('place_order_scroll');
const thanks = (page: Page) => button(page, /^Track Order/);

/** The requests that have reached the back end: each would be an order and a charge. */
const placed = async (world: World) =>
  (await world.requests()).filter(({path}) => path.endsWith('orders/add')).length;

/** Customer 102, about to pay for one dish by a saved card. */
async function openCheckout(page: Page) {
  await openApp(page);
  await page.getByRole('tab', {name: 'Account'}).click();
  await button(page, /^Sign in/).click();
  await signIn(page);
  await button(page, /^Favourites/).click();
  await page.getByTestId('products_tab').click();
  await button(page, /^Add: /).click();
  await expect(button(page, /^Add: /)).toHaveCount(0);
  await checkOut(page);
}

async function checkOut(page: Page) {
  const checked = page.waitForResponse(/orders\/verify/);
  await page.goto('/?route=Basket');
  await checked;
  await button(page, /^Checkout/).click();
  await expect(total(page)).toContainText('QAR 50.00');
  await page.getByRole('radio', {name: /1111/}).click();
}

test.beforeEach(async ({world}) => {
  test.slow();
  await world.change({
    adverts: [],
    greeted: [102],
    favourites: {102: {products: [GARLIC_BREAD]}},
    products: {[GARLIC_BREAD]: {price: 42}},
    vendors: {1001: {delivery_charge: 8}},
  });
});

test('an order is charged once, though the gateway gives up while it is being placed', async ({
  page,
  world,
  faults,
}) => {
  await openCheckout(page);
  let finish: () => unknown = () => {};
  await page.route(PLACE, async route => {
    finish = () => route.fetch();
    await route.fulfill({status: 504, body: 'Gateway Time-out'});
  });
  await button(page, /^Place Order|^Pay QAR/).click();
  await expect(page.getByRole('dialog')).toContainText('Checking your payment');
  await finish();

  await expect(thanks(page)).toBeVisible();
  expect(await placed(world)).toBe(1);
  faults.length = 0;
});

test('a dish that was paid while the app ended leaves the cart at the next start', async ({
  page,
  world,
}) => {
  await openCheckout(page);
  await world.fail({path: 'orders/add', delay_ms: 3000});
  const sent = page.waitForRequest(PLACE);
  await button(page, /^Place Order|^Pay QAR/).click();
  await sent;
  await page.reload();

  await expect(page.getByText('Your earlier payment went through')).toBeVisible();
  const held = () => page.evaluate(() => localStorage.getItem('persist:multiCart'));
  await expect.poll(held).not.toContain(String(GARLIC_BREAD));
});

test('a checkout that is open in two tabs is charged once', async ({page, context, world}) => {
  await openCheckout(page);
  const other = await context.newPage();
  await checkOut(other);
  await button(page, /^Place Order|^Pay QAR/).click();
  await expect(thanks(page)).toBeVisible();

  await button(other, /^Place Order|^Pay QAR/).click();
  await expect(other.getByRole('alertdialog')).toContainText('Nothing more has been charged');
  expect(await placed(world)).toBe(1);
});

type Fields = Record<string, unknown>;

/** Answers with nothing that an operator has not promised, and in other words than the town's. */
const BRIEFLY: Record<string, (reply: Fields) => Fields> = {
  'customer/vendors/detail': ({data}) => {
    const {vendorDetails} = data as {vendorDetails: Fields};
    const {id, name_english, platform_id} = vendorDetails;
    return {data: {vendorDetails: {id, name_english, platform_id, open: 1, eta: '25-35 min'}}};
  },
  'public/products?*': ({data}) => {
    const {product_list} = data as {product_list: {id: number; products: Fields[]}[]};
    const brief = ({id, name_english, product_price}: Fields) => ({
      id,
      name_english,
      product_price: `${String(product_price)}.00`,
    });
    return {
      data: {product_list: product_list.map(one => ({...one, products: one.products.map(brief)}))},
    };
  },
  'customer/v2/orders/verify': ({total_amount, isOnOnlinePayment, cards, order_summary}) => ({
    total_amount: `QAR ${String(total_amount)}`,
    isOnOnlinePayment,
    cards,
    order_summary,
    vendor_status: 'open',
  }),
  'customer/v3/orders/add': ({order_id, html}) => ({order_id, html}),
};

test('dinner is paid on the bank’s page, where the back end says no more than it must', async ({
  page,
  world,
}) => {
  for (const [path, brief] of Object.entries(BRIEFLY)) {
    await page.route(`**/${path}`, async route => {
      const response = await route.fetch();
      await route.fulfill({response, json: brief((await response.json()) as Fields)});
    });
  }
  await openApp(page);
  await page.getByRole('tab', {name: 'Account'}).click();
  await button(page, /^Sign in/).click();
  await signIn(page);
  await expect(button(page, /^Favourites/)).toBeVisible();

  await page.goto('/?vendor_id=1001&platform_id=1');
  await page.getByTestId('vendor_menu').getByRole('button', {name: 'Add: Garlic Bread'}).click();
  await page.getByTestId('open_cart_button').last().click();
  await button(page, /^View basket/).click();
  await page.getByTestId('checkout_button').click();
  await page.getByRole('radio', {name: /1111/}).click();
  await button(page, /^Pay QAR 50\.00/).click();
  await page.frameLocator('iframe').getByRole('button', {name: 'Pay', exact: true}).click();

  await expect(thanks(page)).toBeVisible();
  expect(await placed(world)).toBe(1);
});

test('a bank’s page that comes as HTML leads on to the payment host', async ({page}) => {
  await openCheckout(page);
  await page.getByRole('radio', {name: /0019/}).click();
  await page.route(PLACE, async route => {
    const response = await route.fetch();
    const {order_id, html} = (await response.json()) as {order_id: number; html: {href: string}};
    const payment_page = `<!doctype html><a href="#">Send the code again</a>
      <a href="${html.href.split('/').slice(-2).join('/')}">Go on</a>`;
    await route.fulfill({response, json: {order_id, payment_page}});
  });
  await button(page, /^Place Order|^Pay QAR/).click();
  const bank = page.frameLocator('iframe');
  await bank.getByRole('link', {name: 'Send the code again'}).click();
  await bank.getByRole('link', {name: 'Go on'}).click();
  await bank.getByRole('button', {name: 'Pay', exact: true}).click();
  await expect(thanks(page)).toBeVisible();
});
