import {useRouteVendorId, useVendorParams} from '@/shop/useVendorOf';
import {useAppSelector} from '@/store/hooks';
import {getCategoryDetails} from '@/store/vendor/menuSelectors';

/** The landing page's category that this menu was opened at; never that of a page above or beneath. */
export function useLandingCategory() {
  const vendorId = useRouteVendorId();
  const {category_id} = useVendorParams();
  return useAppSelector(state => getCategoryDetails(state, vendorId, Number(category_id)));
}
