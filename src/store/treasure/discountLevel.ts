import type {CartProduct} from '@/records/cart';
import type {TreasureDiscountLevel} from '@/records/vendorPage';
import {totalOf} from '@/store/cart/lines';
import type {RootState} from '@/store/store';
import {roundToCents} from '@/utils/price/cents';

/**
 * The treasure level that these lines have reached, with its label filled in. It is worked out and
 * not stored, so it can never lower another vendor's total. Select it with
 * `shallowEqual`.
 */
export function discountLevelOf(
  {treasure}: RootState,
  lines: readonly CartProduct[],
): (TreasureDiscountLevel & {highestDiscount: number}) | null {
  const levelsOf = ({vendor_id, treasureId}: CartProduct) =>
    (vendor_id === treasure.levelsVendorId && treasure.discountLevels) ||
    (treasureId ? treasure.levelsByVendor[vendor_id] : undefined);
  const first = lines.find(levelsOf);
  if (!first && lines.length > 0) {
    return null;
  }
  // Without lines it is the first level of the open vendor.
  const levels = first ? levelsOf(first) : treasure.discountLevels;
  const total = roundToCents(totalOf(lines.filter(line => line.vendor_id === first?.vendor_id)));
  const level = levels?.find(({min, max = Infinity}) => min <= total && total <= max);
  if (!level) {
    return null;
  }
  const label = level.label
    // What is less than a half still has to be added.
    .replace('[LEFTOVER]', String(Math.max(1, Math.round((level.max ?? total) - total))))
    .replace('[DISCOUNT]', String(level.nextDiscount));
  return {...level, label, highestDiscount: levels?.at(-1)?.discount ?? level.discount};
}

/** Of the legacy cart, or of the basket that it shows. */
export const selectCurrentDiscountLevel = (state: RootState) =>
  discountLevelOf(state, state.cart.items);
