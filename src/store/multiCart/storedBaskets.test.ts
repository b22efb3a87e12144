import {waitFor} from '@testing-library/react-native';

import {add, allowBaskets, heldBy, keepRecord, restartedStore, startWith, ware} from '@test/carts';

import {storage} from '@/device/storage';
import {openBasket} from '@/store/cart/basketProxy';
import {
  decreaseQuantity,
  setCartAiAssistantUsed,
  setCartComments,
  setCartToTakeAway,
} from '@/store/cart/cartSlice';
import {selectCartBadge} from '@/store/cart/selectors';
import {setIsTakeAway} from '@/store/vendor/vendorProductlistSlice';

import {clearAllBaskets, setValidating, updateBasketValidation} from './multiCartSlice';

const mockTabs: ((record: string) => void)[] = [];
jest.mock('@/device/otherTabs', () => ({
  watchOtherTabs: (onStored: (record: string) => void) => mockTabs.push(onStored),
}));

it('loses nothing when the app ends in the cart, during a validation, and starts without configuration', async () => {
  const before = await restartedStore();
  await allowBaskets(before.store);
  add(before.store, ware(9401001));
  add(before.store, ware(1001001), {quantity: 3});
  before.store.dispatch(openBasket('1001_1'));
  before.store.dispatch(decreaseQuantity({id: 1001001}));
  before.store.dispatch(setCartComments('Ring twice'));
  before.store.dispatch(
    updateBasketValidation({basket_id: '1001_1', status: 'invalid', errors: ['Closed']}),
  );
  before.store.dispatch(setValidating(true));
  await before.save();

  const {store} = await restartedStore();
  startWith(store, {});

  expect(heldBy(store)).toEqual({cart: ['1 x 9401001'], '1001_1': ['2 x 1001001']});
  expect(selectCartBadge(store.getState())).toBe(3);
  expect(store.getState().cart).toMatchObject({isMultiCartProxy: false, cartComments: ''});
  expect(store.getState().multiCart).toMatchObject({
    baskets: {
      '1001_1': {
        comments: 'Ring twice',
        validation_status: 'pending',
        validation_errors: [],
        is_selected: false,
      },
    },
    selected_basket_ids: [],
    is_validating: false,
    total_item_count: 2,
  });
  add(store, ware(1001001));
  expect(heldBy(store)).toMatchObject({'1001_1': ['3 x 1001001']});
});

it.each([
  ['collected', 9401],
  ['delivered', null],
])(
  'keeps an order %s when the app ends with a basket of the other kind in the cart',
  async (_, takeaway_id) => {
    const before = await restartedStore();
    await allowBaskets(before.store);
    before.store.dispatch(setIsTakeAway({vendor_id: 9401, value: takeaway_id !== null}));
    add(before.store, ware(9401001));
    add(before.store, ware(1001001));
    before.store.dispatch(openBasket('1001_1'));
    if (!takeaway_id) {
      before.store.dispatch(setCartToTakeAway({vendor_id: 1001}));
    }
    expect(Boolean(before.store.getState().cart.takeaway_id)).toBe(!takeaway_id);
    await before.save();

    const {store} = await restartedStore();
    expect(store.getState().cart).toMatchObject({items: [{id: 9401001}], takeaway_id});
  },
);

it('restores a record of version 1, and a damaged basket or line costs only itself', async () => {
  const line = {
    product_id: 5,
    vendor_id: 12,
    name: 'Tea',
    product_price: '4.5',
    quantity: 2,
    use_stock_system: 1,
    current_stock: 0,
    addedAt: 77,
  };
  const vendorInfo = {id: 12, platform_id: 1, isTakeaway: true, delivery_charge: 3};
  const good = {
    basketId: '12_1',
    vendorId: 12,
    platformId: 1,
    vendorInfo,
    items: [null, line],
    isSelected: true,
    vehicleNumber: 'A 1',
  };
  const baskets = {'9_1': null, '12_1': good, '13_1': {...good, vendorId: 13, items: 'gone'}};
  await keepRecord('cart', 2, {items: 'damaged'});
  await keepRecord('multiCart', 1, {
    baskets,
    totalItemCount: 9,
    isValidating: true,
    isMultiOrderingEnabled: false,
  });

  const {store} = await restartedStore();

  expect(heldBy(store)).toEqual({'12_1': ['2 x 5']});
  expect(store.getState().multiCart).toMatchObject({
    baskets: {
      '12_1': {
        total: 12,
        is_selected: false,
        vehicle_number: 'A 1',
        vendor_info: {is_takeaway: true},
        items: [{added_at: 77, name: 'Tea', platform_id: 1, current_stock: undefined}],
      },
    },
    total_item_count: 2,
    total_basket_count: 1,
    is_validating: false,
    is_multi_ordering_enabled: false,
  });
});

