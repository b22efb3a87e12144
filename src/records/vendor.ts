import {badge, fact, latitude, longitude, shownText, tag, vendorRef} from './common';
import {listedProduct} from './product';
import {
  boolean,
  colour,
  converted,
  either,
  flag,
  id,
  jsonText,
  list,
  minutes,
  money,
  needed,
  number,
  opaque,
  orElse,
  type Read,
  record,
  text,
  truthy,
} from './shape';

/** What membership gives at one vendor. */
export const vendorPro = record({
  is_pro_vendor: boolean,
  text: text,
  action: text,
  btn_text: text,
  bg_color: colour,
  text_color: colour,
  min_order_value: money,
});
export type VendorPro = Read<typeof vendorPro>;

export const vendorFields = {
  ...vendorRef.fields,
  id: number,
  name_english: text,
  name: text,
  vendor_name: text,
  name_ar: text,
  vendor_name_ar: text,
  /** The line of cuisines below the name. */
  slogan_tag_english: text,
  description: text,
  cuisines: list(record({name: shownText, image: text})),
  chefs: list(record({id: needed(either(number, id)), name: shownText, image: text})),

  vendor_logo: text,
  restaurant_icon: text,
  logo: text,
  vendor_image: text,
  /** The cover. */
  image: text,
  vendor_banner: text,

  open: flag,
  /** Minutes; "0" when the vendor is not busy. */
  busy_by_min: text,
  favourite: flag,
  tags: orElse(list(tag), []),
  badge,
  is_promoted: flag,
  discount_percentage: either(number, truthy),
  discount_en: text,
  /** Such as 4.5 or "4.5 (200+)". */
  rate: either(number, needed(text)),
  rating: either(number, needed(text)),

  eta: minutes,
  averageDeliveryTime: minutes,
  time_unit: text,
  averageDeliveryTimeUnit: text,
  eta_label: text,
  duration_label: text,
  delivery_time_min: minutes,
  delivery_time_max: minutes,
  /** Kilometres from the delivery point, or a text with its unit. */
  distance: either(number, needed(text)),
  distance_label: text,
  distance_text: text,
  vendor_lat: latitude,
  vendor_lng: longitude,
  latitude,
  longitude,
  branch_name: text,
  has_branches: flag,
  num_branches: number,

  delivery_charge: money,
  has_takeaway: flag,
  has_stamps: flag,
  is_pro_vendor: boolean,
  pro_data: vendorPro,
  multi_basket: flag,
  use_stock_system: flag,

  num_of_cols: number,
  /** 1: the menu is a grid of tiles, whatever the vertical. */
  FlowType: number,
  is_brand: boolean,
  hide_slogan_tag: boolean,
  horizontal_design: flag,
  hide_name: boolean,
  hide_eta: boolean,
  showVendorImage: boolean,
  products: list(listedProduct),
};

/** Lists name a vendor by either id. One without any is no vendor. */
export function withVendorIds<V extends {id?: number; vendor_id?: number}>(found: V) {
  const id = found.id ?? found.vendor_id;
  return id === undefined ? undefined : {...found, id, vendor_id: found.vendor_id ?? id};
}

export const vendor = converted(record(vendorFields), withVendorIds);
export type Vendor = Read<typeof vendor>;

export const vendorDetails = converted(
  record({
    ...vendorFields,
    /** A further id under which the record counts as the vendor that was asked for. */
    requested_vendor_id: number,
    app_image: text,
    banner: text,
    hide_page_header: boolean,
    shareVendorMessage: text,
    share_vendor_message: text,
    isMovaroCharity: boolean,
    isTreasureVendor: boolean,
    cuisine_details: either(opaque, jsonText(opaque)),
    free_delivery_above: money,
    minimum_order: money,
    have_gift_feature: boolean,
    is_open: boolean,
    is_busy: boolean,
    is_takeaway: boolean,
    is_delivery_by_vendor: boolean,
    /** Names the minimum where `pro_data` does not. */
    pro_vendor: record({minOrderValue: money}),
    opening_hours: list(fact),
  }),
  withVendorIds,
);
export type VendorDetails = Read<typeof vendorDetails>;
