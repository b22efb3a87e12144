import {haptic} from '@/device/haptics';
import type {Product} from '@/records/product';
import AnalyticService from '@/services/analytics/AnalyticService';
import {addRequest} from '@/shop/cart/addRequest';
import {recordAddedItem} from '@/shop/cart/recordAddedItem';
import {useAddToCart} from '@/shop/cart/useAddToCart';
import {useUnifiedProductQuantity} from '@/shop/cart/useUnifiedCart';
import type {PageVendor} from '@/shop/useVendorOf';
import {useAppDispatch} from '@/store/hooks';
import {isStockExhausted} from '@/utils/productFacts';

/** The counter of an order-again card. Its product is the menu's, so both count the same line. */
export function useOrderAgainCart(item: Product, vendor: PageVendor) {
  const dispatch = useAppDispatch();
  const {addToCartWithCheck} = useAddToCart();
  const counter = useUnifiedProductQuantity(item.id, item.vendor_id, item.platform_id);
  const location = {'Vendor Location': vendor.location ?? ''};
  const properties = {
    'Vendor Name': vendor.name_english ?? '',
    'Vendor ID': item.vendor_id,
    Name: item.name_english,
    'Product id': item.id,
    category_id: item.category_id ?? '',
    Price: item.product_price ?? '',
    Quantity: 1,
  };

  const recordAddEvent = () =>
    dispatch(
      recordAddedItem(
        {'Screen Name': 'Product List', ...properties, ...location},
        {sendToFirebase: true},
      ),
    );

  async function cartValidation() {
    haptic('impactLight');
    const request = addRequest(item, vendor);
    const vendorInfo = {
      ...request.vendorInfo,
      id: request.item.vendor_id,
      platform_id: request.item.platform_id,
      is_open: true,
      is_pro_vendor: vendor.pro_data?.is_pro_vendor ?? false,
    };
    if (await addToCartWithCheck({...request, vendorInfo})) {
      recordAddEvent();
    }
  }

  return {
    quantity: counter.quantity,
    cartValidation,
    handleIncreaseQuantity: () =>
      isStockExhausted(item, counter.quantity)
        ? haptic('notificationError')
        : counter.increase(item.per_customer_limit),
    handleDecreaseQuantity: () => {
      counter.decrease();
      AnalyticService.recordEvent('Remove Item from Cart', null, properties);
    },
    handleRemoveFromCart: () => {
      counter.remove();
      AnalyticService.recordEvent('Remove Item from Cart', null, {...properties, ...location});
    },
  };
}
