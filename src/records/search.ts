import {shownText} from './common';
import {listedProduct, type Product, product, promotionMark} from './product';
import {
  boolean,
  converted,
  list,
  needed,
  number,
  orElse,
  type Read,
  record,
  table,
  text,
} from './shape';
import {vendorFields} from './vendor';

/** The filters that the app knows by their key; all others are the back end's. */
export enum SearchFilterKey {
  OUT_OF_ZONE = 'odz',
  OFFERS = 'offers',
  FREE_DELIVERY = 'free_delivery',
}

export const searchFilter = record({
  key: needed(text),
  label: shownText,
  Selected: orElse(boolean, false),
  sort: orElse(number, 0),
  /** It cannot be chosen together with "odz". */
  handle_odz: boolean,
  id: number,
});
export type SearchFilter = Read<typeof searchFilter>;

export const isOutOfZoneFilter = ({key}: SearchFilter) => key === SearchFilterKey.OUT_OF_ZONE;

/** The id of the chip that stands for all verticals. */
export const ALL_VERTICALS = -1;

export const searchPlatform = record({id: needed(number), name: shownText, is_default: boolean});
export type SearchPlatform = Read<typeof searchPlatform>;

export enum TermDesign {
  ROW = 1,
  WRAPPED = 2,
}

const searchTerm = record({id: number, name_english: shownText, image_v2: text});
export type SearchTerm = Read<typeof searchTerm>;

export const termBlock = record({
  title: shownText,
  /** A `TermDesign`. */
  design_type: number,
  items: orElse(list(searchTerm), []),
});
export type TermBlock = Read<typeof termBlock>;

/** A vendor with his matching products, a sponsored lane, or products alone. The last two may name no vendor. */
export const searchResultItem = converted(
  record({
    ...vendorFields,
    products: orElse(list(listedProduct), []),
    platform_name: text,
    product_id: number,
    product_name: text,
    has_promotion: promotionMark,
    is_swimline: boolean,
    title: text,
    show_as_products: boolean,
    max_to_show: number,
  }),
  found => ({...found, id: found.id ?? found.vendor_id, vendor_id: found.vendor_id ?? found.id}),
);
export type SearchResultItem = Read<typeof searchResultItem>;
export type SearchResultProduct = Product;

export const suggestion = record({id: text, suggestion: needed(text)});

/** The single entry that stands for an empty answer has no id, and `empty_word` to show. */
export type Suggestion = {id?: string | null; suggestion: string; empty_word?: string};

export const searchForWord = (typed: string): Suggestion => ({
  id: null,
  suggestion: typed,
  empty_word: `Search for '${typed}'`,
});

/** By vertical, the newest first; 0 holds those of the global search. */
export const recentSearches = table(list(record({search_text: needed(text)})));
export type RecentSearches = Read<typeof recentSearches>;

/** Of a vendor's search results or one of his lists. */
export const productCategory = record({
  name: text,
  name_english: text,
  vendor_id: number,
  products: orElse(list(product), []),
  total_products: number,
});
export type ProductCategory = Read<typeof productCategory>;
