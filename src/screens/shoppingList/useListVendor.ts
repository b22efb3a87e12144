import {PlatformType} from '@/constants/enumerations';
import type {Product} from '@/records/product';
import {useStrips} from '@/shop/cart/progress/useStrips';
import {useVendorOf} from '@/shop/useVendorOf';
import {useVendorProductListActions} from '@/shop/useVendorProductListActions';
import {withVendor} from '@/utils/withVendor';

const STRIP_HEIGHT = 64;

/**
 * A list's vendor, and how his products are opened and added. Unless his page has been open, all
 * that is known of him is what `sample`, one of his products, tells.
 */
export function useListVendor(vendorId: number | null | undefined, sample?: Product) {
  const vendor = useVendorOf(vendorId, {
    platform_id: sample?.platform_id || PlatformType.GROCERY,
    vendor_name: sample?.vendor_name,
    open: sample?.open ?? 1,
  });
  const {hasChallenge, hasDraw} = useStrips(vendor);
  return {
    ...useVendorProductListActions(vendor),
    vendor,
    /** What the strips under the cart button take of a list's end. */
    stripRoom: STRIP_HEIGHT * [hasChallenge, hasDraw].filter(Boolean).length,
    complete: (products: readonly Product[]) =>
      withVendor(products, {vendor_id: vendor.id, platform_id: vendor.platform_id}),
  };
}
