import {fireEvent, screen} from '@testing-library/react-native';

import {ware} from '@test/carts';
import {renderOnScreen} from '@test/renderOnScreen';

import {product} from '@/records/product';

import {FoodProductCard} from './FoodProductCard';
import {ProductListItem} from './ProductListItem';

it.each([
  ['has sold out', 0, true],
  ['leaves its stock out', undefined, false],
])('adds a product unless it has sold out: one that %s', (_, current_stock, isGone) => {
  const [onAdd, onPress] = [jest.fn(), jest.fn()];
  const offered = product.read(ware(1001010, {use_stock_system: 1, current_stock}))!;
  renderOnScreen(<FoodProductCard product={offered} onAdd={onAdd} onPress={onPress} />);
  fireEvent.press(screen.getByLabelText('add to cart'));
  expect([onAdd.mock.calls.length, onPress.mock.calls.length]).toEqual(isGone ? [0, 1] : [1, 0]);
  expect(screen.queryAllByText('Sold out')).toHaveLength(isGone ? 1 : 0);

  renderOnScreen(<ProductListItem RowItem={offered} callDetails={jest.fn()} />);
  expect(screen.queryAllByText('Sold out')).toHaveLength(isGone ? 1 : 0);
});
