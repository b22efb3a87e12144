import AnalyticService from '@/services/analytics/AnalyticService';
import {getStore} from '@/services/storeAccess';

/** Tells which vendor loses the order. Call it before the legacy cart is emptied. */
export function recordCartClearedEvent() {
  const [previous] = getStore().getState().cart.ProductList;
  if (previous) {
    AnalyticService.recordEvent('cart_cleared', null, {
      previous_vendor_id: previous.vendor_id ?? null,
      previous_platform_id: previous.platform_id ?? null,
    });
  }
}
