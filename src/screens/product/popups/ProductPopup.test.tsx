import {act, screen, waitFor} from '@testing-library/react-native';

import {productChangesIn} from '@dev-backend/shops/products';
import {textTable} from '@dev-backend/texts/textTable';
import {getWorld} from '@dev-backend/world';
import {answerWith} from '@test/answerWith';
import {add, allowBaskets, heldBy, ware} from '@test/carts';
import {holdAnswer} from '@test/holdAnswer';
import {press} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';

import {productGet} from '@/records/routes/productDetails';
import {PlatformBannerList} from '@/screens/platform/shared/banners/PlatformBannerList';
import AnalyticService from '@/services/analytics/AnalyticService';
import {ask} from '@/services/api/ask';
import {cents} from '@/utils/price/cents';
import {lineTotal} from '@/utils/price/line';

/** A landing with one banner, which tells little more than its product's id. */
async function showBanner(product_id: number, more: object = {}) {
  const banner = {
    id: 77,
    design_type: 2,
    banner_name: 'Offer',
    product_id,
    vendor_id: 1001,
    platform_id: 1,
    vendor_name: 'Forno',
    name_english: 'Forno',
    ...more,
  };
  const {store, asked} = renderOnScreen(<PlatformBannerList list={{items: [banner]}} />);
  await act(() => allowBaskets(store, {language_keys: textTable.keys, currency: 'QAR'}));
  const record = jest.spyOn(AnalyticService, 'recordEvent').mockClear();
  const lines = () => {
    const {cart, multiCart} = store.getState();
    return [...cart.items, ...Object.values(multiCart.baskets).flatMap(basket => basket.items)];
  };
  const adds = () => record.mock.calls.filter(([name]) => name === 'Add Item to Cart');
  return {store, asked, lines, adds};
}

it('adds the choice at the price on its button, and not while it is incomplete', async () => {
  const {lines, adds} = await showBanner(1001002, {has_options: 1});
  await press('Offer');
  await press(/^Spinach/, 'checkbox');
  await press(/^Add ·/);
  expect(await screen.findByText('Please make the required choices first')).toBeTruthy();
  expect(lines()).toEqual([]);
  await press('OK');

  await press(/^Chicken/, 'checkbox');
  await press(/^Prawns/, 'checkbox');
  await press(/^Parmesan/, 'checkbox');
  await press('One more');
  // The prawns are free, and a tenth comes off dish and chicken: 2 × (18 + 3.60 + 3).
  await press('Add · 49.20 QAR');

  await waitFor(() => expect(adds()).toHaveLength(1));
  expect(lines().map(line => [line.name, line.quantity, cents(lineTotal(line))])).toEqual([
    ['Pasta of the Day', 2, 4920],
  ]);
});

it("joins the vendor's basket, though the banner names no vertical", async () => {
  const {store} = await showBanner(1001003, {platform_id: 0});
  await press('Offer');
  await press('Add · 30.00 QAR');
  await waitFor(() => expect(heldBy(store)).toEqual({'1001_1': ['1 x 1001003']}));
});

it('offers no add before the options have come, though the banner named none', async () => {
  await showBanner(1001002);
  const answer = holdAnswer('customer/product/get/id');
  await press('Offer');
  await screen.findByRole('button', {name: 'Share'});
  await answer.isAnswered();
  expect(screen.queryByRole('button', {name: /^Add ·/})).toBeNull();
  await answer.release();
  expect(await screen.findByRole('checkbox', {name: /^Spinach/, checked: true})).toBeTruthy();
});

it('stops at what the cart has left of the stock', async () => {
  productChangesIn(getWorld('default'))[1001010] = {stock: 5};
  const {store, lines} = await showBanner(1001010, {use_stock_system: '1'});
  await act(async () => add(store, ware(1001010), {quantity: 3}));
  await press('Offer');
  await press('One more');
  await press('One more');
  await press('Add · 36.00 QAR');
  await waitFor(() => expect(lines().reduce((sum, line) => sum + line.quantity, 0)).toBe(5));
});

it('sells a product whose stock nobody tells', async () => {
  await showBanner(1001003, {use_stock_system: 1});
  const {Product} = await ask(productGet, {product_id: 1001003, treasureId: null});
  const {current_stock: _, ...details} = Product[0]!;
  const {stop} = answerWith({'product/get/id': {Product: [details]}});
  await press('Offer');
  await screen.findByRole('button', {name: /^Add ·/}).finally(stop);
});

it('records no add when the customer keeps a cart that is in the way', async () => {
  const {store, lines, adds} = await showBanner(1001003);
  await act(async () => add(store, ware(9401001, {multi_basket: 0})));
  await press('Offer');
  await press('Add · 30.00 QAR');
  await press(/^cancel$/i);
  await act(async () => {});
  expect(lines().map(line => line.id)).toEqual([9401001]);
  expect(adds()).toEqual([]);
});
