import type {CartProduct} from '@/records/cart';
import type {TreasureLevel} from '@/records/vendorPage';
import {totalOf} from '@/store/cart/lines';
import type {RootState} from '@/store/store';
import {roundToCents} from '@/utils/price/cents';

/**
 * The treasure level that these lines have reached, with its label filled in. It is worked out and
 * not stored, so it can never outlast its vendor or lower another one's total. Select it with
 * `shallowEqual`.
 */
export function discountLevelOf(
  {treasure}: RootState,
  lines: readonly CartProduct[],
): TreasureLevel | null {
  const own = lines.filter(({vendor_id}) => vendor_id === treasure.levelsVendorId);
  const total = roundToCents(totalOf(own));
  const level = treasure.discountLevels?.find(
    ({min, max = Infinity}) => min <= total && total <= max,
  );
  if (!level || (own.length === 0 && lines.length > 0)) {
    return null;
  }
  const label = level.label
    .replace('[LEFTOVER]', String(Math.round((level.max ?? total) - total)))
    .replace('[DISCOUNT]', String(level.nextDiscount));
  return {...level, label};
}

/** Of the legacy cart, or of the basket that it shows. */
export const selectCurrentDiscountLevel = (state: RootState) =>
  discountLevelOf(state, state.cart.items);
