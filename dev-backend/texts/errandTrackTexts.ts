import type {Texts} from './textTable';

export const errandTrackTexts: Texts = {
  Order_track_title: ['Your errand', 'مهمتك'],
  your_driver: ['Your rider', 'المندوب'],
  Rider_Info_in_track: ['We are looking for a rider', 'نبحث عن مندوب'],
  pck_up_adrs: ['Pick-up address', 'عنوان الاستلام'],
  Delivery_Address_in_track: ['Delivery address', 'عنوان التوصيل'],
  services: ['Service', 'الخدمة'],
  Order_Summary: ['Your order', 'طلبك'],
  feedback_label: ['Send your rating', 'إرسال التقييم'],
};
