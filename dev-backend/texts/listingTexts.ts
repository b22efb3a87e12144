import type {Texts} from './textTable';

/** Landings, vendor cards and product tiles. */
export const listingTexts: Texts = {
  AD_TAG: ['Ad', 'إعلان'],
  search_vendor_listing: ['Shops and products', 'ابحث عن متجر أو منتج'],
  your_current_location: ['Your current location', 'موقعك الحالي'],
  cuisines: ['Cuisines', 'المطابخ'],
  Search: ['Search', 'بحث'],
  cuisines_search: ['Search Something Specific', 'ابحث عن شيء محدد'],
  apply_for_cuisines: ['Apply', 'تطبيق'],
  reset: ['Reset', 'إعادة ضبط'],
  Reset: ['Reset', 'إعادة ضبط'],
  open_map: ['Open map', 'افتح الخريطة'],
  login: ['Sign in', 'تسجيل الدخول'],
  Success: ['Success', 'تم بنجاح'],
  Vendor_added_to_favorite_successfully: ['Added to your favourites', 'تمت الإضافة إلى المفضلة'],
  Vendor_removed_from_favorite_successfully: [
    'Removed from your favourites',
    'تمت الإزالة من المفضلة',
  ],
};
