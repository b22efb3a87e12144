import {SectionKind} from '@/constants/listing';
import {isOn} from '@/utils/isOn';

import {card, shownText} from './common';
import {
  bannerListItem,
  categoryTileItem,
  cuisineListItem,
  filterCategoryItem,
  landingCollection,
  sortGroup,
  stampsOnboarding,
  starsVideo,
  vendorCategoryItem,
  vendorStoryGroup,
} from './listingEntries';
import {listedProduct} from './product';
import {reelQuery} from './reels';
import {
  type AnyShape,
  boolean,
  colour,
  converted,
  countSent,
  either,
  flag,
  type Id,
  list,
  needed,
  number,
  oneOf,
  orElse,
  type Read,
  record,
  text,
} from './shape';
import {vendor} from './vendor';

const railOf = <Kind extends SectionKind, Entry extends AnyShape>(kind: Kind, entry: Entry) =>
  record({
    is_swimline: needed(converted(boolean, isRail => isRail || undefined)),
    items_type: needed(oneOf(kind)),
    Header: shownText,
    category_id: number,
    category_slug: text,
    Filter_id: number,
    is_paginated: flag,
    items: orElse(list(entry), []),
  });

/** A rail between the vendors of a list. The entries of a reels rail are the query for its reels. */
export const swimline = either(
  railOf(SectionKind.VENDORS, vendor),
  railOf(SectionKind.PRODUCTS, listedProduct),
  railOf(SectionKind.REELS, reelQuery),
);
export type Swimline = Read<typeof swimline>;

// A rail of an unknown kind may have an id, and must not pass for a vendor.
const vendorListItem = converted(vendor, found =>
  'is_swimline' in found && isOn(found.is_swimline) ? undefined : found,
);

const vendorEntry = either(swimline, vendorListItem);
/** Told apart by `isSwimline` of `store/listing/sections.ts`. */
export type VendorEntry = Read<typeof vendorEntry>;

export const sectionFields = {
  uniqueKey: text,
  id: number,
  /** Some are a `Slug`. */
  category_slug: text,
  Header: text,
  header: text,
  title: text,
  sub_title: text,
  /** What "See All" asks for. */
  Filter_id: number,
  FilterName: text,
  category_id: number,
  /** 1 offers "See All". */
  is_paginated: flag,
  /** 1 makes a rail of a section of products. */
  is_swimline: flag,
  /** 4 is the compact rail. */
  showType: number,
  vendor_count: number,
  maxRows: number,
  bg_image: text,
  bg_color: colour,
  text_color: colour,
  icon: text,
  showVendorDetails: boolean,
  showVendorDetail: boolean,
};

const sectionOf = <Kind extends SectionKind, Entry extends AnyShape>(kind: Kind, entry: Entry) =>
  record({items_type: needed(oneOf(kind)), ...sectionFields, items: orElse(list(entry), [])});

const anySection = either(
  sectionOf(SectionKind.VENDORS, vendorEntry),
  sectionOf(SectionKind.SORT, sortGroup),
  sectionOf(SectionKind.CUISINES, cuisineListItem),
  sectionOf(SectionKind.FILTER_TILES, filterCategoryItem),
  sectionOf(SectionKind.BANNERS, bannerListItem),
  sectionOf(SectionKind.COLLECTIONS, landingCollection),
  sectionOf(SectionKind.VENDORS_HORIZONTAL, vendor),
  sectionOf(SectionKind.PRODUCTS, listedProduct),
  sectionOf(SectionKind.PAGINATED_PRODUCTS, listedProduct),
  sectionOf(SectionKind.BRANDS, vendor),
  sectionOf(SectionKind.BRANDS_SQUARE, vendor),
  sectionOf(SectionKind.BRANDS_COMPACT, vendor),
  sectionOf(SectionKind.BRANDS_VERTICAL, vendor),
  sectionOf(SectionKind.VENDOR_CATEGORIES, vendorCategoryItem),
  sectionOf(SectionKind.CATEGORY_TILES, categoryTileItem),
  sectionOf(SectionKind.STARS_GRID, vendor),
  sectionOf(SectionKind.STARS_PAGER, vendor),
  sectionOf(SectionKind.STARS_STORIES, vendorStoryGroup),
  sectionOf(SectionKind.STARS_VIDEOS, starsVideo),
  sectionOf(SectionKind.REELS, reelQuery),
  sectionOf(SectionKind.ORDER_AGAIN, card),
  sectionOf(SectionKind.CHALLENGE, card),
  sectionOf(SectionKind.COFFEE_MAP, card),
  sectionOf(SectionKind.COFFEE_ONBOARDING, stampsOnboarding),
);

/** By this count a page is full, and another follows. The marketplace's sections have none. */
const countOf = (sent: unknown): {sentCount?: number} => ({sentCount: countSent(sent, 'items')});

/**
 * One section of a listing; switch on its `items_type`. A list drops those of an unknown kind. The
 * title and the vendor switch come under several names: read `Header` and `showVendorDetails`.
 */
export const section = converted(anySection, (found, sent) => ({
  ...found,
  ...countOf(sent),
  Header: found.Header ?? found.header ?? found.title ?? '',
  showVendorDetails: found.showVendorDetails ?? found.showVendorDetail,
}));
export type Section = Read<typeof section>;

/** A section as a partition holds it: always with its key. */
export type ListingSection = Section & {uniqueKey: string};
export type SectionOf<Kind extends SectionKind> = Extract<ListingSection, {items_type: Kind}>;

export const announcement = record({title: shownText, body: needed(text)});
export type Announcement = Read<typeof announcement>;

/** What a guest is told before a treasure deal. */
const loginModal = record({image: text, title: text, description: text});
export type LoginModal = Read<typeof loginModal>;

export const listing = record({
  app_categories: orElse(list(section), []),
  app_annoucement: announcement,
  login_modal: loginModal,
});
export type ListingData = Read<typeof listing>;

/** A chosen chip, with its option if it has any. */
export type FilterBy = {id: number; item_id?: Id};

export type ListingRequest = {
  platform_id: number;
  start: number;
  /** The length of the page, not where it ends. */
  end: number;
  cuisines: number[];
  filter_id: number[];
  filter_by: FilterBy[];
  isLandingPage: true;
  delivery_time?: number;
  /** Of the list that "See All" opens. */
  category_slug?: string;
  /** In place of the delivery point. */
  latitude?: number;
  longitude?: number;
};
