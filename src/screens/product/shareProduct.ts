import {haptic} from '@/device/haptics';
import {share} from '@/device/links';
import AnalyticService from '@/services/analytics/AnalyticService';
import type {ProductItem, ProductVendor} from '@/shop/productParams';

export function shareProduct(
  {share_product_message: message}: ProductItem,
  vendor?: ProductVendor,
) {
  haptic('impactLight');
  if (!message) {
    return;
  }
  share(message).catch((error: unknown) => console.warn('Sharing failed:', error));
  AnalyticService.recordEvent('Share Product', null, {
    'Screen Name': 'Product Popup',
    'Vendor Name': vendor?.name_english,
    'Vendor ID': vendor?.id,
    'Vendor Location': vendor?.location,
    message,
  });
}
