import {add, basketStore, heldBy, startWith, ware} from '@test/carts';

import AnalyticService from '@/services/analytics/AnalyticService';
import type {AddDetails} from '@/shop/cart/addRequest';
import {signedOut} from '@/store/auth/signedOut';
import {openBasket} from '@/store/cart/basketProxy';
import {setCartComments} from '@/store/cart/cartSlice';
import {saveCountryData} from '@/store/country/countrySlice';
import type {AppStore} from '@/store/store';
import {setIsTakeAway} from '@/store/vendor/vendorProductlistSlice';

import {deriveVendorTakeaway, getPlatformCartMode} from './cartModes';
import {checkCartCompatibility, getCartToClear, isCrossVerticalExposurePoint} from './conflict';
import {
  addToBasket,
  applyVendorPriceChanges,
  clearAllBaskets,
  clearAllUnavailableItems,
  replaceWithAlternative,
  setBasketTakeaway,
  setUnavailableItems,
  toggleBasketSelection,
} from './multiCartSlice';
import {selectUnavailableItemGroups} from './selectors';

let store: AppStore;
beforeEach(async () => {
  store = await basketStore();
});

const basket = (id = '1001_1') => store.getState().multiCart.baskets[id];
const extra = (id: number, price: number, added?: boolean) => ({
  id,
  price,
  added,
  name_english: '',
});
const group = (options: [id: number, price: number, quantity?: number][], more = {}) => ({
  english_name: 'Sauces',
  parentGroupId: '-1',
  min_selection: 0,
  free_selection: 0,
  options: options.map(([id, price, quantity = 1]) => ({
    id,
    price,
    quantity,
    added: quantity > 0,
    english_name: '',
  })),
  ...more,
});
const sticker = (display_name: string) => ({display_name, message: ''});
const PROMOTED = {
  product_price: 20,
  has_promotion: 1,
  promotion_type_id: 5,
  promotion_value: 10,
} as const;

it.each<[string, AddDetails, AddDetails, number[]]>([
  [
    'the same options in another order',
    {
      optionList: [
        group([
          [1, 1],
          [2, 1],
        ]),
      ],
    },
    {
      optionList: [
        group([
          [2, 1],
          [1, 1],
        ]),
      ],
    },
    [2],
  ],
  [
    'an empty sticker and an add-on never ticked',
    {},
    {custom_sticker: sticker(''), adonsList: [extra(1, 2)]},
    [2],
  ],
  ['another comment', {}, {comments: 'Hot'}, [1, 1]],
  [
    'another name on the cup',
    {custom_sticker: sticker('Ali')},
    {custom_sticker: sticker('Mia')},
    [1, 1],
  ],
  ['a removal', {}, {removeList: [extra(1, 0, true)]}, [1, 1]],
  [
    'more of an option',
    {optionList: [group([[1, 1]])]},
    {optionList: [group([[1, 1, 2]])]},
    [1, 1],
  ],
  ['a free drink', {}, {is_redeemed_by_stamps: true, quantity: 3}, [1, 1]],
  ['the free drink again', {is_redeemed_by_stamps: true}, {is_redeemed_by_stamps: true}, [1]],
])('joins or parts lines alike in both carts: %s', (_, first, second, quantities) => {
  for (const product of [ware(1001001), ware(9401001)]) {
    add(store, product, first);
    add(store, product, second);
  }
  expect(basket()?.items.map(line => line.quantity)).toEqual(quantities);
  expect(store.getState().cart.items.map(line => line.quantity)).toEqual(quantities);
});

it('charges what the product page showed, and an edit replaces all that was chosen', () => {
  const sauces = group(
    [
      [1, 4],
      [2, 6],
      [3, 2, 0],
    ],
    {free_selection: 1, promotion_include_options: true},
  );
  add(store, ware(1001002, PROMOTED), {
    quantity: 2,
    adonsList: [extra(1, 3, true), extra(2, 5)],
    optionList: [sauces],
    custom_sticker: sticker('Ali'),
  });
  expect(basket()?.total).toBeCloseTo(49.2);

  add(store, ware(1001002, PROMOTED), {fromItem: true, RowIndex: 0, quantity: 3});
  expect(basket()?.items).toMatchObject([{quantity: 3, itemTotal: 54, optionList: []}]);
  expect(basket()?.items[0]?.custom_sticker).toBeUndefined();
});

