import {CommonActions, useNavigation} from '@react-navigation/native';

import {useGo} from '@/hooks/useGo';
import {useLoad} from '@/hooks/useLoad';
import type {Product} from '@/records/product';
import AnalyticService from '@/services/analytics/AnalyticService';
import {hasLandingPage} from '@/shop/openVendor';
import {getSuggestedProductsForTrackingScreen} from '@/store/grocery/groceryRequests';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {updatePlatformId} from '@/store/platform/platformSlice';
import {prefetchVendorLandingPageData} from '@/store/vendor/landingPrefetch';

export type SuggestedFor = {platform_id?: number; vendor_id?: number};

const BEST_SELLERS = {start: 0, end: 10, has_top_selling: true, inc_vendor_details: true};

export function useSuggestedProducts({platform_id, vendor_id}: SuggestedFor) {
  const go = useGo();
  const navigation = useNavigation();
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
  const vendor = reply?.vendordetails;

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
    const menu = {...details, enable_info: false, category_id: item.category_id};
    openBoth([
      {name: 'VendorLandingPage', params: landing},
      {name: 'VendorDetails', params: menu},
    ]);
  }

  /** One over the other. Of two `go` in a row, a stack that has yet to load would see only the last. */
  function openBoth(routes: {name: string; params: object}[]) {
    if (navigation.getState()?.routeNames.includes('VendorLandingPage')) {
      routes.forEach(({name, params}) => navigation.dispatch(CommonActions.navigate(name, params)));
    } else {
      navigation.dispatch(CommonActions.navigate('Common', {state: {index: 1, routes}}));
    }
  }

  return {products: reply?.products ?? [], vendor, openProduct};
}
