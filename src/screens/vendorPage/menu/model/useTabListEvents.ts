import {emitAppEvent} from '@/device/appEvents';
import {isProVendor, usePageVendor} from '@/shop/useVendorOf';
import {hp} from '@/utils/sizing';

import {EVENT_NAMES} from './constants';

export function useTabListEvents() {
  const vendor = usePageVendor();
  const offset = vendor.hide_page_header ? 0 : hp(isProVendor(vendor) ? 228 : 180);
  return {
    /** Asks the list to jump back to its first products. */
    scrollToTop: () =>
      emitAppEvent(EVENT_NAMES.PRODUCT_LIST_SCROLL_TO_TOP, {offset, animated: false}),
  };
}
