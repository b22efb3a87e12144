import {PROMOTION_TYPE_IDS} from '@/constants/enumerations';

import {type PricedLine, ProductTotalPrice} from './productTotalPrice';

const options = [3, 1, 2].map(price => ({price, quantity: 1}));
const percent = {
  has_promotion: 1,
  promotion_type_id: PROMOTION_TYPE_IDS.DISC_PERCENT,
  promotion_value: 10,
} as const;

const line = (more: Partial<PricedLine>): PricedLine => ({product_price: 20, Quantity: 1, ...more});

it.each([
  [
    'a promotion leaves the extras alone',
    line({adonsList: [{price: 5}], Quantity: 2, Product: percent}),
    46,
  ],
  ['the dearest option is the free one', line({optionList: [{options, free_selection: 1}]}), 23],
  ['without a number of free options none is charged', line({optionList: [{options}]}), 20],
  [
    'null reads like absent',
    line({
      Product: null,
      adonsList: null,
      optionList: [{options, free_selection: null}, {options: null}],
    }),
    20,
  ],
  [
    'a promotion lowers required options',
    line({optionList: [{options, free_selection: 0, min_selection: 1}], Product: percent}),
    23.4,
  ],
  [
    'a fixed amount off',
    line({
      product_price: '20',
      Product: {
        has_promotion: 1,
        promotion_type_id: PROMOTION_TYPE_IDS.DISC_QAR,
        promotion_value: 5,
      },
    }),
    15,
  ],
])('%s', (_, given, total) => {
  expect(ProductTotalPrice(given)).toBeCloseTo(total, 10);
});
