import {faultsIn} from '@dev-backend/faults';
import {getWorld} from '@dev-backend/world';
import {add, basketStore, heldBy, ware} from '@test/carts';

import {applyVendorPriceChanges} from '@/store/multiCart/multiCartSlice';
import type {AppStore} from '@/store/store';
import {getVendorDetailsAction} from '@/store/vendor/vendorPageRequests';
import {setIsTakeAway, settakeaway_id} from '@/store/vendor/vendorProductlistSlice';

import {clearShownCart, editPosition, openBasket} from './basketProxy';
import {
  addToCartCharity,
  clearMultiCartProxy,
  decreaseCharityQuantity,
  decreaseQuantity,
  removeFromCart,
  resetCartItems,
  setCartComments,
  setCartToTakeAway,
} from './cartSlice';
import {getCheckoutItems} from './getCheckoutItems';
import {getVendorMenuParams, selectVendorPageField} from './openVendor';
import {linesAnywhere, removeLine} from './productLines';
import {selectCartBadge, selectCartTotal} from './selectors';
import {selectUnifiedBaskets} from './unifiedCart';

let store: AppStore;
beforeEach(async () => {
  store = await basketStore();
});

it("collects an order by its vendor's mark, but not for the edit of a line", () => {
  const takeawayId = () => store.getState().cart.takeaway_id;
  add(store, ware(9401001));
  store.dispatch(setIsTakeAway({vendor_id: 9401, value: true}));
  add(store, ware(9401001), {fromItem: true, RowIndex: 0, comments: 'Warm'});
  expect(takeawayId()).toBeNull();
  add(store, ware(9401002));
  expect(takeawayId()).toBe(9401);
});

it.each([1001, 9401])('edits its line when one before it has gone, at vendor %i', vendor => {
  const wares = [ware(vendor * 1000 + 1), ware(vendor * 1000 + 2)];
  wares.forEach(one => add(store, one));
  const [first, second] = wares.flatMap(({id, vendor_id, platform_id}) =>
    linesAnywhere(store.getState(), {productId: id, vendorId: vendor_id, platformId: platform_id}),
  );
  store.dispatch(removeLine(first!));
  add(store, second!.line, {fromItem: true, RowIndex: second!.index, quantity: 3});
  expect(Object.values(heldBy(store))).toEqual([[`3 x ${second!.line.id}`]]);
});

describe('a basket in the cart', () => {
  it("gives the customer's own lines, comment and take-away back", () => {
    store.dispatch(setIsTakeAway({vendor_id: 9401, value: true}));
    add(store, ware(9401001));
    store.dispatch(setCartComments('Mine'));
    add(store, ware(1001001));
    add(store, ware(2001001));
    store.dispatch(openBasket('1001_1'));
    store.dispatch(openBasket('2001_2'));
    store.dispatch(setCartToTakeAway({vendor_id: 2001}));
    store.dispatch(setCartComments('Ring twice'));
    store.dispatch(clearMultiCartProxy());

    const {cart, multiCart} = store.getState();
    expect(cart).toMatchObject({items: [{id: 9401001}], cartComments: 'Mine', takeaway_id: 9401});
    expect(multiCart.baskets).toMatchObject({
      '1001_1': {comments: '', is_takeaway: false},
      '2001_2': {comments: 'Ring twice', is_takeaway: true},
    });
  });

  it('stays a delivery when its vendor was marked for pick-up before, and the checkout changed that', () => {
    store.dispatch(setIsTakeAway({vendor_id: 1001, value: true}));
    store.dispatch(setCartToTakeAway({vendor_id: 1001}));
    add(store, ware(1001001));
    store.dispatch(openBasket('1001_1'));
    expect(store.getState().cart.takeaway_id).toBe(1001);

    store.dispatch(settakeaway_id({vendor_id: 1001, value: false}));
    store.dispatch(setCartToTakeAway({vendor_id: null}));
    store.dispatch(clearMultiCartProxy());
    store.dispatch(openBasket('1001_1'));
    expect(store.getState().cart.takeaway_id).toBeNull();
  });

  it('follows its basket, also when that was emptied meanwhile', () => {
    add(store, ware(1001001));
    store.dispatch(openBasket('1001_1'));
    store.dispatch(decreaseQuantity({id: 1001001}));
    expect(heldBy(store)).toEqual({});

    add(store, ware(1001002));
    store.dispatch(
      applyVendorPriceChanges([{vendorId: 1001, productId: 1001002, oldPrice: 10, newPrice: 12}]),
    );
    expect(selectCartTotal(store.getState())).toBe(12);

    store.dispatch(resetCartItems());
    store.dispatch(clearMultiCartProxy());
    expect(heldBy(store)).toEqual({'1001_1': ['1 x 1001002']});
  });

  it('joins Ridir baskets, and each change goes to its own vendor', () => {
    [7001001, 1001001, 7002001, 7002002].forEach(id => add(store, ware(id)));
    store.dispatch(openBasket('7002_7'));
    expect(selectCartBadge(store.getState())).toBe(4);
    expect(store.getState().cart.vendorDetails.name_english).toBe('The Ridir');

    add(store, ware(7002002), {
      fromItem: true,
      RowIndex: editPosition(store.getState(), 2),
      quantity: 2,
    });
    store.dispatch(removeFromCart({index: 0}));
    expect(heldBy(store)).toEqual({
      cart: ['1 x 7002001', '2 x 7002002'],
      '1001_1': ['1 x 1001001'],
      '7002_7': ['1 x 7002001', '2 x 7002002'],
    });

    store.dispatch(clearShownCart());
    expect(heldBy(store)).toEqual({'1001_1': ['1 x 1001001']});
  });
});

