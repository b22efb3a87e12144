import type {StartUpAdvert} from '@/records/startup';
import type {NotificationFlow} from '@/store/services/notificationFlow';

const isPresent = (id: number | string | null | undefined) => id != null && id !== '';

/** What the home screen opens for a tapped advert. */
export const advertRequest = (advert: StartUpAdvert): NotificationFlow => ({
  GoToProductList: !isPresent(advert.product_id),
  GoToProductDetails: isPresent(advert.product_id),
  GoToViewOrder: false,
  GoToGroceryCategory: isPresent(advert.category_id),
  Details: {
    order_id: '',
    Tracking_type: '',
    product_id: advert.product_id ?? '',
    vendor_id: advert.vendor_id ?? '',
    platform_id: advert.platform_id ?? '',
    category_id: advert.category_id ?? '',
    DesignType: advert.DesignType ?? 1,
    infinite_scroll_disabled: advert.infinite_scroll_disabled ?? false,
  },
});
