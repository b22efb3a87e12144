import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

import {useText} from '@/hooks/useText';
import type {CartProduct} from '@/records/cart';
import {cartEta} from '@/shop/cart/cartButton/cartEta';
import {priceTotals} from '@/shop/cart/cartButton/priceTotals';
import {selectVendorDetailsOf} from '@/store/cart/openVendor';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {isRidir} from '@/store/multiCart/baskets';
import {deriveVendorTakeaway} from '@/store/multiCart/cartModes';
import {discountLevelOf} from '@/store/treasure/discountLevel';
import {sumCartPromotionalTotals} from '@/utils/price/line';

import {loadVendorOf} from './lines/useLineEditing';

/** Totals, delivery time and vendor of the cart's lines. */
export function useCartFacts(lines: readonly CartProduct[]) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const text = useText();
  const [first] = lines;
  const unit = text('min', 'min');
  const vendor = useAppSelector(state => selectVendorDetailsOf(state, first?.vendor_id));
  const displayEta = useAppSelector(state => cartEta(state, lines, unit));
  const treasureDiscount = useAppSelector(state => discountLevelOf(state, lines)?.discount);
  const isCollected = useAppSelector(state => deriveVendorTakeaway(state, first?.vendor_id));

  // A treasure's levels come with its vendor's details, which also tell when it has ended.
  const lacksLevels = useAppSelector(
    state => Boolean(first?.treasureId) && state.treasure.levelsVendorId !== first?.vendor_id,
  );
  const loadLevels = useEffectEvent(() => first && void dispatch(loadVendorOf(first)));
  useEffect(() => {
    // Not from beneath another vendor's page, whose details these would replace.
    if (lacksLevels && isFocused) {
      loadLevels();
    }
  }, [lacksLevels, isFocused]);

  const isMulti = lines.some(({vendor_id}) => vendor_id !== first?.vendor_id);
  // A free drink keeps its price here, so only the back end can tell what such an order lacks.
  const hasFreeDrink = lines.some(line => line.is_redeemed_by_stamps);
  const jointName = first && isRidir(first) ? text('the_stars', 'The Ridir') : undefined;
  const hasDeliveryFee = !isCollected && vendor?.delivery_charge !== 0;
  return {
    cartPriceTotals: priceTotals(sumCartPromotionalTotals(lines), treasureDiscount),
    displayEta,
    vendorName: isMulti ? jointName : first?.vendor_name,
    minimumOrder: (!isMulti && !hasFreeDrink && vendor?.minimum_order) || 0,
    /** From this total on, a member pays no delivery; 0 where nobody pays any. */
    proMinimum:
      hasDeliveryFee && vendor?.is_pro_vendor
        ? (vendor.pro_data?.min_order_value ??
          vendor.pro_vendor?.minOrderValue ??
          first?.pro_data?.min_order_value ??
          0)
        : 0,
  };
}

export type CartFacts = ReturnType<typeof useCartFacts>;
