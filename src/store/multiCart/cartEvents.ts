import AnalyticService from '@/services/analytics/AnalyticService';
import {attempt} from '@/services/analytics/attempt';
import {GetPlatformName} from '@/services/platformName';
import {sumOf, totalOf} from '@/store/cart/lines';
import type {RootState} from '@/store/store';
import {roundToCents} from '@/utils/price/cents';

import type {CartToClear} from './conflict';

const clearCartEvent = {eventName: 'cart_cleared'};

/** Tells which vendor loses the order: dispatch it before the cart is emptied. */
export const recordCartClearedEvent =
  (cleared?: CartToClear) => (_: unknown, getState: () => RootState) => {
    const {cart, multiCart} = getState();
    const baskets = Object.values(multiCart.baskets);
    const isOfBaskets = cleared ? cleared === 'multi' : baskets.length > 0;
    const previous = isOfBaskets ? baskets[0]?.items[0] : cart.items[0];
    if (!previous) {
      return;
    }
    // Whatever goes wrong here, the cart is still cleared.
    attempt('Cart cleared event failed:', () =>
      AnalyticService.recordEvent(clearCartEvent.eventName, null, {
        previous_vendor_id: previous.vendor_id || null,
        previous_vendor_name: previous.vendor_name || null,
        previous_platform_id: previous.platform_id || null,
        previous_platform_name: GetPlatformName(previous.platform_id),
        vendor_id: cart.vendorDetails.vendor_id ?? null,
        vendor_name: cart.vendorDetails.vendor_name ?? null,
        cart_value: roundToCents(
          isOfBaskets ? sumOf(baskets, ({total}) => total) : totalOf(cart.items),
        ),
      }),
    );
  };

/** What many events tell of the carts. Of the legacy cart they count lines, not units. */
export function getMultiCartCommonProps({cart, multiCart}: RootState) {
  const baskets = Object.values(multiCart.baskets);
  if (baskets.length === 0) {
    return {
      cart_mode: 'single_vendor',
      cart_vendors_count: cart.items.length > 0 ? 1 : 0,
      cart_items_count_total: cart.items.length,
      cart_value_total: roundToCents(totalOf(cart.items)),
    };
  }
  return {
    cart_mode: baskets.length > 1 ? 'multi_basket' : 'single_vendor',
    cart_vendors_count: baskets.length,
    cart_items_count_total: sumOf(baskets, ({item_count}) => item_count),
    cart_value_total: roundToCents(sumOf(baskets, ({total}) => total)),
  };
}
