import {changeWorld, getWorld} from '@dev-backend/world';
import {add, basketStore, ware} from '@test/carts';

import {openBasket} from '@/store/cart/basketProxy';
import {clearMultiCartProxy, removeFromCart, resetCartItems} from '@/store/cart/cartSlice';
import {orderOfCart} from '@/store/orderPlacing/checkoutOrder';
import type {AppStore} from '@/store/store';
import {getVendorDetailsAction} from '@/store/vendor/vendorPageRequests';

import {deriveVendorTakeaway} from './cartModes';
import {chooseTakeaway, endIdleTakeawayMarks, markOpened, type WayIn} from './markOpened';
import {clearAllBaskets} from './multiCartSlice';

/** What the single checkout makes of the vendor's order. */
function isCollected(store: AppStore, vendorId: number) {
  const {baskets} = store.getState().multiCart;
  const basket = Object.values(baskets).find(({vendor_id}) => vendor_id === vendorId);
  if (basket) {
    store.dispatch(openBasket(basket.basket_id));
  }
  const {isTakeaway} = orderOfCart(store.getState());
  store.dispatch(clearMultiCartProxy());
  return isTakeaway;
}

describe.each([
  ['a basket', 1001],
  ['a cross-vertical basket', 2001],
  ['the legacy cart', 9401],
])('with the order in %s', (_, vendorId) => {
  it.each<[WayIn, begun: 'nothing' | 'a delivery' | 'a pick-up', isTakeaway: boolean]>([
    ['pick-up', 'nothing', true],
    ['pick-up', 'a delivery', true],
    ['pick-up', 'a pick-up', true],
    ['new pick-up', 'nothing', true],
    ['new pick-up', 'a delivery', false],
    ['new pick-up', 'a pick-up', true],
    ['any', 'nothing', false],
    ['any', 'a delivery', false],
    ['any', 'a pick-up', true],
  ])('opened for "%s" after %s: collects is %p', async (wayIn, begun, isTakeaway) => {
    const store = await basketStore();
    const opensForTakeaway = () => deriveVendorTakeaway(store.getState(), vendorId);
    if (begun !== 'nothing') {
      store.dispatch(chooseTakeaway(vendorId, begun === 'a pick-up'));
      add(store, ware(vendorId * 1000 + 1));
    }
    store.dispatch(markOpened(vendorId, wayIn));
    expect(opensForTakeaway()).toBe(isTakeaway);
    if (begun === 'nothing') {
      add(store, ware(vendorId * 1000 + 1));
    }
    expect(isCollected(store, vendorId)).toBe(isTakeaway);

    // His page closes, and he is found again.
    store.dispatch(endIdleTakeawayMarks(vendorId));
    expect(opensForTakeaway()).toBe(isTakeaway);
    store.dispatch(clearAllBaskets());
    store.dispatch(resetCartItems());
    store.dispatch(endIdleTakeawayMarks(vendorId));
    expect(opensForTakeaway()).toBe(false);
  });
});

it('collects what two vendors share in the legacy cart only for who says so on the page', async () => {
  const store = await basketStore();
  const opensForTakeaway = () => deriveVendorTakeaway(store.getState(), 9401);
  add(store, ware(9401001));
  add(store, ware(9402001));
  store.dispatch(markOpened(9401, 'pick-up'));
  expect([opensForTakeaway(), isCollected(store, 9401)]).toEqual([false, false]);
  store.dispatch(chooseTakeaway(9401, true));
  expect([opensForTakeaway(), isCollected(store, 9401)]).toEqual([true, true]);
});

it('collects from the second vendor of the legacy cart as from the first', async () => {
  const store = await basketStore();
  for (const vendorId of [9401, 9402]) {
    store.dispatch(markOpened(vendorId, 'pick-up'));
    add(store, ware(vendorId * 1000 + 1));
  }
  store.dispatch(markOpened(9402, 'any'));
  expect(deriveVendorTakeaway(store.getState(), 9402)).toBe(true);
  add(store, ware(9402002));
  expect(isCollected(store, 9401)).toBe(true);
  store.dispatch(removeFromCart({index: 0}));
  expect(isCollected(store, 9402)).toBe(true);

  // A third one only delivers.
  changeWorld(getWorld('default'), {vendors: {9403: {has_takeaway: false}}});
  await store.dispatch(getVendorDetailsAction({vendor_id: 9403}));
  add(store, ware(9403001));
  expect(isCollected(store, 9402)).toBe(false);
});
