import type {Texts} from './textTable';

/** The orders list, ratings, on-time assurance and the alternatives for missing items. */
export const orderListTexts: Texts = {
  Current_Order: ['Current orders', 'الطلبات الحالية'],
  Past_Order: ['Past orders', 'الطلبات السابقة'],
  REORDER: ['Reorder', 'إعادة الطلب'],
  Details: ['Details', 'التفاصيل'],
  rebook: ['Rebook', 'احجز مجدداً'],
  cancelled: ['Cancelled', 'ملغاة'],

  how_was_your_order: ['How was your order?', 'كيف كان طلبك؟'],
  how_was_your_delivery: ['How was your delivery?', 'كيف كان التوصيل؟'],
  rate_your_driver: ['Rate your driver', 'قيّم المندوب'],
  write_your_feedback: ['Write your feedback', 'اكتب رأيك'],
  comment_label: ['Anything to add?', 'أي تعليق إضافي'],
  thank_you: ['Thank you', 'شكراً لك'],

  On_time_assurance: ['On-time assurance', 'ضمان الوصول في الموعد'],
  go_to_vouchers: ['Go To Vouchers', 'انتقل إلى القسائم'],
  more_detail: ['More Details', 'مزيد من التفاصيل'],

  alternative_products: ['Alternative Products', 'المنتجات البديلة'],
  remove: ['Remove', 'إزالة'],
  Remove: ['Remove', 'إزالة'],
  Remove_Item: ['Remove item', 'إزالة المنتج'],
  remove_item_msg: [
    'This item will be taken out of your order, and you will not pay for it.',
    'سيُزال هذا المنتج من طلبك ولن تدفع ثمنه.',
  ],
  Home: ['Home', 'الرئيسية'],
  TRACK_ORDER: ['Track order', 'تتبع الطلب'],
};
