// What the sections of a listing hold, besides vendors and products.
import {badge, idOrNone, shownText, target, vendorRef} from './common';
import {
  boolean,
  colour,
  either,
  flag,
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

const filterOptionItem = record({id: needed(either(number, id)), text: shownText});
export type FilterOptionItem = Read<typeof filterOptionItem>;

const filterChipItem = record({
  /** Some are a `ChipId`. */
  id: needed(number),
  label: shownText,
  /** A chip with options opens a sheet; one without toggles. */
  items: orElse(list(filterOptionItem), []),
  /** "pill" sets the options side by side. */
  items_type: text,
  prefixIconEnabled: boolean,
  icon: text,
  is_enabled: boolean,
});
export type FilterChipItem = Read<typeof filterChipItem>;

export const cuisineListItem = record({
  id: needed(number),
  name_english: shownText,
  image: text,
  image_v2: text,
  show_as_filter: boolean,
});
export type CuisineListItem = Read<typeof cuisineListItem>;

/** An entry of the sort row. Each has one of the three lists. */
export const sortGroup = record({
  filters: list(filterChipItem),
  cuisines: list(cuisineListItem),
  sliderLabels: list(text),
});
export type SortGroup = Read<typeof sortGroup>;

export const filterCategoryItem = record({
  id: needed(number),
  name: shownText,
  category_slug: text,
  category_img: text,
  bg_color: colour,
  txt_color: colour,
  /** 1 is a tile with a picture, any other a pill. */
  DesignType: orElse(number, 1),
});
export type FilterCategoryItem = Read<typeof filterCategoryItem>;

export const bannerListItem = record({
  ...target.fields,
  id: number,
  /** A `BannerDesign`; the first banner's decides for its section. */
  design_type: number,
  banner_image: text,
  bg_color: colour,
  txt_color: colour,
  list_id: idOrNone,
  title: text,
  product_id: number,
  has_options: flag,
  vendor_name: text,
  name_english: text,
  category_slug: text,
});
export type BannerListItem = Read<typeof bannerListItem>;

export const landingCollection = record({
  id: needed(number),
  category_img: text,
  category_slug: text,
  navigateTo: text,
});
export type LandingCollection = Read<typeof landingCollection>;

const ofVendor = {...vendorRef.fields, vendor_id: needed(number)};

export const vendorCategoryItem = record({
  ...ofVendor,
  image: text,
  name_english: text,
  title: text,
  /** Sent back as they came. */
  filters: list(untouched),
});
export type VendorCategoryItem = Read<typeof vendorCategoryItem>;

export const categoryTileItem = record({
  ...ofVendor,
  banner_image: text,
  banner_name: shownText,
  name: shownText,
  name_english: text,
  image: text,
  badge,
  bgColor: colour,
  textColor: colour,
  product_id: number,
  product_name: text,
});
export type CategoryTileItem = Read<typeof categoryTileItem>;

export const vendorStoryGroup = record({
  ...vendorRef.fields,
  vendorId: number,
  vendorName: shownText,
  vendorImage: text,
  story_date: text,
  stories: needed(list(record({storyId: needed(id), source: needed(text), isViewed: boolean}))),
});
export type VendorStoryGroup = Read<typeof vendorStoryGroup>;

export const starsVideo = record({
  ...vendorRef.fields,
  source: needed(text),
  thumbnail: text,
  vendor_name: shownText,
  vendor_image: text,
  subtitle: shownText,
  /** The video of a chat message. */
  from_chart: boolean,
});
export type StarsVideo = Read<typeof starsVideo>;

const stampsOnboardingInfo = record({
  image: text,
  title: shownText,
  description: shownText,
  action_text: shownText,
});
export type StampsOnboardingInfo = Read<typeof stampsOnboardingInfo>;

/** The banner of the coffee listing, and the sheet that it opens. */
export const stampsOnboarding = record({image: text, info: stampsOnboardingInfo});
