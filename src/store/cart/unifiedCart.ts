import {createSelector} from '@reduxjs/toolkit';

import {parseDeliveryTime} from '@/i18n/eta';
import type {CartBasket, CartProduct} from '@/records/cart';
import type {Choices} from '@/records/productDetails';
import type {VendorDetails} from '@/records/vendor';
import {basketIdOf} from '@/store/multiCart/baskets';
import type {RootState} from '@/store/store';
import {productImageValidation} from '@/utils/pictures';
import {unitPrice} from '@/utils/price/line';

import {countOf, sumOf, totalOf} from './lines';
import {selectOwnLines} from './selectors';

export type UnifiedCartItem = Choices &
  Pick<CartProduct, 'custom_sticker' | 'is_redeemed_by_stamps'> & {
    id: number;
    productId: number;
    vendorId: number;
    vendorName: string;
    platformId: number;
    name: string;
    nameAr?: string;
    image?: string;
    price: number;
    quantity: number;
    itemTotal: number;
    hasPromotion: boolean;
    promotionPrice?: number;
    /** What one unit costs without its choices, after the promotion. */
    basePrice: number;
    comments: string;
    designType?: number;
    /** Position in its basket, or in the legacy cart. */
    index: number;
  };

/** A basket or the legacy cart, as screens see it. */
export type UnifiedBasket = {
  basketId: string;
  vendorId: number;
  vendorName: string;
  vendorNameAr?: string;
  vendorLogo?: string;
  platformId: number;
  items: UnifiedCartItem[];
  subtotal: number;
  /** List prices alone: without promotions and choices. */
  originalSubtotal: number;
  deliveryCharge: number;
  discount: number;
  total: number;
  itemCount: number;
  deliveryTimeMin?: number;
  deliveryTimeMax?: number;
  etaLabel?: string;
  sort?: number;
  comments: string;
  isTakeaway: boolean;
  vehicleNumber?: string;
  designType?: number;
  system: 'multi' | 'legacy';
};

/** Add-ons and removals of past orders and older baskets have their text in `name`. */
const named = (extras: Choices['adonsList']) =>
  extras.map(extra => ({...extra, name_english: extra.name || extra.name_english}));

const convertItemToUnified = (line: CartProduct, index: number): UnifiedCartItem => ({
  id: line.id,
  productId: line.product_id,
  vendorId: line.vendor_id,
  vendorName: line.vendor_name ?? '',
  platformId: line.platform_id,
  name: line.name,
  nameAr: line.name_ar,
  image: productImageValidation(line.product_img),
  price: line.product_price,
  quantity: line.quantity,
  itemTotal: line.itemTotal,
  hasPromotion: Boolean(line.has_promotion),
  promotionPrice: line.promotion_price,
  basePrice: unitPrice({...line, adonsList: [], optionList: []}),
  adonsList: named(line.adonsList),
  removeList: named(line.removeList),
  optionList: line.optionList,
  comments: line.comments,
  custom_sticker: line.custom_sticker,
  is_redeemed_by_stamps: line.is_redeemed_by_stamps,
  designType: line.DesignType,
  index,
});

const listTotalOf = (lines: CartProduct[]) =>
  sumOf(lines, line => line.product_price * line.quantity);

export function convertMultiCartBasketToUnified(basket: CartBasket): UnifiedBasket {
  const {vendor_info: vendor, items} = basket;
  const time =
    parseDeliveryTime(null, null, basket.eta_label) ??
    parseDeliveryTime(vendor.delivery_time_min, vendor.delivery_time_max);
  return {
    basketId: basket.basket_id,
    vendorId: basket.vendor_id,
    vendorName: vendor.vendor_name || items[0]?.vendor_name || '',
    vendorNameAr: vendor.vendor_name_ar,
    vendorLogo: vendor.logo,
    platformId: basket.platform_id,
    items: items.map(convertItemToUnified),
    subtotal: basket.subtotal,
    originalSubtotal: listTotalOf(items),
    deliveryCharge: basket.delivery_charge,
    discount: basket.discount,
    total: basket.total,
    itemCount: basket.item_count,
    deliveryTimeMin: time?.min,
    deliveryTimeMax: time?.max,
    etaLabel: basket.eta_label,
    sort: basket.sort,
    comments: basket.comments,
    isTakeaway: basket.is_takeaway,
    vehicleNumber: basket.vehicle_number,
    designType: vendor.DesignType ?? items[0]?.DesignType,
    system: 'multi',
  };
}

/** `opened` is the vendor whose page was opened last; it counts only if the lines are his. */
export function convertLegacyCartToUnifiedBasket(
  lines: CartProduct[],
  opened: Partial<VendorDetails>,
  comments: string,
  vehicleNumber: string,
): UnifiedBasket | null {
  const [first] = lines;
  if (!first) {
    return null;
  }
  const vendor = opened.id === first.vendor_id ? opened : undefined;
  const {delivery_time_min, delivery_time_max, averageDeliveryTime} = {...first, ...vendor};
  const time = parseDeliveryTime(delivery_time_min, delivery_time_max, averageDeliveryTime);
  const subtotal = totalOf(lines);
  const deliveryCharge = vendor?.delivery_charge ?? 0;
  return {
    basketId: basketIdOf(first),
    vendorId: first.vendor_id,
    vendorName: vendor?.vendor_name || first.vendor_name || '',
    vendorNameAr: vendor?.vendor_name_ar,
    vendorLogo: vendor?.logo ?? first.vendor_logo,
    platformId: first.platform_id,
    items: lines.map(convertItemToUnified),
    subtotal,
    originalSubtotal: listTotalOf(lines),
    deliveryCharge,
    discount: 0,
    total: subtotal + deliveryCharge,
    itemCount: countOf(lines),
    deliveryTimeMin: time?.min,
    deliveryTimeMax: time?.max,
    comments,
    isTakeaway: false,
    vehicleNumber: vehicleNumber || undefined,
    designType: first.DesignType,
    system: 'legacy',
  };
}

const selectLegacyBasket = createSelector(
  [
    selectOwnLines,
    (state: RootState) => state.cart.vendorDetails,
    (state: RootState) => state.cart.cartComments,
    (state: RootState) => state.cart.vehicleNumber,
  ],
  convertLegacyCartToUnifiedBasket,
);

/** Every cart with lines: the legacy one first, then the baskets in the order they were made. */
export const selectUnifiedBaskets = createSelector(
  [selectLegacyBasket, (state: RootState) => state.multiCart.baskets],
  (legacy, baskets) => [
    ...(legacy ? [legacy] : []),
    ...Object.values(baskets).map(convertMultiCartBasketToUnified),
  ],
);

/** Unit prices by vendor id, an underscore and product id. */
export type PriceOverrides = Record<string, number>;

export function withPrices(basket: UnifiedBasket, prices: PriceOverrides): UnifiedBasket {
  const items = basket.items.map(item => {
    const price = prices[`${basket.vendorId}_${item.productId}`];
    return price === undefined ? item : {...item, price, itemTotal: price * item.quantity};
  });
  if (items.every((item, index) => item === basket.items[index])) {
    return basket;
  }
  const subtotal = sumOf(items, item => item.itemTotal);
  return {...basket, items, subtotal, total: subtotal + basket.deliveryCharge - basket.discount};
}