it('receives a cross-vertical basket as it was begun, whatever its vendor is opened for', () => {
  add(store, ware(2001001));
  store.dispatch(setIsTakeAway({vendor_id: 2001, value: true}));
  expect(deriveVendorTakeaway(store.getState(), 2001)).toBe(false);
});

it('delivers free from the threshold on, to the cent, and totals only selected baskets', () => {
  const vendor_info = {id: 1001, platform_id: 1, delivery_charge: 10, free_delivery_above: 50};
  const buy = (id: number, product_price: number) =>
    store.dispatch(addToBasket({product: ware(id, {product_price}), vendor_info, quantity: 1}));
  buy(1001001, 37.66);
  buy(1001002, 5.94);
  expect(basket()?.total).toBeCloseTo(53.6);
  store.dispatch(setBasketTakeaway({basket_id: '1001_1', is_takeaway: true}));
  expect(basket()?.delivery_charge).toBe(0);
  store.dispatch(setBasketTakeaway({basket_id: '1001_1', is_takeaway: false}));
  buy(1001003, 6.4);
  expect(basket()?.delivery_charge).toBe(0);

  add(store, ware(1002001));
  store.dispatch(toggleBasketSelection({basket_id: '1001_1'}));
  expect(store.getState().multiCart).toMatchObject({
    grand_total: 10,
    total_item_count: 4,
    total_basket_count: 2,
  });
});

it.each([19, 20, 23])('charges an accepted price of %d for a promoted line', newPrice => {
  add(store, ware(1001002, PROMOTED), {quantity: 2});
  store.dispatch(
    applyVendorPriceChanges([{vendorId: 1001, productId: 1001002, oldPrice: 18, newPrice}]),
  );
  expect(store.getState().multiCart.grand_total).toBeCloseTo(2 * newPrice);
});

it.each([0, 8])('charges the list price under a promotion that is only a label (%d)', sent => {
  const label = {has_promotion: 1, promotion_type_id: 2, promotion_price: sent} as const;
  add(store, ware(1001001, label));
  expect(basket()?.items).toMatchObject([{itemTotal: 10, promotion_type_id: 2}]);

  store.dispatch(
    applyVendorPriceChanges([{vendorId: 1001, productId: 1001001, oldPrice: 10, newPrice: 9}]),
  );
  expect(basket()?.items).toMatchObject([{itemTotal: 9, has_promotion: 1, promotion_type_id: 2}]);
});

it('goes on with an order of the legacy cart when its vertical has got baskets', () => {
  startWith(store, {multiorder_enabled: false});
  add(store, ware(1001001));
  add(store, ware(1001002));
  startWith(store, {multiorder_enabled: true});

  add(store, ware(1001002), {fromItem: true, RowIndex: 1, quantity: 3});
  add(store, ware(1002001));

  expect(heldBy(store)).toEqual({
    cart: ['1 x 1001001', '3 x 1001002'],
    '1002_1': ['1 x 1002001'],
  });
});

it('goes on with a basket when its vertical has become legacy', () => {
  add(store, ware(1001001));
  const flags = jest.spyOn(AnalyticService, 'isFeatureEnabled').mockReturnValue(false);
  const {reason} = checkCartCompatibility(store.getState(), 1001, 1);
  add(store, ware(1001002));
  flags.mockRestore();

  expect(reason).toBe('none');
  expect(heldBy(store)).toEqual({'1001_1': ['1 x 1001001', '1 x 1001002']});
});

