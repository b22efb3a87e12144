import {useVendorParams} from '@/shop/useVendorOf';
import {useAppSelector} from '@/store/hooks';
import {getCategoryDetails} from '@/store/vendor/menuSelectors';

/** The landing page's category that this menu was opened at; never that of a page above or beneath. */
export function useLandingCategory() {
  const {category_id} = useVendorParams();
  const category = useAppSelector(getCategoryDetails);
  return category && category.id === Number(category_id) ? category : undefined;
}
