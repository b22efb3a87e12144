import {useEffect, useEffectEvent} from 'react';

import {useText} from '@/hooks/useText';
import type {CartProduct} from '@/records/cart';
import {selectVendorDetailsOf} from '@/store/cart/openVendor';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {discountLevelOf} from '@/store/treasure/discountLevel';
import {sumCartPromotionalTotals} from '@/utils/price/line';

import {loadVendorOf} from './lines/useLineEditing';
import {cartEta} from './shared/cartButton/cartEta';
import {priceTotals} from './shared/cartButton/priceTotals';

/** Totals, delivery time and vendor of the cart's lines. */
export function useCartFacts(lines: readonly CartProduct[]) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const text = useText();
  const [first] = lines;
  const unit = text('min', 'min');
  const vendor = useAppSelector(state => selectVendorDetailsOf(state, first?.vendor_id));
  const displayEta = useAppSelector(state => cartEta(state, lines, unit));
  const treasureDiscount = useAppSelector(state => discountLevelOf(state, lines)?.discount);

  // A treasure's levels come with its vendor's details, which also tell when it has ended.
  const loadLevels = useEffectEvent(() => {
    if (first?.treasureId && readState().treasure.levelsVendorId !== first.vendor_id) {
      void dispatch(loadVendorOf(first));
    }
  });
  useEffect(() => loadLevels(), [first?.treasureId]);

  const isMulti = lines.some(({vendor_id}) => vendor_id !== first?.vendor_id);
  return {
    cartPriceTotals: priceTotals(sumCartPromotionalTotals(lines), treasureDiscount),
    displayEta,
    vendorName: isMulti ? text('the_stars', 'The Ridir') : first?.vendor_name,
    minimumOrder: (!isMulti && vendor?.minimum_order) || 0,
    /** From this total on, a member pays no delivery. */
    proMinimum: vendor?.is_pro_vendor
      ? ((vendor.pro_data ?? first?.pro_data)?.min_order_value ?? 0)
      : 0,
  };
}

export type CartFacts = ReturnType<typeof useCartFacts>;
