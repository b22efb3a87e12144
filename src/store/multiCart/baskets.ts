import {PlatformType} from '@/constants/enumerations';
import type {CartBasket, CartProduct, VendorInfo} from '@/records/cart';
import {isRecord} from '@/records/shape';

export type Baskets = Record<string, CartBasket>;

export const createBasketId = (vendorId: number | string, platformId: number | string) =>
  `${vendorId}_${platformId}`;

export function parseBasketId(basketId: string) {
  const [vendorId, platformId] = basketId.split('_');
  return {vendorId: Number(vendorId), platformId: Number(platformId)};
}

/** No screen uses it. */
export function isBasketId(value: unknown): value is string {
  const parts = typeof value === 'string' ? value.split('_') : [];
  return parts.length === 2 && !parts.some(part => Number.isNaN(Number(part)));
}

/** No screen uses it. */
export const isCartProduct = (value: unknown): value is CartProduct =>
  isRecord(value) &&
  typeof value.product_id === 'number' &&
  'vendor_id' in value &&
  'quantity' in value;

export const basketIdOf = (line: {vendor_id: number; platform_id: number}) =>
  createBasketId(line.vendor_id, line.platform_id);

export const createEmptyBasket = (basket_id: string, vendor_info: VendorInfo): CartBasket => ({
  basket_id,
  vendor_id: vendor_info.id,
  platform_id: vendor_info.platform_id,
  vendor_info: {...vendor_info},
  items: [],
  subtotal: 0,
  delivery_charge: vendor_info.delivery_charge ?? 0,
  discount: 0,
  total: 0,
  item_count: 0,
  comments: '',
  is_takeaway: false,
  is_scheduled: false,
  validation_status: 'pending',
  validation_errors: [],
  is_selected: true,
  is_expanded: false,
});

/** Ridir vendors have a basket each, but are shown and ordered as one. */
export const isRidir = ({platform_id}: {platform_id: number}) => platform_id === PlatformType.STARS;

/** The baskets that one cart shows: this one, or all Ridir baskets in the order they were made. */
export const basketsShownWith = (baskets: Baskets, basketId: string): CartBasket[] =>
  Object.values(baskets).filter(basket =>
    isRidir({platform_id: parseBasketId(basketId).platformId})
      ? isRidir(basket)
      : basket.basket_id === basketId,
  );

export const joinLines = (baskets: readonly CartBasket[]) => baskets.flatMap(({items}) => items);

/** Where a line of joined baskets stands in its own vendor's basket. */
export const ownPosition = (joined: readonly CartProduct[], index: number) =>
  joined.slice(0, index).filter(({vendor_id}) => vendor_id === joined[index]?.vendor_id).length;
