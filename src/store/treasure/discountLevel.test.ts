import type {CartProduct} from '@/records/cart';
import type {RootState} from '@/store/store';

import {discountLevelOf} from './discountLevel';

const label = 'Add [LEFTOVER] to save [DISCOUNT]';
const discountLevels = [
  {min: 0, max: 49.99, discount: 0, nextDiscount: 10, header: '', label},
  {min: 50, max: 1000, discount: 10, nextDiscount: 10, header: '', label: 'All saved'},
];
const state = {treasure: {discountLevels, levelsVendorId: 1006, levelsByVendor: {}}};

it.each([
  [37.5, 'Add 12 to save 10'],
  [49.6, 'Add 1 to save 10'],
  [49.99, 'Add 1 to save 10'],
  [50, 'All saved'],
])('says at %d what the next discount lacks', (itemTotal, words) => {
  const lines = [{vendor_id: 1006, itemTotal} as CartProduct];
  expect(discountLevelOf(state as unknown as RootState, lines)?.label).toBe(words);
});
