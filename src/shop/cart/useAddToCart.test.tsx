import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Profiler} from 'react';
import {Button, Text} from 'react-native';

import {add, allowBaskets, heldBy, ware} from '@test/carts';
import {renderOnScreen} from '@test/renderOnScreen';

import AnalyticService from '@/services/analytics/AnalyticService';
import {openBasket} from '@/store/cart/basketProxy';
import {removeFromCart, setProxyCheckoutInProgress} from '@/store/cart/cartSlice';

import {addRequest} from './addRequest';
import {useAddToCart} from './useAddToCart';
import {useUnifiedProductQuantity} from './useUnifiedCart';

function Card({id}: {id: number}) {
  const product = ware(id, {per_customer_limit: 3});
  const {addOne} = useAddToCart();
  const counter = useUnifiedProductQuantity(id, product.vendor_id, product.platform_id);
  return (
    <>
      <Text>{`${counter.quantity} of ${id}`}</Text>
      <Button title={`Add ${id}`} onPress={() => void addOne(product, null, 'List')} />
      <Button title={`More ${id}`} onPress={() => counter.increase(3)} />
      <Button title={`Less twice ${id}`} onPress={() => [1, 2].forEach(counter.decrease)} />
    </>
  );
}

async function showCards(ids: number[], configuration?: object) {
  const drawn: string[] = [];
  const cards = ids.map(id => (
    <Profiler key={id} id={String(id)} onRender={name => drawn.push(name)}>
      <Card id={id} />
    </Profiler>
  ));
  const {store} = renderOnScreen(<>{cards}</>);
  await allowBaskets(store, configuration);
  const record = jest.spyOn(AnalyticService, 'recordEvent').mockClear();
  return {store, drawn, events: () => record.mock.calls.map(([name]) => name)};
}

const press = async (name: string) => {
  const button = await screen.findByRole('button', {name: new RegExp(`^${name}$`, 'i')});
  await act(async () => fireEvent.press(button));
};

it('asks before it clears, and clears all that is in the way', async () => {
  const {store, events} = await showCards([9402001]);
  act(() => [9401001, 1001001].forEach(id => add(store, ware(id))));

  await press('Add 9402001');
  await press('Cancel');
  expect(Object.keys(heldBy(store))).toEqual(['cart', '1001_1']);
  expect(events()).toEqual([]);

  await press('Add 9402001');
  await press('Clear');
  await waitFor(() => expect(heldBy(store)).toEqual({cart: ['1 x 9402001']}));
  expect(events()).toEqual(['cart_cleared', 'cart_cleared', 'Add Item to Cart']);
});

it.each([
  ['a checkout was left open', [setProxyCheckoutInProgress(true)]],
  ['the cart was left before it had loaded', []],
])('gives a new vendor a basket after %s', async (_, steps) => {
  const {store} = await showCards([1002001]);
  act(() => {
    add(store, ware(1001001));
    store.dispatch(openBasket('1001_1'));
    steps.forEach(step => store.dispatch(step));
  });
  await press('Add 1002001');
  expect(heldBy(store)).toEqual({'1001_1': ['1 x 1001001'], '1002_1': ['1 x 1002001']});
});

it("asks about the cart's own lines that an emptied copy hides", async () => {
  const {store} = await showCards([9402001]);
  act(() => {
    [9401001, 1001001].forEach(id => add(store, ware(id)));
    store.dispatch(openBasket('1001_1'));
    store.dispatch(removeFromCart({index: 0}));
  });
  await press('Add 9402001');
  await press('Cancel');
  expect(heldBy(store)).toEqual({cart: ['1 x 9401001']});
});

it('holds back only a new cross-vertical basket beyond the limit', async () => {
  const {store} = await showCards([1001001, 2001001, 5001001], {cross_vertical_baskets_max: 1});
  for (const id of [1001001, 2001001, 2001001, 5001001]) {
    await press(`Add ${id}`);
  }
  expect(heldBy(store)).toEqual({'1001_1': ['1 x 1001001'], '2001_2': ['2 x 2001001']});
  expect(store.getState().modal).toMatchObject({
    maxBasketPopupVisible: true,
    pendingBasketAdd: {product: {product_id: 5001001}, vendor_info: {id: 5001}, is_takeaway: false},
  });
});

describe.each([
  ['a basket', 1001001, 1001002],
  ['the legacy cart', 9401001, 9401002],
])('a counter on %s', (_, first, second) => {
  it('draws only its own card, leaves free drinks alone and stops at the offer limit', async () => {
    const {store, drawn} = await showCards([first, second]);
    act(() => {
      add(store, ware(first), {is_redeemed_by_stamps: true});
      add(store, ware(first), {quantity: 2});
      add(store, ware(second));
    });
    drawn.length = 0;
    await press(`More ${first}`);
    expect(drawn).toEqual([String(first)]);

    await press(`More ${first}`);
    expect(await screen.findByText('Limit Reached: Max 3pc per customer.')).toBeTruthy();
    expect(Object.values(heldBy(store))).toEqual([
      [`1 x ${first}`, `3 x ${first}`, `1 x ${second}`],
    ]);
  });

  it('never takes from the neighbouring line on two quick taps', async () => {
    const {store} = await showCards([first]);
    act(() => [first, second].forEach(id => add(store, ware(id))));
    await press(`Less twice ${first}`);
    expect(Object.values(heldBy(store))).toEqual([[`1 x ${second}`]]);
  });
});

it("takes the vendor's record only when it is the product's", () => {
  const vendor = {
    id: 1001,
    platform_id: 1,
    name_english: 'Grill',
    logo: 'g.png',
    averageDeliveryTime: 25,
  };
  expect(addRequest({id: 7}, vendor).vendorInfo).toMatchObject({
    id: 1001,
    platform_id: 1,
    vendor_name: 'Grill',
    logo: 'g.png',
    delivery_time_max: 25,
  });
  expect(addRequest(ware(2001001), vendor).vendorInfo).toMatchObject({
    id: 2001,
    platform_id: 2,
    vendor_name: 'Shop 2001',
    logo: undefined,
  });
  // His details came under another id than the page has asked for, which his products bear.
  const renamed = {...vendor, id: 1002, vendor_id: 1002, requested_vendor_id: 2001};
  expect(addRequest(ware(2001001), renamed).vendorInfo).toMatchObject({id: 2001, logo: 'g.png'});
});
