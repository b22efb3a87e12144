// What the assistant's answers bring of shops and orders. A field may have several names, so these
// make the app's own records of it.

import {PlatformType, VendorDesign} from '@/constants/enumerations';

import {shownText} from './common';
import {orderRow, SHOP_ORDER} from './orderList';
import {
  boolean,
  converted,
  either,
  list,
  minutes,
  number,
  opaque,
  type Read,
  record,
  scalar,
  text,
} from './shape';
import {type Vendor, vendor} from './vendor';

/** Only a number names a landing page: "2" as text opens the menu. */
const design = converted(scalar, value => (typeof value === 'number' ? value : VendorDesign.MENU));

/** The search that an answer's results are from. Vendor search gets the record as it came. */
export const assistantSearch = record({
  /** "vendor": inside one vendor. */
  type: text,
  vendor_id: number,
  platform_id: number,
  platform: number,
  design_type: design,
  designType: design,
  /** What is sought inside the vendor. */
  search_inside: text,
  search_term: text,
  have_discount: boolean,
  free_delivery: boolean,
  vendor_params: opaque,
  img_url: text,
  vendor_banner: text,
  enable_info: number,
  infinite_scroll_disabled: boolean,
});

const nameOf = converted(
  either(text, record({name_english: text, name: text})),
  found => (typeof found === 'string' ? found : found.name_english || found.name) || undefined,
);

const looseVendor = record({
  id: number,
  vendor_id: number,
  platform_id: number,
  DesignType: design,
  designType: design,

  restaurant_icon: text,
  vendor_logo: text,
  image: text,
  vendor_banner: text,
  cover_image: text,

  eta: minutes,
  delivery_time: minutes,
  time_unit: text,
  rate: number,
  rating: number,
  is_pro_vendor: boolean,
  is_pro: boolean,
  pro: boolean,

  cuisines: either(text, list(nameOf)),
  cuisine_text: text,
  description: text,
  slogan_tag_english: text,
});

const cuisinesOf = ({cuisines = '', ...found}: Read<typeof looseVendor>) =>
  (typeof cuisines === 'string' ? cuisines : cuisines.join(' · ')) ||
  found.cuisine_text ||
  found.description ||
  found.slogan_tag_english;

/** A vendor of an answer as the app's lists have him. No delivery time is made up. */
export const assistantVendor = converted(looseVendor, found => {
  const logo = found.restaurant_icon || found.vendor_logo || found.image;
  const cover = found.vendor_banner || found.cover_image || found.image || logo;
  return vendor.read({
    ...found,
    id: found.vendor_id || found.id,
    vendor_id: found.vendor_id || found.id,
    platform_id: found.platform_id || PlatformType.RESTAURANT,
    DesignType: found.DesignType ?? found.designType ?? 0,
    restaurant_icon: logo,
    vendor_logo: logo,
    image: cover,
    vendor_banner: cover,
    eta: found.eta ?? found.delivery_time,
    rate: found.rate ?? found.rating,
    is_pro_vendor: found.is_pro_vendor || found.is_pro || found.pro || false,
    cuisines: undefined,
    slogan_tag_english: cuisinesOf(found),
  }) as AssistantVendor | undefined;
});
export type AssistantVendor = Vendor & {
  free_delivery?: unknown;
  free_delivery_text?: string;
  /** Goes into the event of the opened page. */
  cuisine_details?: unknown;
};

export const assistantCuisine = record({
  id: number,
  name_english: shownText,
  name: shownText,
  image_v2: text,
  image: text,
});
export type AssistantCuisine = Read<typeof assistantCuisine>;

/** An order under way, which may come under one number alone and without its kind. */
export const assistantLiveOrder = converted(opaque, ({id, order_id, service_type, ...others}) =>
  orderRow.read({
    ...others,
    id: id ?? order_id,
    order_id,
    service_type: service_type ?? SHOP_ORDER,
  }),
);

export const assistantWallet = record({balance: scalar, currency: text, label: text});