it('verifies the cart with both forms of each line', () => {
  const custom_sticker = {display_name: 'Ali', message: 'Hi'};
  const product = ware(9401001, {category_id: 8, share_product_message: 'Look', treasureId: 3});
  add(store, product, {quantity: 2, custom_sticker});

  expect(getCheckoutItems(store.getState())).toMatchObject({
    platform_id: 94,
    treasure_id: 3,
    multi_basket: 0,
    order_info: {
      vendor_id: 9401,
      ProductList: [
        {
          product_id: 9401001,
          Quantity: 2,
          product_message: 'Look',
          address_validation: 1,
          custom_sticker,
          Product: {
            id: 9401001,
            vendor_id: 9401,
            product_category: 8,
            name: 'Ware 9401001',
            exclusive: 0,
          },
        },
      ],
    },
  });
});

it('keeps donations apart by their comment, each with its vendor', () => {
  const item = {id: 5, product_vendor_id: 9402, product_price: 20};
  store.dispatch(addToCartCharity({item}));
  store.dispatch(addToCartCharity({item, quantity: 2}));
  store.dispatch(
    addToCartCharity({item: {id: 5, vendor_id: 9402, product_price: 20, comments: 'For Mia'}}),
  );
  expect(store.getState().cart.charity).toMatchObject({
    vendor_id: 9402,
    Products: [
      {quantity: 3, Quantity: 3},
      {Quantity: 1, Product: {vendor_id: 9402}},
    ],
  });

  store.dispatch(decreaseCharityQuantity({decrease: true, RowIndex: 1}));
  expect(store.getState().cart.charity).toMatchObject({
    Products: {length: 1},
    lastCartTotalValue: 80,
    cartTotalValue: 60,
  });
});

describe('the open vendor', () => {
  const open = (vendor_id: number, treasure_id?: number) =>
    store.dispatch(getVendorDetailsAction({vendor_id, treasure_id})).unwrap();

  it("is never shown as another vendor's page or cart", async () => {
    add(store, ware(9401001));
    faultsIn(getWorld('default')).push({path: 'vendors/detail', delay_ms: 100});
    await Promise.all([open(1013), open(1007)]);

    const state = store.getState();
    expect(selectVendorPageField(state, '1007', 'promoLabels')?.length).toBeGreaterThan(10);
    expect(selectVendorPageField(state, 1013, 'promoLabels')).toBeUndefined();
    expect(getVendorMenuParams(state, 1007)).toMatchObject({vendor_id: 1007});
    expect(selectUnifiedBaskets(state)).toMatchObject([{vendorName: 'Shop 9401', total: 10}]);
  });

  it('brings its treasure levels, and the next vendor ends them', async () => {
    await open(1006, 1);
    expect(store.getState().treasure.discountLevels?.map(({min}) => min)).toEqual([
      0, 50, 100, 150,
    ]);
    await open(1020);
    expect(store.getState().treasure.discountLevels).toBeNull();
    expect(store.getState().cart.vendorDetails.minimum_order).toBe(40);
  });
});
