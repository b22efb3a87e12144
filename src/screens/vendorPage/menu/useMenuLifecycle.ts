import {useIsFocused, useRoute} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

import type {VendorDetailsParams} from '@/navigation/params';
import {leaveVendor, otherPages} from '@/screens/vendorPage/shared/openPages';
import {usePageVendor, useRouteVendorId, useVendorParams} from '@/shop/useVendorOf';
import {setIsBackAction} from '@/store/app/appSlice';
import {
  resetbottomDetails,
  resetPromoLabels,
  resetVendorDetails,
  updateIsVendorDetailsPageActive,
} from '@/store/cart/cartSlice';
import {useAppDispatch} from '@/store/hooks';
import {markOpened} from '@/store/multiCart/markOpened';
import {updatePlatformId} from '@/store/platform/platformSlice';
import {updateNotificationFlow} from '@/store/services/servicesSlice';
import type {AppThunk} from '@/store/store';
import {resetFilteredProductListState} from '@/store/vendor/filteredProductListSlice';
import {
  resetVendorProductListStateAction,
  setShownVendor,
} from '@/store/vendor/vendorProductlistSlice';
import {globalValues} from '@/utils/globalValues';

const closeMenuPage =
  (key: string, {vendor_id, isMovaroAI}: Partial<VendorDetailsParams>): AppThunk =>
  (dispatch, getState) => {
    const open = otherPages(key).map(({name}) => name);
    const {
      cart,
      services: {notificationFlow: request},
      vendorProductlist,
    } = getState();
    const isHis = (id: unknown) => Number(id) === Number(vendor_id);
    const isLast = !open.includes('VendorDetails');
    if (isLast) {
      dispatch(resetVendorProductListStateAction());
      dispatch(resetFilteredProductListState());
    }
    // A page closes after its animation. What the page beneath has claimed by then is left to it.
    if (isLast || isHis(vendorProductlist.shownVendorId)) {
      dispatch(updateIsVendorDetailsPageActive(false));
    }
    if (
      (request?.GoToProductList || request?.GoToProductDetails) &&
      (isLast || isHis(request.Details?.vendor_id))
    ) {
      dispatch(updateNotificationFlow(null));
    }
    dispatch(leaveVendor(Number(vendor_id), key));
    globalValues.isBusy = false;
    if (isHis(cart.pageVendorId)) {
      dispatch(resetbottomDetails());
    }
    if (
      !open.includes('VendorLandingPage') &&
      !isMovaroAI &&
      (isLast || isHis(cart.pageVendorId))
    ) {
      dispatch(resetVendorDetails());
      dispatch(resetPromoLabels());
    }
  };

/** What the menu page tells the store when it opens, comes into view and closes. */
export function useMenuLifecycle() {
  const dispatch = useAppDispatch();
  const {key} = useRoute();
  const params = useVendorParams();
  const vendorId = useRouteVendorId();
  const {platform_id} = usePageVendor();
  const isFocused = useIsFocused();

  const open = useEffectEvent(() => {
    dispatch(setIsBackAction(false));
    if (params.is_stamp) {
      dispatch(markOpened(vendorId, 'new pick-up'));
    }
    return () => dispatch(closeMenuPage(key, params));
  });
  useEffect(() => open(), []);

  useEffect(() => {
    if (isFocused) {
      dispatch(updateIsVendorDetailsPageActive(true));
      dispatch(setShownVendor(vendorId));
      if (platform_id) {
        dispatch(updatePlatformId(platform_id));
      }
    }
  }, [dispatch, isFocused, vendorId, platform_id]);
}
