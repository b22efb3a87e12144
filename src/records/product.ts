import {shownText, tag, vendorRef} from './common';
import {
  boolean,
  converted,
  either,
  flag,
  id,
  list,
  minutes,
  money,
  nullable,
  number,
  orElse,
  type Read,
  record,
  scalar,
  text,
} from './shape';

/** Only the number 1 and `true` promote: a "1" as text is none of the operator's marks. */
export const promotionMark = converted(scalar, (value): 0 | 1 =>
  value === 1 || value === true ? 1 : 0,
);

export const productFields = {
  ...vendorRef.fields,
  id: number,
  product_id: number,
  name_english: shownText,
  product_name: text,
  name: text,
  name_ar: text,
  description_english: text,
  share_product_message: text,
  category_filter_id: either(number, id),

  product_img: text,
  product_img_v2: text,
  /** JSON text {appbanner, imageBig, imageSmall, imageSquare}: paths below the start-up `image_url`. */
  product_image: text,

  /** Absent: no price, which is not a price of 0. */
  product_price: money,
  has_promotion: promotionMark,
  /** One of `PROMOTION_TYPE_IDS`. */
  promotion_type_id: number,
  promotion_value: money,
  promotion_price: money,
  promotion_type: text,
  discount: number,
  price_on_selection: boolean,

  has_options: flag,
  use_stock_system: flag,
  current_stock: number,
  soldout: flag,
  per_customer_limit: number,
  tags: orElse(list(tag), []),
  num_stamps_earn: number,
  stamps_icon: text,
  algo_type: text,

  // Of its vendor.
  vendor_name: text,
  vendor_logo: text,
  restaurant_icon: text,
  logo: text,
  platform_name: text,
  slogan_tag_english: text,
  open: flag,
  busy_by_min: text,
  is_pro_vendor: boolean,
  multi_basket: flag,
  delivery_time_min: minutes,
  delivery_time_max: minutes,
  averageDeliveryTime: minutes,
  eta: minutes,
  /** Of a deal. Only null says that its delivery is not free. */
  free_delivery_text: nullable(text),
  showVendorDetails: boolean,
};

/** Lists name a product by either id. One without any is no product. Completes `found` itself, which a shape has just made. */
export function withProductIds<P extends {id?: number; product_id?: number}>(found: P) {
  const id = found.id ?? found.product_id;
  return id === undefined
    ? undefined
    : Object.assign(found, {id, product_id: found.product_id ?? id});
}

export const product = converted(record(productFields), withProductIds);
export type Product = Read<typeof product>;

/** Of a rail or a list beyond one menu: there an `id` beside the `product_id` may be the entry's own. */
export const listedProduct = converted(record(productFields), found =>
  withProductIds(Object.assign(found, {id: found.product_id || found.id})),
);

/** Of a list of deals. Some tell of their promotion only by a `promotion_price` below the price. */
export const deal = converted(listedProduct, found => {
  const {has_promotion, promotion_price = 0, product_price = 0} = found;
  const isLower = promotion_price > 0 && promotion_price < product_price;
  return has_promotion === undefined && isLower ? {...found, has_promotion: 1 as const} : found;
});
