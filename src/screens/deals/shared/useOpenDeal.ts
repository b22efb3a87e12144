import {VendorDesign} from '@/constants/enumerations';
import {useGo} from '@/hooks/useGo';
import type {VendorDetailsParams} from '@/navigation/params';
import type {Product} from '@/records/product';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppDispatch} from '@/store/hooks';
import {updatePlatformId} from '@/store/platform/platformSlice';
import {updateNotificationFlow} from '@/store/services/servicesSlice';

/** Gives `openDeal(deal, more)`: it opens the vendor's menu, which goes on to the product. */
export function useOpenDeal(screen: 'Landing' | 'Deals Listing') {
  const go = useGo();
  const dispatch = useAppDispatch();

  return function openDeal(deal: Product, more: Partial<VendorDetailsParams> = {}) {
    const {vendor_id, platform_id, DesignType, infinite_scroll_disabled = false} = deal;
    if (vendor_id === undefined) {
      return;
    }
    const ids = {vendor_id, product_id: String(deal.product_id), platform_id, DesignType};
    dispatch(
      updateNotificationFlow({
        GoToProductDetails: true,
        fromDeals: true,
        Details: {...ids, infinite_scroll_disabled},
      }),
    );
    if (platform_id) {
      dispatch(updatePlatformId(platform_id));
    }
    AnalyticService.recordEvent('Deals_Product_Click', null, {
      ...ids,
      promotion_type: deal.promotion_type,
      promotion_type_id: deal.promotion_type_id,
      vendor_name: deal.vendor_name,
      screen,
    });
    go('Common', 'VendorDetails', {
      vendor_id,
      platform_id,
      DesignType: DesignType || VendorDesign.MENU,
      category_id: deal.category_id,
      fromDeals: true,
      item: deal,
      infinite_scroll_disabled,
      ...more,
    });
  };
}
