import type {ViewStyle} from 'react-native';

import {SORT_TYPES} from '@/constants/enumerations';
import type {MenuCategory} from '@/records/menu';
import type {Product} from '@/records/product';
import {searchable} from '@/utils/searchable';
import {hp, wp} from '@/utils/sizing';

import {SECTION_SIZES} from './constants';

export type ProductListRow =
  | {type: 'tabs'}
  | {type: 'header'; title: string; category_id: number}
  | {type: 'divider'}
  /** `index` counts within the section, and so tells the column. */
  | {type: 'item'; product: Product; index: number}
  /** The empty cells of a section's last line. */
  | {type: 'placeholder'; span: number}
  | {type: 'footer'; category_id?: number};

export type CardLayout = {columns: number; height: number};
export type RowLayout = {size?: number; span?: number};
type Categories = MenuCategory[] | undefined;
type Id = number | null | undefined;

const priceOf = (product: Product) => product.product_price ?? 0;

function sorted(products: Product[], sortType?: SORT_TYPES | null) {
  if (sortType !== SORT_TYPES.HIGHEST_PRICE && sortType !== SORT_TYPES.LOWEST_PRICE) {
    return products;
  }
  const direction = sortType === SORT_TYPES.LOWEST_PRICE ? 1 : -1;
  return [...products].sort((one, other) => direction * (priceOf(one) - priceOf(other)));
}

function grid(products: Product[], columns: number, hasDividers: boolean): ProductListRow[] {
  const rows = products.flatMap((product, index): ProductListRow[] => {
    const item = {type: 'item', product, index} as const;
    return hasDividers && index > 0 ? [{type: 'divider'}, item] : [item];
  });
  const rest = products.length % columns;
  return rest > 0 ? [...rows, {type: 'placeholder', span: columns - rest}] : rows;
}

const section = (category: MenuCategory, products: Product[], columns: number) =>
  [
    {type: 'header', title: category.name_english, category_id: category.id},
    ...grid(products, columns, columns === 1),
    {type: 'footer', category_id: category.id},
  ] satisfies ProductListRow[];

function fillerSections(categories: Categories = [], isOneAtATime: boolean, selectedId: Id) {
  if (!isOneAtATime) {
    return categories;
  }
  return selectedId ? categories.filter(({id}) => id === selectedId) : categories.slice(0, 1);
}

function processFlattenSections(
  categories: Categories,
  columns: number,
  isOneAtATime: boolean,
  selectedId: Id,
  filterId?: Product['category_filter_id'],
  sortType?: SORT_TYPES | null,
): ProductListRow[] {
  if (!categories?.length) {
    return [];
  }
  const isKept = (product: Product) => !filterId || product.category_filter_id === filterId;
  const filled = categories.filter(({products}) => products.length > 0);
  const sections = fillerSections(filled, isOneAtATime, selectedId).flatMap(one =>
    section(one, sorted(one.products.filter(isKept), sortType), columns),
  );
  return [{type: 'tabs'}, ...sections];
}

function processFlattenSearchResults(
  categories: Categories,
  columns: number,
  isOneAtATime: boolean,
  selectedId: Id,
  search = '',
): ProductListRow[] {
  const wanted = searchable(search);
  const isFound = ({name_english, name_ar = ''}: Product) =>
    searchable(name_english).includes(wanted) || searchable(name_ar).includes(wanted);
  return fillerSections(categories, isOneAtATime, selectedId).flatMap(category => {
    const found = category.products.filter(isFound);
    return found.length > 0 ? section(category, found, columns) : [];
  });
}

const processFilteredSections = (products: Product[], columns = 2): ProductListRow[] =>
  products.length > 0
    ? [{type: 'tabs'}, ...grid(products, columns, false), {type: 'footer'}]
    : [{type: 'tabs'}];

type Sides = readonly [start: number, end: number];
type Cells = {first: Sides; middle?: Sides; last: Sides};

const CELLS: Partial<Record<number, Cells>> = {
  1: {first: [12, 12], last: [12, 12]},
  2: {first: [16, 6], last: [6, 16]},
  3: {first: [12, 0], middle: [6, 6], last: [0, 12]},
};
const MANY_CELLS: Cells = {first: [12, 6], middle: [6, 6], last: [6, 12]};

function getItemStyle(position: number, {columns, height}: CardLayout): ViewStyle {
  const {first, middle = first, last} = CELLS[columns] ?? MANY_CELLS;
  const column = position % columns;
  const [start, end] = column === 0 ? first : column === columns - 1 ? last : middle;
  return {
    height,
    paddingStart: wp(start),
    paddingEnd: wp(end),
    paddingVertical: hp(columns === 1 ? 14 : 6),
    // Closes the hairline that rounding leaves between two cells.
    transform: [{scaleX: 1.003}],
  };
}

type Placed = {height: number; item: ProductListRow; numberOfColumns: number; index: number};

function sizeOf({height, item, index}: Placed) {
  switch (item.type) {
    case 'header':
      return SECTION_SIZES.HEADER + (index > 1 ? SECTION_SIZES.GAP : 0);
    case 'footer':
      return SECTION_SIZES.FOOTER;
    case 'tabs':
      return SECTION_SIZES.TAB;
    case 'divider':
      return SECTION_SIZES.DIVIDER;
    case 'item':
    case 'placeholder':
      return height;
  }
}

function overrideItemLayout({layout, ...placed}: Placed & {layout: RowLayout}) {
  const {item, numberOfColumns} = placed;
  layout.size = sizeOf(placed);
  layout.span =
    item.type === 'item' ? 1 : item.type === 'placeholder' ? item.span : numberOfColumns;
}

/** Turns categories into the rows of one list, and gives each row its size. */
export const Helper = Object.freeze({
  fillerSections,
  processFlattenSections,
  processFlattenSearchResults,
  processFilteredSections,
  getItemStyle,
  overrideItemLayout,
});
