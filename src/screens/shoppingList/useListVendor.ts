import {PlatformType} from '@/constants/enumerations';
import type {Product} from '@/records/product';
import {useVendorOf} from '@/screens/vendorPage/shared/useVendorOf';
import {useVendorProductListActions} from '@/screens/vendorPage/shared/useVendorProductListActions';
import {withVendor} from '@/utils/withVendor';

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
  return {
    ...useVendorProductListActions(vendor),
    vendor,
    complete: (products: readonly Product[]) =>
      withVendor(products, {vendor_id: vendor.id, platform_id: vendor.platform_id}),
  };
}
