import {card, shownText} from './common';
import {product} from './product';
import {
  boolean,
  converted,
  countSent,
  either,
  id,
  list,
  needed,
  number,
  orElse,
  type Read,
  record,
  text,
  untouched,
} from './shape';

const products = orElse(list(product), []);

const menuCategory = record({id: needed(number), name_english: shownText, products});
export type MenuCategory = Read<typeof menuCategory>;

/** An entry of the category strip. */
const menuTab = record({
  id: orElse(number, 0),
  name_english: shownText,
  has_info_modal: boolean,
  modal: card,
});
export type MenuTab = Read<typeof menuTab>;

const sortChoice = record({
  /** One of `SORT_TYPES`. */
  id: needed(number),
  title: shownText,
  is_selected: boolean,
});

/** With `items` it opens the sort sheet; otherwise it keeps the products of its `category_filter_id`. */
const menuChip = record({
  category_id: either(number, id),
  title: shownText,
  is_selected: boolean,
  header_title: text,
  items: list(sortChoice),
});
export type MenuChip = Read<typeof menuChip>;

export const menu = record({
  product_list: orElse(list(menuCategory), []),
  tab_list: orElse(list(menuTab), []),
  filters: orElse(list(menuChip), []),
  /** What a full stamp card buys. */
  stamps_redeemable_products: products,
});
export type Menu = Read<typeof menu>;

const filterChoice = record({
  title: shownText,
  image: text,
  is_selected: boolean,
  /** Sent back as they came. */
  params: untouched,
});
const backEndSort = record({...filterChoice.fields, id: needed(id)});
/** The app sorts a whole menu itself, and the back end one that comes in pages. */
export type SortChoice = Read<typeof sortChoice> | Read<typeof backEndSort>;

/** One page of a menu that the back end filters and sorts. */
export const filteredMenu = converted(
  record({
    products,
    categories: record({items: orElse(list(filterChoice), [])}),
    filters: record({items: orElse(list(filterChoice), [])}),
    sort: record({header_title: text, items: orElse(list(backEndSort), [])}),
    paging: record({total_records: number}),
  }),
  (page, sent) => ({...page, sentCount: countSent(sent, 'products')}),
);
export type FilteredMenu = Read<typeof filteredMenu>;

/** The category that was chosen on a vendor's landing page. */
export const landingCategory = record({
  id: needed(number),
  name_english: shownText,
  image: text,
  product_count: number,
  top_cat_id: number,
});
export type LandingCategory = Read<typeof landingCategory>;
