import {PlatformType} from './enumerations';

/** These two verticals have listings of their own; the others share the general one. */
export const GROCERY_PLATFORM_ID = PlatformType.GROCERY;
export const MARKET_PLATFORM_ID = PlatformType.MARKET;
export const SCOPED_PLATFORM_LISTING_IDS = [MARKET_PLATFORM_ID, GROCERY_PLATFORM_ID];

/** Vendors or products in one page of a listing. */
export const PAGE_LENGTH = 51;

/** A section's `items_type`. */
export enum SectionKind {
  SORT = 'sort',
  CUISINES = 'cuisines',
  FILTER_TILES = 'filter_tiles',
  BANNERS = 'banners',
  COLLECTIONS = 'collections',
  VENDORS = 'vendors',
  VENDORS_HORIZONTAL = 'vendors_horizontal',
  PRODUCTS = 'products',
  PAGINATED_PRODUCTS = 'paginated_products',
  BRANDS = 'vendors_logo',
  BRANDS_SQUARE = 'vendors_logo_square',
  BRANDS_COMPACT = 'vendors_logo_compact',
  BRANDS_VERTICAL = 'vendors_logo_vertical',
  VENDOR_CATEGORIES = 'vendor_categories',
  CATEGORY_TILES = 'category_tiles',
  STARS_GRID = 'stars_grid',
  STARS_PAGER = 'stars_pager',
  STARS_STORIES = 'stars_stories',
  STARS_VIDEOS = 'stars_videos',
  REELS = 'reels',
  ORDER_AGAIN = 'order_again',
  CHALLENGE = 'challenge',
  COFFEE_MAP = 'coffee_map',
  COFFEE_ONBOARDING = 'coffee_onboarding',
}

/** The values of `category_slug` that have a meaning to the app. */
export enum Slug {
  /** The vertical's main list, which filters replace and pages lengthen. */
  DEFAULT = 'default',
  SORT = 'sort',
  FREE_DELIVERY = 'freedelivery',
  OUT_OF_ZONE = 'outofzone',
}

/** Chips of the sort row that have rules; they travel in `filter_by`. */
export enum ChipId {
  OFFERS = 2,
  FAST_DELIVERY = 3,
  FREE_DELIVERY = 4,
  PRO = 7,
  TAKE_AWAY = 8,
  SORT = 9,
  /** Only in the marketplace. */
  PRICE = 11,
}

/** Filter tiles that have rules; they travel in `filter_id`. */
export enum FilterId {
  FREE_DELIVERY = 14,
  /** While it is chosen, further tiles add up instead of replacing each other. */
  OUT_OF_ZONE = 205,
}

/** A banner's `design_type`. */
export enum BannerDesign {
  ROW = 1,
  PILLS = 2,
  CAROUSEL = 3,
  SQUARES = 4,
  GRID = 5,
  SHOPPING_LIST = 6,
  STRIP = 7,
}

export enum VendorListView {
  CARDS = 1,
  LIST = 2,
}
