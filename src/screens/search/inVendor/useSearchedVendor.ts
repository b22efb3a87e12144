import type {Product} from '@/records/product';
import {useVendorOf} from '@/shop/useVendorOf';
import {useAppSelector} from '@/store/hooks';

import type {ProductSearchParams} from './opening';

/** The route's vendor, never the one of another page, and what makes a product his. */
export function useSearchedVendor({vendor_id, vendor_name, vendorDetails}: ProductSearchParams) {
  const passed = vendorDetails?.id === Number(vendor_id) ? vendorDetails : undefined;
  const known = useVendorOf(vendor_id, {vendor_name, ...passed});
  const currentVertical = useAppSelector(state => Number(state.platform.platform_id));
  const vendor = {
    ...known,
    platform_id: passed?.platform_id ?? known.platform_id ?? currentVertical,
    DesignType: passed?.DesignType ?? known.DesignType,
  };
  return {
    vendor,
    /** A tile's counter follows the ids of the record that it is given. */
    complete: (product: Product): Product => ({
      vendor_id: vendor.id,
      vendor_name: vendor.name_english ?? vendor.vendor_name,
      platform_id: vendor.platform_id,
      DesignType: vendor.DesignType,
      multi_basket: vendor.multi_basket,
      ...product,
    }),
  };
}

export type SearchedVendor = ReturnType<typeof useSearchedVendor>;
