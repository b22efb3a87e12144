import {fireEvent, screen} from '@testing-library/react-native';
import {Text} from 'react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import {selectAllTamweenCart} from '@/store/tamween/tamweenSlice';

import {useTamweenCart} from './useTamweenCart';

const RICE = {id: 8001001, vendor_id: 8001};
const STOCKED = {...RICE, use_stock_system: 1} as const;

function Add({product, units}: {product: typeof RICE; units?: number}) {
  return <Text onPress={useTamweenCart().handleAddToCart(product, units)}>Add</Text>;
}

it.each([
  [2, {...RICE, per_customer_limit: 2}],
  [2, {...STOCKED, current_stock: 2}],
  [1, {...STOCKED, current_stock: 1, per_customer_limit: 2}],
  [3, {...STOCKED, per_customer_limit: 0}],
  [3, {...RICE, current_stock: 0}],
])('after three presses has %i of %j, and says why it has fewer', (quantity, product) => {
  const {store} = renderOnScreen(<Add product={product} />);
  [1, 2, 3].forEach(() => fireEvent.press(screen.getByText('Add')));
  expect(selectAllTamweenCart(store.getState())).toMatchObject([{quantity}]);
  const told = screen.queryAllByText(`Limit Reached: Max ${quantity}pc per customer.`);
  expect(told).toHaveLength(quantity < 3 ? 1 : 0);
});

it('says why it takes fewer than were chosen', () => {
  const product = {...RICE, per_customer_limit: 2};
  const {store} = renderOnScreen(<Add product={product} units={3} />);
  fireEvent.press(screen.getByText('Add'));
  expect(selectAllTamweenCart(store.getState())).toMatchObject([{quantity: 2}]);
  expect(screen.getByText('Limit Reached: Max 2pc per customer.')).toBeOnTheScreen();
});
