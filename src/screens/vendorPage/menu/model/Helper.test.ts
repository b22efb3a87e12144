import {SORT_TYPES} from '@/constants/enumerations';
import type {MenuCategory} from '@/records/menu';
import type {Product} from '@/records/product';

import {SECTION_SIZES} from './constants';
import {Helper, type ProductListRow} from './Helper';
import {cardLayout, columnsOf, sectionStarts} from './menuLayout';

const dish = (id: number, name_english: string, more: Partial<Product> = {}): Product => ({
  id,
  product_id: id,
  name_english,
  tags: [],
  ...more,
});

const MENU: MenuCategory[] = [
  {id: 20, name_english: 'Empty', products: []},
  {
    id: 10,
    name_english: 'Mains',
    products: [
      dish(1, 'Rice', {product_price: 9, category_filter_id: 7}),
      dish(2, 'Crème soup'),
      dish(3, 'Fish', {product_price: 30}),
      dish(4, 'Beans', {product_price: 9}),
    ],
  },
  {id: 30, name_english: 'Drinks', products: [dish(5, 'قَهوة إسبانية')]},
];

const SIGNS = {tabs: 'tabs', divider: '-', footer: 'end'};
const told = (rows: ProductListRow[]) =>
  rows
    .map(row =>
      row.type === 'item'
        ? row.product.id
        : row.type === 'header'
          ? row.title
          : row.type === 'placeholder'
            ? `gap${row.span}`
            : SIGNS[row.type],
    )
    .join(' ');

it.each([
  [1, false, null, 0, null, 'tabs Mains 1 - 2 - 3 - 4 end Drinks 5 end'],
  [3, false, 30, 0, SORT_TYPES.TOP_SELLING, 'tabs Mains 1 2 3 4 gap2 end Drinks 5 gap2 end'],
  [2, true, null, 0, SORT_TYPES.HIGHEST_PRICE, 'tabs Mains 3 1 4 2 end'],
  [2, true, 10, 0, SORT_TYPES.LOWEST_PRICE, 'tabs Mains 2 1 4 3 end'],
  [2, true, 99, 0, null, 'tabs'],
  [2, false, null, 7, null, 'tabs Mains 1 gap1 end Drinks end'],
])(
  '%i columns, one at a time %s, category %s, filter %i, sort %s',
  (columns, one, id, filter, sort, rows) => {
    expect(told(Helper.processFlattenSections(MENU, columns, one, id, filter, sort))).toBe(rows);
  },
);

it.each([
  [' CREME', 'Mains 2 end'],
  ['قهوه اسبان', 'Drinks 5 end'],
  ['pizza', ''],
])('finds "%s"', (search, rows) => {
  expect(told(Helper.processFlattenSearchResults(MENU, 1, false, null, search))).toBe(rows);
});

it('knows where each title stands', () => {
  const {HEADER, FOOTER, GAP} = SECTION_SIZES;
  expect(sectionStarts(Helper.processFlattenSections(MENU, 3, false, null), 3)).toEqual([
    {id: 10, offset: 0},
    {id: 30, offset: HEADER + 2 * cardLayout(3).height + FOOTER + GAP},
  ]);
});

it.each([
  [{platform_id: 1, infinite_scroll_disabled: true}, false, 1],
  [{item: {platform_id: '5'}}, false, 2],
  [{platform_id: 5, passedDetails: {num_of_cols: 6}}, false, 3],
  [{passedDetails: {num_of_cols: 3}}, false, 1],
  [{DesignType: 2}, false, 2],
  [{platform_id: 1}, true, 3],
])('gives %j, filtered %s, %i columns', (params, isFiltered, columns) => {
  expect(columnsOf(params, isFiltered)).toBe(columns);
});
