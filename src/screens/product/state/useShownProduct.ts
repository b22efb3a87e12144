import {useProductParams} from '@/screens/product/useProductParams';
import type {ProductItem} from '@/shop/productParams';
import {productId} from '@/utils/productFacts';

import {useProductDetailsContext} from './productDetailsContext';

/** An empty text or list tells no more of a product than none. */
const isKnown = (value: unknown) =>
  Array.isArray(value) ? value.length > 0 : value !== undefined && value !== null && value !== '';

export const knownFacts = (item: ProductItem): ProductItem =>
  Object.fromEntries(Object.entries(item).filter(([, value]) => isKnown(value)));

const NO_PROMOTION: ProductItem = {
  has_promotion: undefined,
  promotion_type_id: undefined,
  promotion_value: undefined,
  promotion_price: undefined,
};

/**
 * The product that the page shows, prices and adds: the one it was opened with, so that the price
 * does not jump, completed by the details where the opener knew less.
 */
export function useShownProduct(): ProductItem {
  const {item, isFromCart} = useProductParams();
  const {product} = useProductDetailsContext().state;
  const {productImageList: _list, pay_later_widget: _widget, ...details} = product ?? {};
  return {
    ...details,
    // A line keeps its price, also when a promotion has begun since it was added.
    ...(isFromCart && item.product_price !== undefined && NO_PROMOTION),
    ...knownFacts(item),
    id: item.product_id ?? productId(item),
    // Lists do not know of stickers, and lines added from a list say "none".
    has_custom_sticker: product?.has_custom_sticker ?? item.has_custom_sticker,
  };
}
