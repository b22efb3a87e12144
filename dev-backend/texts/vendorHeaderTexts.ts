import type {Texts} from './textTable';

/** A vendor's header, sheets, landing page and reviews. */
export const vendorHeaderTexts: Texts = {
  open_with: ['Open with', 'فتح باستخدام'],
  Close: ['Close', 'إغلاق'],
  google_maps: ['Google Maps', 'خرائط Google'],
  apple_maps: ['Apple Maps', 'خرائط Apple'],
  waze: ['Waze', 'ويز'],
  chef: ['Chef', 'الشيف'],
  ratings: ['ratings', 'تقييماً'],
  reviews: ['reviews', 'مراجعة'],
  view_all: ['View all', 'عرض الكل'],
  copy_code: ['Copy code', 'انسخ الرمز'],
  Delivery_By_Vendor: ['Delivered by the shop', 'التوصيل عبر المتجر'],
  Access_share: ['Share', 'مشاركة'],
  TAKEAWAY_CLEAR_CART_MESSAGE: [
    'Your basket already holds takeaway items. Do you want to clear it?',
    'في سلتك منتجات للاستلام من المتجر. هل تريد إفراغها؟',
  ],
  free_drink: ['Free drink', 'مشروب مجاني'],
  free_drink_stamp: ['free drink', 'مشروب مجاني'],
};
