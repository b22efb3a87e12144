// The assistant names a product's fields in several ways, and writes numbers as text. `looseProduct`
// makes a product of the app out of that: cards, pages and carts take it as any other.

import {PlatformType, PROMOTION_TYPE_IDS} from '@/constants/enumerations';
import {readMoney} from '@/i18n/money';
import type {AddToCartRequest} from '@/records/cart';
import {type Product, product as productShape} from '@/records/product';
import {choices} from '@/records/productDetails';
import {isRecord} from '@/records/shape';
import {addRequest, type KnownVendor} from '@/shop/cart/addRequest';
import {isVendors} from '@/store/cart/openVendor';
import {latinDigits} from '@/utils/digits';
import {isOn} from '@/utils/isOn';
import {toImageUrl} from '@/utils/pictures';
import {isBxGx} from '@/utils/price/freeQuantity';
import {hasPricePromotion, unitPrice} from '@/utils/price/line';

type Fields = Record<string, unknown>;
/** `comments` are the customer's wishes: "no onions". */
export type ChatProduct = Product & {id: number; vendor_id: number; comments?: string};
type Known = KnownVendor | null;

const fieldsOf = (value: unknown): Fields => (isRecord(value) ? value : {});

/** The first value that is there, be it 0 or empty. */
const given = (...values: unknown[]) => values.find(value => value !== undefined && value !== null);

const firstText = (...values: unknown[]) => values.map(norm).find(Boolean) ?? '';

/** A value as ids are compared: one product is 7, "7" and " 7 ". A record has no text. */
export const norm = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value).trim() : '';

/** Whole units, at least 1. */
export function parseAIAddQuantity(value: unknown, fallback = 1): number {
  const quantity = Number(norm(value));
  return Number.isFinite(quantity) && quantity >= 1 ? Math.floor(quantity) : fallback;
}

export function getProductPlatformId(product: object, vendor?: Known): number {
  const {platform_id, platformId, vendor: own, vendor_details} = fieldsOf(product);
  const {platform_id: ofVendor} = fieldsOf(own);
  const {platform_id: ofDetails} = fieldsOf(vendor_details);
  const id = given(platform_id, platformId, ofVendor, ofDetails, vendor?.platform_id);
  return Number(id) || PlatformType.RESTAURANT;
}

export function resolveAIVendorLogo(product: object, vendor?: Known): string {
  const {vendor_logo, vendor_image, restaurant_icon, vendor: nested} = fieldsOf(product);
  const own = fieldsOf(nested);
  return firstText(
    ...[vendor_logo, vendor_image, restaurant_icon],
    ...[own.logo, own.image, own.restaurant_icon],
    ...[vendor?.logo, vendor?.vendor_logo, vendor?.restaurant_icon, vendor?.image],
  );
}

/** No screen uses it. */
export function resolveAIProductImage(product: object): string {
  const {product_img, product_img_v2, product_image, image} = fieldsOf(product);
  return firstText(product_img, product_img_v2, product_image, image);
}

const FIGURES = /(\d+(?:\.\d+)?)(?:\s*[-–]\s*(\d+(?:\.\d+)?))?/;
const HOURS = /\d\s*(?:h|س)/i;

/** In minutes. A text without a figure says nothing, and no time is made up for it. */
export function resolveAIDeliveryTimes(product: object, vendor?: Known) {
  const {eta, delivery_time, delivery_time_min, vendor: nested} = fieldsOf(product);
  const own = fieldsOf(nested);
  const told = given(eta, delivery_time, delivery_time_min, own.eta, own.delivery_time);
  const text = latinDigits(norm(told));
  const [, from, to = from] = FIGURES.exec(text) ?? [];
  const minutes = (figure?: string) => Math.round(Number(figure) * (HOURS.test(text) ? 60 : 1));
  const isTold = minutes(from) > 0;
  const {averageDeliveryTime, ...held} = vendor ?? {};
  return {
    delivery_time_min: isTold ? minutes(from) : (held.delivery_time_min ?? averageDeliveryTime),
    delivery_time_max: isTold ? minutes(to) : (held.delivery_time_max ?? averageDeliveryTime),
  };
}

const vendorIdOf = (product: Fields) =>
  given(product.vendor_id, product.vendor_id_alias, product.Vendor_id, product.vendorId);

/** The vendor's record, unless it is another's: the page that was opened last may be any vendor's. */
function vendorOf(product: Fields, held?: Known): KnownVendor {
  const ids = [vendorIdOf(product), held?.id ?? held?.vendor_id].map(norm);
  return held && (ids.includes('') || isVendors(held, ids[0])) ? held : {};
}

