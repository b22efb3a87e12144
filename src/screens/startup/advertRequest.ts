import {VendorDesign} from '@/constants/enumerations';
import type {StartUpAdvert} from '@/records/startup';
import type {NotificationFlow} from '@/store/services/notificationFlow';

/** What the home screen opens for a tapped advert. */
export const advertRequest = (advert: StartUpAdvert): NotificationFlow => ({
  GoToProductList: advert.product_id === undefined,
  GoToProductDetails: advert.product_id !== undefined,
  GoToViewOrder: false,
  GoToGroceryCategory: advert.category_id !== undefined,
  Details: {
    order_id: '',
    Tracking_type: '',
    product_id: advert.product_id ?? '',
    vendor_id: advert.vendor_id ?? '',
    platform_id: advert.platform_id ?? '',
    category_id: advert.category_id ?? '',
    DesignType: advert.DesignType ?? VendorDesign.MENU,
    infinite_scroll_disabled: advert.infinite_scroll_disabled ?? false,
  },
});