it('groups unavailable products, replaces one and drops the others', () => {
  [1001001, 1001002, 1001003].forEach(id => add(store, ware(id)));
  const entries = (basket()?.items ?? []).map((product, index) => ({
    basket_id: '1001_1',
    product,
    reason: index === 1 ? 'flood' : 'out_of_stock',
    has_alternatives: false,
    alternatives_loaded: false,
  }));
  store.dispatch(setUnavailableItems(entries));
  expect(selectUnavailableItemGroups(store.getState())).toMatchObject([
    {vendor_name: 'Shop 1001', reasonLabel: 'Out of stock', items: {length: 2}},
    {reasonLabel: 'Unavailable', items: {length: 1}},
  ]);

  const new_product = {id: 1001009, name: 'Other', price: 7, vendor_id: 1001};
  store.dispatch(
    replaceWithAlternative({
      basket_id: '1001_1',
      original_product_id: 1001001,
      new_product,
      quantity: 2,
    }),
  );
  store.dispatch(clearAllUnavailableItems());
  expect(heldBy(store)).toEqual({'1001_1': ['2 x 1001009']});
  expect(store.getState().multiCart).toMatchObject({grand_total: 14, unavailable_items: []});
});

it.each([
  ['none', {}, ['1001_1', '2001_2']],
  ['one list', {multiorder_enabled: true, multiorder_verticals: [1]}, ['1001_1', '2001_2']],
  [
    'both lists',
    {multiorder_enabled: true, multiorder_verticals: [1], cross_vertical_baskets_support: []},
    ['1001_1'],
  ],
  ['baskets off', {multiorder_enabled: false}, []],
])('keeps the baskets that the configuration allows: %s', (_, configuration, left) => {
  add(store, ware(1001001));
  add(store, ware(2001001));
  startWith(store, configuration);
  expect(Object.keys(heldBy(store))).toEqual(left);
  expect(store.getState().multiCart.total_item_count).toBe(left.length);
});

it('waits for the next customer without the note to the rider', () => {
  add(store, ware(1001001), {comments: 'No onions'});
  store.dispatch(openBasket('1001_1'));
  store.dispatch(setCartComments('Key under the mat'));
  expect(basket()?.comments).toBe('Key under the mat');
  store.dispatch(signedOut());
  expect(basket()).toMatchObject({comments: '', items: [{comments: 'No onions'}]});
});

it.each([1001001, 9401001])('begins %d without the note of an order that was given up', next => {
  const note = () => store.getState().cart.cartComments;
  add(store, ware(1001001));
  store.dispatch(setCartComments('Leave it with the guard'));
  add(store, ware(1013001));
  expect(note()).toBe('Leave it with the guard');
  store.dispatch(clearAllBaskets());
  add(store, ware(next));
  expect(note()).toBe('');
});

it('has no baskets in a shipping market', () => {
  const modes = () => [1, 2, 94].map(vertical => getPlatformCartMode(store.getState(), vertical));
  expect(modes()).toEqual(['multiorder', 'multiPlatform', 'legacy']);
  store.dispatch(
    saveCountryData({code: 4, english_name: 'Kuwait', currency_en: 'KWD', GCC: true, flagImg: ''}),
  );
  expect(modes()).toEqual(['legacy', 'legacy', 'legacy']);
});

it.each([
  // Held, wanted, their shared-cart flag: the conflict, the cart to clear, the experiment's moment.
  [1001001, 2001001, 0, 'none', 'multi', true],
  [2001001, 2001002, 0, 'none', 'multi', false],
  [9401001, 9402001, 0, 'legacy_different_vendor', 'legacy', false],
  [9401001, 9402001, 1, 'none', 'legacy', false],
  [9401001, 1001001, 1, 'legacy_has_multi', 'legacy', false],
  [1001001, 9401001, 1, 'multi_has_legacy', 'multi', false],
] as const)('with %d in a cart, judges %d (flag %d)', (held, wanted, multi_basket, ...expected) => {
  add(store, ware(held, {multi_basket}));
  const state = store.getState();
  const {vendor_id, platform_id} = ware(wanted);
  expect([
    checkCartCompatibility(state, vendor_id, platform_id, multi_basket).reason,
    getCartToClear(state, platform_id),
    isCrossVerticalExposurePoint(state, vendor_id, platform_id, multi_basket),
  ]).toEqual(expected);
});