/** What the product tells of its vendor, over the record that the app holds of him. */
export function mergeVendorDetailsForAIProduct(product: object, held?: Known): KnownVendor {
  const fields = fieldsOf(product);
  const vendor = vendorOf(fields, held);
  const id = Number(vendorIdOf(fields) ?? vendor.id ?? vendor.vendor_id) || undefined;
  const own = firstText(fields.vendor_name);
  return {
    ...vendor,
    ...resolveAIDeliveryTimes(fields, vendor),
    id,
    vendor_id: id,
    vendor_name: own || vendor.vendor_name || vendor.name_english,
    name_english: vendor.name_english || own,
    logo: resolveAIVendorLogo(fields, vendor) || undefined,
    platform_id: getProductPlatformId(fields, vendor),
  };
}

/** A picture may be an address, or the JSON text or record of its paths. */
function picturesOf({product_img, product_img_v2, product_image, image}: Fields) {
  const paths = [product_image, product_img].find(
    value => isRecord(value) || norm(value).startsWith('{'),
  );
  const addresses = [product_img, product_img_v2, product_image, image].filter(
    value => value !== paths,
  );
  return {
    product_image: isRecord(paths) ? JSON.stringify(paths) : paths,
    product_img: firstText(...addresses) || undefined,
  };
}

/** Only a price that comes down is a promotion. Free units ("buy one, get one") keep their own mark. */
function pricesOf(product: Fields): Partial<Product> {
  const product_price = readMoney(product.product_price) || readMoney(product.price);
  const {discount_price, sale_price, current_price} = product;
  const sent = given(product.promotion_price, discount_price, sale_price, current_price);
  const rule = {
    has_promotion: isOn(product.has_promotion) ? 1 : 0,
    promotion_type_id: Number(product.promotion_type_id) || undefined,
    promotion_value: readMoney(product.promotion_value),
  } as const;
  const promotion_price = readMoney(sent) ?? unitPrice({...rule, product_price});
  if (product_price && promotion_price > 0 && promotion_price < product_price) {
    const {DISC_QAR} = PROMOTION_TYPE_IDS;
    const isKnown = hasPricePromotion(rule);
    const promotion_type_id = isKnown ? rule.promotion_type_id : DISC_QAR;
    const off = promotion_type_id === DISC_QAR ? product_price - promotion_price : undefined;
    const promotion_value = (isKnown ? rule.promotion_value : undefined) ?? off;
    return {product_price, promotion_price, has_promotion: 1, promotion_type_id, promotion_value};
  }
  const isFreeUnits = isBxGx({...rule, quantity: 3});
  return {product_price, ...(isFreeUnits ? rule : NO_PROMOTION)};
}

const NO_PROMOTION = {
  has_promotion: 0,
  promotion_type_id: undefined,
  promotion_value: undefined,
  promotion_price: undefined,
} as const;

/**
 * The product of the app that the assistant means, with its vendor's name, logo and times; nothing
 * without the ids of both. `held` is what the app knows of a vendor, be it this one or another.
 */
export function looseProduct(value: unknown, held?: Known): ChatProduct | undefined {
  const fields = fieldsOf(value);
  // Its pages would take a quantity for that of a cart line.
  const {vendor: _own, vendor_details: _details, qty: _qty, quantity: _quantity, ...told} = fields;
  const vendor = mergeVendorDetailsForAIProduct(fields, held);
  const id = given(fields.product_id, fields.id, fields.ProductId);
  const isStockTold = given(fields.current_stock) !== undefined;
  const found = productShape.read({
    ...told,
    ...picturesOf(fields),
    ...pricesOf(fields),
    id,
    product_id: id,
    name_english: firstText(fields.name_english, fields.name, fields.product_name, fields.name_ar),
    vendor_id: vendor.id,
    vendor_name: vendor.vendor_name,
    vendor_logo: vendor.logo,
    platform_id: vendor.platform_id,
    delivery_time_min: vendor.delivery_time_min,
    delivery_time_max: vendor.delivery_time_max,
    DesignType: vendor.DesignType || fields.DesignType,
    multi_basket: vendor.multi_basket ?? fields.multi_basket,
    // A stock that the assistant has not told is none that has run out.
    use_stock_system: isStockTold ? vendor.use_stock_system || fields.use_stock_system : 0,
    treasureId: vendor.treasureId ?? fields.treasureId,
  });
  const comments = norm(fields.comments);
  return found?.id && vendor.id
    ? {...found, id: found.id, vendor_id: vendor.id, comments}
    : undefined;
}

/**
 * For a cart line: the page of all carts shows `product_img` alone. A line of the product's own page takes
 * the whole address from the details.
 */
export const withPicture = <P extends Product>(product: P): P => ({
  ...product,
  product_img: product.product_img || toImageUrl(product.product_image) || undefined,
});

/** The request with which `useAddToCart` takes a product of `looseProduct`. */
export function buildMovaroAIAddPayload(
  product: ChatProduct,
  vendor?: Known,
  quantity = 1,
): AddToCartRequest {
  const merged = mergeVendorDetailsForAIProduct(product, vendor);
  const {comments} = product;
  return addRequest(withPicture(product), merged, {...choices.read(product), quantity, comments});
}
