import {shownText} from './common';
import {productFields, withProductIds} from './product';
import {type Choices, choices, customSticker} from './productDetails';
import {
  boolean,
  converted,
  either,
  flag,
  list,
  minutes,
  money,
  needed,
  number,
  oneOf,
  opaque,
  orElse,
  type Read,
  record,
  text,
} from './shape';
import {vendorPro} from './vendor';

/** The summary of a vendor that a basket keeps. */
export const vendorInfo = record({
  id: needed(number),
  platform_id: needed(number),
  vendor_name: text,
  vendor_name_ar: text,
  logo: text,
  delivery_charge: money,
  /** 0 or absent: delivery never becomes free. */
  free_delivery_above: money,
  minimum_order: money,
  DesignType: number,
  is_open: boolean,
  is_busy: boolean,
  is_pro_vendor: boolean,
  is_takeaway: boolean,
  multi_basket: flag,
  delivery_time_min: minutes,
  delivery_time_max: minutes,
  have_gift_feature: boolean,
  share_vendor_message: text,
});
export type VendorInfo = Read<typeof vendorInfo>;

const lineFields = record({
  ...productFields,
  vendor_id: needed(number),
  platform_id: orElse(number, 0),
  product_price: orElse(money, 0),
  quantity: orElse(number, 1),
  itemTotal: orElse(number, 0),
  ...choices.fields,
  comments: shownText,
  custom_sticker: customSticker,
  has_custom_sticker: boolean,
  /** A free drink, paid with stamps. Its quantity is always 1. */
  is_redeemed_by_stamps: boolean,
  is_odz: boolean,
  address_validation: number,
  ref_vendor_id: number,
  /** A code that comes with the product, for orders from `min_amount`. */
  voucher_code: text,
  min_amount: money,
  pro_data: vendorPro,
  product_message: text,
  /** When the line joined its cart. A payment in doubt knows its lines by it. */
  added_at: number,
  /** The unit price that the customer last accepted. */
  last_validated_price: money,
});

/**
 * A line of a basket or of the legacy cart. Baskets say `product_id` and `name`, the legacy cart `id`
 * and `name_english`: a line has both, so it moves between the carts as it is.
 */
export const cartProduct = converted(lineFields, line => {
  const name = line.name_english || line.name || '';
  // Some lists tell only the second picture; the hub and its sheets show the first.
  const product_img = line.product_img || line.product_img_v2;
  return withProductIds({...line, name, name_english: name, product_img});
});
export type CartProduct = Read<typeof cartProduct>;

/** What a line is made from: a product, and any of the line's own fields. */
export type CartItem = Partial<CartProduct> & {
  id: number;
  vendor_id: number;
  platform_id: number;
};

/** Made by `addRequest`, taken by `useAddToCart`. Of the lists only what is marked `added` counts. */
export type AddToCartRequest = Partial<Choices> & {
  item: CartItem;
  vendorInfo?: VendorInfo;
  /** Units to add; with `fromItem` the line's new quantity. */
  quantity?: number;
  /** The request edits the line at `RowIndex`. */
  fromItem?: boolean;
  /** In a basket this counts that vendor's lines only: see `editPosition`. */
  RowIndex?: number;
  is_redeemed_by_stamps?: boolean;
};

export const cartBasket = record({
  basket_id: needed(text),
  vendor_id: needed(number),
  platform_id: needed(number),
  vendor_info: needed(vendorInfo),
  items: orElse(list(cartProduct), []),
  subtotal: orElse(number, 0),
  delivery_charge: orElse(money, 0),
  discount: orElse(number, 0),
  total: orElse(number, 0),
  item_count: orElse(number, 0),
  comments: shownText,
  vehicle_number: text,
  is_takeaway: orElse(boolean, false),
  is_scheduled: orElse(boolean, false),
  scheduled_time: text,
  validation_status: orElse(oneOf('pending', 'valid', 'invalid'), 'pending'),
  validation_errors: orElse(list(either(text, opaque)), []),
  last_validated_at: number,
  is_selected: orElse(boolean, false),
  is_expanded: orElse(boolean, false),
  /** From the last verify. */
  eta_label: text,
  sort: number,
});
export type CartBasket = Read<typeof cartBasket>;

export type UnavailableReason =
  | 'product_removed'
  | 'out_of_stock'
  | 'vendor_closed'
  | 'out_of_zone'
  | 'price_changed'
  | 'minimum_not_met';

export type UnavailableItem = {
  basket_id: string;
  product: CartProduct;
  /** The back end may name others. */
  reason: UnavailableReason | (string & {});
  message?: string;
  message_ar?: string;
  has_alternatives: boolean;
  alternatives_loaded: boolean;
};

export type BasketPriceChange = {
  basket_id: string;
  product_id: number;
  product_name: string;
  product_image?: string;
  old_price: number;
  new_price: number;
  difference: number;
  acknowledged: boolean;
};

export type PriceChange = {
  vendorId: number;
  productId: number;
  /** The line's place in its own basket. Without it the price is that of every line of the product. */
  lineIndex?: number;
  newPrice: number;
  oldPrice: number;
};

export type AlternativeProduct = {
  id: number;
  name: string;
  name_ar?: string;
  product_img?: string;
  price: number;
  vendor_id: number;
  vendor_name?: string;
  similarity_score?: number;
  is_available?: boolean;
  stock_quantity?: number;
  has_promotion?: boolean;
  promotion_price?: number;
  category_id?: number;
  use_stock_system?: boolean;
};
