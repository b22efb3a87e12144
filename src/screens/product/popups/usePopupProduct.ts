import {useLoad} from '@/hooks/useLoad';
import {knownFacts} from '@/screens/product/state/useShownProduct';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {selectPlatformId} from '@/store/platform/platformSlice';
import {processOptions} from '@/store/popupOptions/popupOptionsSlice';
import {getProductDetailsAction} from '@/store/productDetails/productDetailsRequests';

import type {PopupItem, PopupProps} from './popupProps';

/**
 * The product as the opener knew it, so that its price does not jump, completed by the details. What
 * is left on the shelf is taken from the details, which are newer.
 */
export function usePopupProduct({item, VendorDetails, variables}: PopupProps) {
  const dispatch = useAppDispatch();
  const currentVertical = useAppSelector(selectPlatformId);
  // A banner's own `id` is not the product's.
  const id = variables?.product_id ?? item.product_id ?? item.id;
  const request = {
    vendor_id: item.vendor_id ?? VendorDetails?.id,
    product_id: id,
    treasureId: null,
  };

  const {status, reply, retry} = useLoad(async signal => {
    const [details] = (await dispatch(getProductDetailsAction(request, {signal})).unwrap()).Product;
    if (details) {
      dispatch(processOptions({details, line: variables?.fromItem ? item : undefined}));
    }
    return details;
  }, request);

  const product: PopupItem = {
    ...reply,
    ...knownFacts(item),
    id,
    product_id: id,
    // A banner's name may be that of its vendor.
    name_english: reply?.name_english || item.name_english,
    // A banner may name no vertical, or 0.
    platform_id:
      VendorDetails?.platform_id || item.platform_id || reply?.platform_id || currentVertical,
    has_options: reply?.has_options || item.has_options,
    soldout: reply?.soldout ?? item.soldout,
    current_stock: reply?.current_stock ?? item.current_stock,
  };
  return {product, status, isUnavailable: status === 'ready' && !reply, retry};
}
