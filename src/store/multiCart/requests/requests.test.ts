import {faultsIn} from '@dev-backend/faults';
import {changeWorld, getWorld} from '@dev-backend/world';
import {add, basketStore, heldBy, ware} from '@test/carts';
import {sentTo} from '@test/requests';

import {setDeliveryDeatilsAction} from '@/store/app/appSlice';
import {updateAuthToken} from '@/store/auth/authSlice';

import {placeMultipleOrders} from './place';
import {validateAllBaskets, validateSingleBasket} from './validate';
import {fetchAlternatives} from './vendor';

const world = getWorld('default');
beforeEach(() => changeWorld(world, {vendors: {7001: {is_open: true}}}));

async function storeWith(...ids: number[]) {
  const store = await basketStore();
  store.dispatch(updateAuthToken('t-102'));
  store.dispatch(setDeliveryDeatilsAction({latitude: 25.38, longitude: 51.52, address_id: 1021}));
  ids.forEach(id => add(store, ware(id), {quantity: 3}));
  return store;
}

it('marks every basket of an order, and collects what is lost or dearer', async () => {
  const store = await storeWith(7001001, 1019002, 7002001);
  const found = await store.dispatch(validateAllBaskets()).unwrap();
  expect(found).toMatchObject({
    isValid: false,
    baskets: [{status: 'valid'}, {basketId: '1019_1', status: 'invalid'}, {status: 'valid'}],
    unavailableItems: [{basket_id: '1019_1', reason: 'out_of_stock'}],
    priceChanges: [{basket_id: '7001_7', old_price: 10, new_price: 48}, {basket_id: '7002_7'}],
  });
  expect(store.getState().multiCart.is_validating).toBe(false);
});

it('calls baskets valid only when the reply accepts them', async () => {
  const store = await storeWith(1001001);
  expect((await store.dispatch(validateSingleBasket('1001_1')).unwrap()).isValid).toBe(true);
  faultsIn(world).push({path: 'orders/verify', status: 200});
  expect((await store.dispatch(validateAllBaskets()).unwrap()).isValid).toBe(false);

  faultsIn(world).push({path: 'orders/verify', status: 500, message: 'Try later'});
  await expect(store.dispatch(validateAllBaskets()).unwrap()).rejects.toMatchObject({
    message: 'Try later',
  });
  expect(store.getState().multiCart).toMatchObject({last_error: 'Try later', is_validating: false});
});

it('keeps the alternatives that can be ordered', async () => {
  const store = await storeWith(1019002);
  await store.dispatch(fetchAlternatives({basketId: '1019_1', productId: 1019002}));
  const ids = store.getState().multiCart.alternatives[1019002]?.map(({id}) => id);
  expect(ids).toContain(1019001);
  expect(ids).not.toContain(1019003);
});

it('removes baskets only when they are placed', async () => {
  const store = await storeWith(1001001, 7001001, 7002001);
  faultsIn(world).push({path: 'orders/add', status: 500});
  await store.dispatch(placeMultipleOrders({method: 'cod'}));
  expect(Object.keys(heldBy(store))).toHaveLength(3);

  const placed = await store.dispatch(placeMultipleOrders({method: 'cod'})).unwrap();
  expect(sentTo('orders/add').at(-1)).toMatchObject({total_amount: '90.00', multi_basket: 1});
  expect(placed.orders).toEqual(
    ['1001_1', '7001_7', '7002_7'].map(basketId => ({
      basketId,
      status: 'success',
      orderId: expect.any(Number),
    })),
  );
  expect(heldBy(store)).toEqual({});
});