it.each<[string, (record: string) => string, string]>([
  ['is cut off', record => record.slice(0, record.lastIndexOf('1002001')), '1001_1'],
  ['has a stray quote', record => record.replace('1001001', '"'), '1002_1'],
])('keeps the whole baskets of a record that %s', async (_, damage, whole) => {
  const before = await restartedStore();
  await allowBaskets(before.store);
  const comments = 'A "big" } one \\';
  add(before.store, ware(1001001), {comments});
  add(before.store, ware(1002001), {comments});
  await before.save();
  const record = await storage.getItem('persist:multiCart');
  await storage.setItem('persist:multiCart', damage(record ?? ''));

  const {baskets, total_item_count} = (await restartedStore()).store.getState().multiCart;

  expect(baskets).toEqual({[whole]: expect.objectContaining({subtotal: 10})});
  expect(baskets[whole]?.items).toMatchObject([{comments}]);
  expect(total_item_count).toBe(1);
});

it('restores the records of the time when baskets were a list', async () => {
  await keepRecord('multiCart', 2, {baskets: [], is_multi_ordering_enabled: false});
  await keepRecord('cart', 1, {
    ProductList: [{id: 5, vendor_id: 9401, platform_id: 94, Quantity: 2}],
  });

  const {store} = await restartedStore();

  expect(heldBy(store)).toEqual({cart: ['2 x 5']});
  expect(store.getState().multiCart.baskets).toEqual({});
  expect(store.getState().multiCart.is_multi_ordering_enabled).toBe(true);
});

it("adds to what another tab has put into the carts, also behind a basket's copy", async () => {
  const [tab, other] = [await restartedStore(), await restartedStore()];
  const onStored = mockTabs.at(-1);
  await allowBaskets(tab.store);
  await allowBaskets(other.store);
  add(other.store, ware(1001001));
  other.store.dispatch(openBasket('1001_1'));

  [9401001, 1001002].forEach(id => add(tab.store, ware(id)));
  await tab.save();
  ['persist:multiCart', 'persist:app'].forEach(record => onStored?.(record));
  await waitFor(() =>
    expect(heldBy(other.store)).toEqual({
      cart: ['1 x 1001002'],
      '1001_1': ['1 x 1001002'],
    }),
  );
  // The records come one by one: what follows from the first must not undo the next.
  await other.save();
  onStored?.('persist:cart');
  await waitFor(() =>
    expect(other.store.getState().cart._ownCartBeforeProxy?.items).toMatchObject([{id: 9401001}]),
  );
  add(other.store, ware(1002001));
  await other.save();

  const {store} = await restartedStore();
  expect(heldBy(store)).toEqual({
    cart: ['1 x 9401001'],
    '1001_1': ['1 x 1001002'],
    '1002_1': ['1 x 1002001'],
  });
});

it('keeps the warning of a basket that the other tab did not touch', async () => {
  const [tab, other] = [await restartedStore(), await restartedStore()];
  const [onTab, onOther] = mockTabs.slice(-2);
  await allowBaskets(tab.store);
  await allowBaskets(other.store);
  add(other.store, ware(1001001, {use_stock_system: 0, current_stock: 0}));
  await other.save();
  onTab?.('persist:multiCart');
  await waitFor(() => expect(heldBy(tab.store)).toEqual({'1001_1': ['1 x 1001001']}));
  const errors = ['Below the minimum'];
  other.store.dispatch(updateBasketValidation({basket_id: '1001_1', status: 'invalid', errors}));

  add(tab.store, ware(1002001));
  await tab.save();
  onOther?.('persist:multiCart');
  await waitFor(() => expect(heldBy(other.store)).toHaveProperty('1002_1'));
  expect(other.store.getState().multiCart.baskets['1001_1']?.validation_errors).toEqual(errors);
});

it('keeps what another tab has added after emptying the carts that the assistant had filled', async () => {
  const [tab, other] = [await restartedStore(), await restartedStore()];
  const onStored = mockTabs.at(-1);
  await allowBaskets(tab.store);
  await allowBaskets(other.store);
  add(other.store, ware(1001001));
  other.store.dispatch(setCartAiAssistantUsed(true));

  tab.store.dispatch(clearAllBaskets());
  add(tab.store, ware(9401001));
  await tab.save();
  onStored?.('persist:multiCart');
  await waitFor(() => expect(heldBy(other.store)).toEqual({}));
  await other.save();
  onStored?.('persist:cart');

  await waitFor(() => expect(heldBy(other.store)).toEqual({cart: ['1 x 9401001']}));
});
