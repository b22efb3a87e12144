import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';

import {product as productShape} from '@/records/product';
import {useOpenProduct} from '@/shop/openProduct';
import {usePageVendor, useRouteVendorId, useVendorParams} from '@/shop/useVendorOf';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {updateNotificationFlow} from '@/store/services/servicesSlice';
import {getProductList} from '@/store/vendor/menuSelectors';

/** Opens, once, the product that a deal, a notice or an order came to this vendor for. */
export function useHandedProduct(hasMenu: boolean) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const openProduct = useOpenProduct();
  const vendor = usePageVendor();
  const vendorId = useRouteVendorId();
  const {item, isVendor} = useVendorParams();
  const isFocused = useIsFocused();
  // Without `fromDeals` the request is still on its way through the home screen.
  const request = useAppSelector(({services: {notificationFlow: flow}}) =>
    flow?.fromDeals && Number(flow.Details?.vendor_id) === vendorId ? flow : undefined,
  );
  const shownItem = useRef<object>(undefined);

  const open = useEffectEvent(() => {
    const passed = item === shownItem.current ? undefined : productShape.read(item);
    shownItem.current = item;
    const requested = request?.GoToProductDetails && Number(request.Details?.product_id);
    const id = requested || (isVendor === false ? passed?.id : undefined);
    if (request) {
      dispatch(updateNotificationFlow(null));
    }
    if (id) {
      const listed = getProductList(readState(), vendorId)
        .flatMap(({products}) => products)
        .find(product => product.id === id);
      const ids = {id, product_id: id, vendor_id: vendorId, platform_id: vendor.platform_id};
      openProduct(listed ?? {...ids, ...(passed?.id === id && passed)}, {vendor, isSilent: true});
    }
  });
  useEffect(() => {
    if (hasMenu && isFocused) {
      open();
    }
  }, [hasMenu, isFocused, request, item]);
}
