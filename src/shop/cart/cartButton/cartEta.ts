import {resolveVendorEtaDisplay} from '@/i18n/eta';
import type {CartProduct} from '@/records/cart';
import type {VendorDetails} from '@/records/vendor';
import {selectVendorDetailsOf} from '@/store/cart/openVendor';
import {selectUnifiedBaskets} from '@/store/cart/unifiedCart';
import {deriveVendorTakeaway, resolveBasketTakeaway} from '@/store/multiCart/cartModes';
import type {RootState} from '@/store/store';

/** A number or a range, with or without a word: not "1 hr 10 min" or "Tomorrow". */
const MINUTES = /^\D*\d+(\s*[-–]\s*\d+)?\D*$/;

/**
 * The delivery time of some lines. Without a `page` it is what the last check of their basket has told:
 * their vendor's record and the lines themselves may be those of a former delivery place.
 */
export function cartEta(
  state: RootState,
  [line]: readonly CartProduct[],
  unit: string,
  page?: Partial<VendorDetails>,
) {
  const shown = page?.id ? page : undefined;
  const vendorId = shown?.id ?? line?.vendor_id;
  const basket = selectUnifiedBaskets(state).find(one => one.vendorId === vendorId);
  const isTold = MINUTES.test(basket?.etaLabel ?? '');
  const vendor = shown ?? (isTold ? undefined : selectVendorDetailsOf(state, vendorId));
  const added = isTold ? undefined : line;
  const held = state.multiCart.baskets[basket?.basketId ?? ''];
  return resolveVendorEtaDisplay({
    takeaway: held ? resolveBasketTakeaway(state, held) : deriveVendorTakeaway(state, vendorId),
    deliveryTimeMin:
      vendor?.delivery_time_min ?? added?.delivery_time_min ?? basket?.deliveryTimeMin,
    deliveryTimeMax:
      vendor?.delivery_time_max ?? added?.delivery_time_max ?? basket?.deliveryTimeMax,
    averageDeliveryTime:
      vendor?.eta ?? vendor?.averageDeliveryTime ?? added?.averageDeliveryTime ?? added?.eta,
    etaLabel: basket?.etaLabel,
    unit,
  });
}
