// The sections of a vendor's landing page.
import {idOrNone, shownText} from './common';
import {bannerListItem} from './listingEntries';
import {listedProduct} from './product';
import {
  colour,
  either,
  flag,
  list,
  needed,
  number,
  oneOf,
  orElse,
  type Read,
  record,
  text,
} from './shape';

const groupCategory = record({
  id: needed(number),
  name_english: shownText,
  /** On the tile; `image` is the banner of its menu. */
  icon: text,
  image: text,
  color_code: colour,
  product_count: number,
  top_cat_id: number,
});
export type GroupCategory = Read<typeof groupCategory>;

export const categoryGroup = record({
  name_english: shownText,
  /** Tiles in a line. */
  show_type: orElse(oneOf(2, 3, 4), 4),
  /** Lines shown before "See All". */
  maxRows: number,
  categories: orElse(list(groupCategory), []),
});
export type CategoryGroup = Read<typeof categoryGroup>;

const brandTile = record({
  id: number,
  list_id: idOrNone,
  title: shownText,
  vendor_logo: text,
  image: text,
});
export type BrandTile = Read<typeof brandTile>;

const productShelf = record({
  title: text,
  sub_title: text,
  text_color: colour,
  bg_image: text,
  is_paginated: flag,
  custom_list_id: idOrNone,
  products: orElse(list(listedProduct), []),
});

const brandSection = record({
  item_type: needed(
    oneOf('custom_list_group_small', 'custom_list_group_small_2_line', 'custom_list_group_large'),
  ),
  title: shownText,
  /** "horizontal" fills the upper of two lines first. */
  ranking_type: text,
  items: orElse(list(brandTile), []),
});
export type BrandSection = Read<typeof brandSection>;

/** A section of an unknown type is left out. */
export const vendorSection = either(
  record({item_type: needed(oneOf('banners')), items: orElse(list(bannerListItem), [])}),
  record({
    item_type: needed(oneOf('custom_list_group_full_width')),
    items: orElse(list(bannerListItem), []),
  }),
  record({item_type: needed(oneOf('categories')), items: orElse(list(categoryGroup), [])}),
  record({item_type: needed(oneOf('products')), items: orElse(list(productShelf), [])}),
  // It asks for its products itself.
  record({item_type: needed(oneOf('top_products')), title: text}),
  brandSection,
);
export type VendorSection = Read<typeof vendorSection>;
