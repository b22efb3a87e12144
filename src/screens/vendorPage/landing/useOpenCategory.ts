import {VendorDesign} from '@/constants/enumerations';
import {useGo} from '@/hooks/useGo';
import type {GroupCategory} from '@/records/vendorLanding';
import {useAppDispatch} from '@/store/hooks';
import {updateCategoryDetails} from '@/store/vendor/vendorProductlistSlice';

import {assistantMark, type LandingPage} from './landingPage';

/** Gives the function that opens the vendor's menu at one of his landing page's categories. */
export function useOpenCategory(page: LandingPage) {
  const go = useGo();
  const dispatch = useAppDispatch();
  return (category: GroupCategory) => {
    dispatch(updateCategoryDetails({vendor_id: page.vendorId, category}));
    go('Common', 'VendorDetails', {
      vendor_id: page.vendorId,
      DesignType: page.vendor.DesignType ?? VendorDesign.LANDING_PAGE,
      category_id: category.id,
      infinite_scroll_disabled: page.vendor.infinite_scroll_disabled,
      ...assistantMark(page),
    });
  };
}
