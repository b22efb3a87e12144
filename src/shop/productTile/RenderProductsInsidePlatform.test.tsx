import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {Profiler} from 'react';

import {allowBaskets, heldBy, ware} from '@test/carts';
import {press, pressFirst} from '@test/press';
import {renderOnScreen} from '@test/renderOnScreen';

import {type Product, product} from '@/records/product';
import {useAddToCart} from '@/shop/cart/useAddToCart';

import {getItemQuantityq} from './quantities';
import {RenderProductsInsidePlatform} from './RenderProductsInsidePlatform';

const listed = (id: number, more: object = {}) => product.read({...ware(id), ...more}) as Product;

async function show(products: Product[], isMovaroAI = false) {
  const opened: number[] = [];
  const drawn: string[] = [];
  function Tiles() {
    const {addOne} = useAddToCart();
    return products.map((item, index) => (
      <Profiler key={index} id={item.name_english} onRender={id => drawn.push(id)}>
        <RenderProductsInsidePlatform
          RowItem={item}
          isMovaroAI={isMovaroAI}
          cartValidation={one => addOne(one, null, 'Test')}
          callDetails={({id}) => opened.push(id)}
          openProductDetails={({id}) => opened.push(id)}
        />
      </Profiler>
    ));
  }
  const {store} = renderOnScreen(<Tiles />);
  await act(() => allowBaskets(store));
  return {store, opened, drawn};
}

it.each([
  ['a basket', 1001001, '1001_1'],
  ['the single cart', 9401001, 'cart'],
])('counts in %s on every tile of the product, and draws no other again', async (_, id, cart) => {
  const {store, drawn} = await show([listed(id), listed(id), listed(id + 1)]);
  await pressFirst(/^Add/);
  drawn.length = 0;
  await pressFirst(/^One more/);
  expect(screen.getAllByText('2')).toHaveLength(2);
  expect(heldBy(store)).toEqual({[cart]: [`2 x ${id}`]});
  expect(new Set(drawn)).toEqual(new Set([`Ware ${id}`]));

  await pressFirst(/^One less/);
  await pressFirst(/^Remove/);
  await waitFor(() => expect(heldBy(store)).toEqual({}));
});

it.each([
  ['stock', {use_stock_system: '1', current_stock: '2'}],
  ['limit', {per_customer_limit: 2}],
])('stops at the %s', async (_, more) => {
  const {store} = await show([listed(1001001, more)]);
  await press(/^Add/);
  await press(/^One more/);
  await press(/^One more/);
  expect(heldBy(store)).toEqual({'1001_1': ['2 x 1001001']});
});

it.each([
  [{has_options: '1'}, false, [1001001]],
  [{product_price: '0.00'}, true, [1001001]],
  [{product_price: '0.00'}, false, []],
])('opens %j in place of adding it (assistant: %s): %j', async (more, isMovaroAI, expected) => {
  const {opened} = await show([listed(1001001, more)], isMovaroAI);
  await press(/^Add/);
  expect(opened).toEqual(expected);
});

it('opens for a screen reader, whose touch in the middle might meet the counter', async () => {
  const {opened} = await show([listed(1001001)]);
  await act(async () =>
    fireEvent(screen.getByRole('button', {name: /^(?!Add).*Ware/}), 'accessibilityTap'),
  );
  expect(opened).toEqual([1001001]);
});

it('offers no plus without stock', async () => {
  await show([listed(5001001, {use_stock_system: 1})]);
  expect(screen.getByText('Sold out')).toBeTruthy();
  expect(screen.queryByRole('button', {name: /^Add/})).toBeNull();
});

it('finds the first line of a product by either id and a loosely written vendor', () => {
  const lines = [
    {id: 5, vendor_id: 11, quantity: 1},
    {product_id: '5', vendor_id: ' 12', quantity: 2},
    {id: 5, vendor_id: 12, quantity: 3},
  ];
  expect(getItemQuantityq(lines, 5, 12)).toBe(2);
});
