import {useState} from 'react';

import {haptic} from '@/device/haptics';
import {useUnifiedProductQuantity} from '@/shop/cart/useUnifiedCart';
import {isOn} from '@/utils/isOn';
import {currentStock} from '@/utils/productFacts';

import type {PopupItem, PopupProps} from './popupProps';

/** The pop-up's quantity. With the units in the cart it never exceeds a stock that is counted. */
export function usePopupQuantity(product: PopupItem, {VendorDetails = {}, variables}: PopupProps) {
  const inCart = useUnifiedProductQuantity(
    product.id,
    product.vendor_id ?? VendorDetails.id,
    product.platform_id,
  ).quantity;
  const ofEditedLine = variables?.fromItem ? (product.quantity ?? 0) : 0;
  const [wanted, setWanted] = useState(ofEditedLine || 1);
  const [increases, setIncreases] = useState(0);

  const use_stock_system = VendorDetails.use_stock_system ?? product.use_stock_system ?? 0;
  const isStockManaged = isOn(use_stock_system);
  const stock = currentStock(product);
  const room = isStockManaged ? stock - Math.max(0, inCart - ofEditedLine) : Infinity;
  const quantity = Math.max(0, Math.min(wanted, room));

  return {
    quantity,
    /** How often it has gone up. */
    increases,
    use_stock_system,
    isStockManaged,
    hasNoStock: isStockManaged && stock === 0,
    isAtMost: quantity >= room,
    increase: () => {
      haptic('impactMedium');
      if (quantity < room) {
        setWanted(quantity + 1);
        setIncreases(increases + 1);
      }
    },
    decrease: () => {
      haptic(quantity > 1 ? 'impactMedium' : 'notificationError');
      setWanted(Math.max(1, quantity - 1));
    },
  };
}

export type PopupQuantity = ReturnType<typeof usePopupQuantity>;
