import {useState} from 'react';

import {useShownProduct} from '@/screens/product/state/useShownProduct';
import {useProductParams} from '@/screens/product/useProductParams';
import {useUnifiedProductQuantity} from '@/shop/cart/useUnifiedCart';
import {useAppSelector} from '@/store/hooks';
import {selectTamweenCartById} from '@/store/tamween/tamweenSlice';
import {isOn} from '@/utils/isOn';
import {hasPricePromotion} from '@/utils/price/line';
import {currentStock, offerLimit, verticalCountsStock} from '@/utils/productFacts';

/** What the footer knows of the product, its vendor, its stock and the carts. */
export function useProductInfo() {
  const {
    vendor = {},
    cartType,
    isFromCart = false,
    wantedUnits = 1,
    onRedeemSelection,
  } = useProductParams();
  const product = useShownProduct();
  const currentVertical = useAppSelector(state => Number(state.platform.platform_id));

  const isTamween = cartType === 'tamween';
  const platformId = vendor.platform_id ?? product.platform_id ?? currentVertical;
  const vendorId = product.vendor_id ?? vendor.vendor_id ?? vendor.id;
  const useStockSystem = vendor.use_stock_system ?? product.use_stock_system ?? 0;
  const itemCurrentStock = currentStock(product);
  const inCarts = useUnifiedProductQuantity(product.id, vendorId, platformId).quantity;
  const rations = useAppSelector(state => selectTamweenCartById(state, product.id)?.quantity ?? 0);
  const addedQuantityFromCart = product.quantity || (isTamween ? 0 : inCarts);
  const [chosen, setQuantity] = useState((isFromCart && addedQuantityFromCart) || wantedUnits);

  const isEnabledStockSystem =
    (isTamween || verticalCountsStock(platformId)) && isOn(useStockSystem);
  const lacksStock = isFromCart
    ? itemCurrentStock < addedQuantityFromCart
    : itemCurrentStock <= addedQuantityFromCart;
  /**
   * Units in the carts beside those of this page's counter, which holds an edited line's own. They take
   * nothing from a free drink, which is no part of the offer.
   */
  const otherUnits = onRedeemSelection
    ? 0
    : Math.max(0, (isTamween ? rations : inCarts) - (isFromCart ? addedQuantityFromCart : 0));
  // Whoever opened the page may have asked for more than there is.
  const most = Math.min(
    isEnabledStockSystem ? itemCurrentStock : Infinity,
    (offerLimit(product) ?? Infinity) - otherUnits,
  );

  return {
    product,
    vendor,
    productId: product.id,
    platformId,
    vendorId,
    isTamween,
    isFromCart,
    useStockSystem,
    itemCurrentStock,
    hasPromotion: hasPricePromotion(product),
    addedQuantityFromCart,
    otherUnits,
    isEnabledStockSystem,
    isSoldOut: isOn(product.soldout) || (isEnabledStockSystem && lacksStock),
    quantity: isFromCart ? chosen : Math.max(1, Math.min(chosen, most)),
    setQuantity,
  };
}

export type ProductInfo = ReturnType<typeof useProductInfo>;
