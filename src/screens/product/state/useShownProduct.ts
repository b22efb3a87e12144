import {useProductParams} from '@/screens/product/useProductParams';
import type {ProductItem} from '@/shop/productParams';
import {productId} from '@/utils/productFacts';

import {useProductDetailsContext} from './productDetailsContext';

/**
 * The product that the page shows, prices and adds: the one it was opened with, so that the price
 * does not jump, completed by the details where the opener knew less.
 */
export function useShownProduct(): ProductItem {
  const {item} = useProductParams();
  const {product} = useProductDetailsContext().state;
  const {productImageList: _list, pay_later_widget: _widget, ...details} = product ?? {};
  const known = Object.entries(item).filter(([, value]) => value !== undefined && value !== null);
  return {
    ...details,
    ...Object.fromEntries(known),
    id: item.product_id ?? productId(item),
    // Lists do not know of stickers, and lines added from a list say "none".
    has_custom_sticker: product?.has_custom_sticker ?? item.has_custom_sticker,
  };
}
