import {act} from '@testing-library/react-native';

import {add, allowBaskets, ware} from '@test/carts';
import {renderOnScreen} from '@test/renderOnScreen';

import {removeFromCart} from '@/store/cart/cartSlice';
import {deriveVendorTakeaway} from '@/store/multiCart/cartModes';
import {markOpened} from '@/store/multiCart/markOpened';
import {clearBasket} from '@/store/multiCart/multiCartSlice';

import {TakeawayMarks} from './TakeawayMarks';

it.each([
  [1001, clearBasket({basket_id: '1001_1'})],
  [9401, removeFromCart({id: 9401001})],
])('ends a pick-up with its order, however that ends: vendor %i', async (vendorId, end) => {
  const {store} = renderOnScreen(<TakeawayMarks />);
  await act(() => allowBaskets(store));
  const isTakeaway = () => deriveVendorTakeaway(store.getState(), vendorId);
  act(() => {
    store.dispatch(markOpened(vendorId, 'pick-up'));
    add(store, ware(vendorId * 1000 + 1));
  });
  expect(isTakeaway()).toBe(true);
  act(() => void store.dispatch(end));
  expect(isTakeaway()).toBe(false);
});
