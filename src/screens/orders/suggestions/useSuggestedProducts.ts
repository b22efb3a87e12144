import {useGo} from '@/hooks/useGo';
import {useLoad} from '@/hooks/useLoad';
import type {Product} from '@/records/product';
import {hasLandingPage} from '@/screens/vendorPage/shared/openVendor';
import AnalyticService from '@/services/analytics/AnalyticService';
import {getSuggestedProductsForTrackingScreen} from '@/store/grocery/groceryRequests';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {updatePlatformId} from '@/store/platform/platformSlice';
import {prefetchVendorLandingPageData} from '@/store/vendor/landingPrefetch';

export type SuggestedFor = {platform_id?: number; vendor_id?: number};

const BEST_SELLERS = {start: 0, end: 10, has_top_selling: true, inc_vendor_details: true};

export function useSuggestedProducts({platform_id, vendor_id}: SuggestedFor) {
  const go = useGo();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const {reply} = useLoad(
    async signal => {
      if (!platform_id || !vendor_id) {
        return undefined;
      }
      const body = {...BEST_SELLERS, platform_id, vendor_id};
      return dispatch(getSuggestedProductsForTrackingScreen(body, {signal})).unwrap();
    },
    [platform_id, vendor_id],
  );
  const vendor = reply?.data.vendordetails;

  function openProduct(item: Product) {
    if (!vendor || !platform_id || !vendor_id) {
      return;
    }
    AnalyticService.recordEvent('order-tracking/suggested_product_clicked', null, {
      screen_name: 'OrderTrack',
      vendor: {vendor_id, vendor_name: vendor.name},
      product: {product_id: item.id, product_name: item.name_english},
    });
    dispatch(updatePlatformId(platform_id));
    const {DesignType, infinite_scroll_disabled, vendor_has_filters} = vendor;
    const details = {
      vendor_id,
      item,
      platform_id,
      isVendor: false,
      DesignType,
      infinite_scroll_disabled,
      vendor_has_filters,
    };
    if (!hasLandingPage(vendor)) {
      go('Common', 'VendorDetails', details);
      return;
    }
    const vendorParams = vendor.vendor_params ?? null;
    prefetchVendorLandingPageData(dispatch, readState, {
      vendorId: vendor_id,
      vendorParams,
      platformId: platform_id,
    });
    const landing = {...details, img_url: vendor.logo, vendorParams, vendor};
    go('Common', 'VendorLandingPage', landing);
    // The landing page has to be in its stack before the menu can open over it.
    setTimeout(() => {
      go('Common', 'VendorDetails', {
        ...details,
        enable_info: false,
        category_id: item.category_id,
      });
    }, 0);
  }

  return {products: reply?.data.products ?? [], vendor, openProduct};
}
