import {SectionKind} from '@/constants/listing';

import {shownText} from './common';
import {sectionFields} from './listing';
import {bannerListItem} from './listingEntries';
import {listedProduct} from './product';
import {
  type AnyShape,
  boolean,
  colour,
  converted,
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
import {vendor} from './vendor';

/** The one `items_type` that only the marketplace has. */
export const CATEGORIES = 'categories';

const marketCategory = record({
  id: needed(number),
  name: shownText,
  image: text,
  /** A tile with a picture; otherwise a pill with the name. */
  has_icon: orElse(boolean, false),
  bgColor: colour,
});
export type MarketCategory = Read<typeof marketCategory>;

const marketOption = record({id: needed(number), text, name: text});

const marketFilter = record({
  /** Some are a `ChipId`. */
  id: needed(number),
  label: shownText,
  /** "number" is a price range, "pill" sets the options side by side. */
  items_type: text,
  items: orElse(list(marketOption), []),
  category_img: text,
  prefixIconEnabled: boolean,
});
export type MarketFilter = Read<typeof marketFilter>;

const sectionOf = <const Kind extends string, Entry extends AnyShape>(kind: Kind, entry: Entry) =>
  record({
    ...sectionFields,
    items_type: needed(oneOf(kind)),
    Position: number,
    is_section: flag,
    has_more: boolean,
    items: orElse(list(entry), []),
  });

type Named = {items_type: string; Header?: string; header?: string; showVendorDetails?: boolean};

/** Makes a section what the rows of the landings take. */
const named = <Section extends Named>(found: Section) => ({
  ...found,
  uniqueKey: found.items_type,
  Header: found.Header ?? found.header ?? '',
  showVendorDetails: found.showVendorDetails,
});

const brands = either(
  sectionOf(SectionKind.BRANDS, vendor),
  sectionOf(SectionKind.BRANDS_SQUARE, vendor),
  sectionOf(SectionKind.BRANDS_COMPACT, vendor),
  sectionOf(SectionKind.BRANDS_VERTICAL, vendor),
);
const products = sectionOf(SectionKind.PRODUCTS, listedProduct);

function isMarkedAsSection(entry: Record<string, unknown>) {
  const {is_swimline, is_section, items} = entry;
  return Boolean(
    flag.read(is_swimline) || flag.read(is_section) || (Array.isArray(items) && items.length),
  );
}

const innerSection = converted(
  either(products, brands, sectionOf(SectionKind.VENDORS, vendor)),
  found => (isMarkedAsSection(found) ? {...named(found), is_section: 1 as const} : undefined),
);
export type InnerSection = Read<typeof innerSection>;

// A section of an unknown kind may have an id, and must not pass for a product.
const listingEntry = either(
  innerSection,
  converted(listedProduct, found => (isMarkedAsSection(found) ? undefined : found)),
);
/** A product of the paged listing, or a section between them: see `isInnerSection`. */
export type ListingEntry = Read<typeof listingEntry>;

export const isInnerSection = (entry: ListingEntry): entry is InnerSection =>
  'is_section' in entry && entry.is_section === 1;

const swimlane = converted(products, found =>
  found.is_swimline ? {...found, is_swimline: 1 as const} : undefined,
);
const pagedListing = converted(sectionOf(SectionKind.PRODUCTS, listingEntry), found => ({
  ...found,
  is_swimline: 0 as const,
}));

/** A list drops the sections of any other kind, such as "collections". */
export const marketSection = converted(
  either(
    swimlane,
    pagedListing,
    brands,
    sectionOf(CATEGORIES, marketCategory),
    sectionOf(SectionKind.BANNERS, bannerListItem),
    sectionOf(SectionKind.SORT, record({filters: list(marketFilter)})),
  ),
  found => named(found),
);
export type MarketSection = Read<typeof marketSection>;
export type SortSection = Extract<MarketSection, {items_type: SectionKind.SORT}>;
export type DefaultProducts = Extract<MarketSection, {is_swimline: 0}>;

/** The section that holds the paged listing. Every other one of products is a rail. */
export const isDefaultProducts = (section: MarketSection): section is DefaultProducts =>
  section.items_type === SectionKind.PRODUCTS && section.is_swimline !== 1;

/** A chosen filter, with its option or with one bound of a price. */
export type FilterEntry = {id: number; item_id?: number; value?: number};

export type MarketplaceRequest = {
  platform_id: number;
  /** Counted from 1. */
  page?: number;
  category_id?: number;
  filter_by?: FilterEntry[];
  filter_id?: number[];
  cuisines?: number[];
};
