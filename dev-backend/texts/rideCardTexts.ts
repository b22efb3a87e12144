import type {Texts} from './textTable';

/** Saved places, the cards of a trip, its end and its rating. */
export const rideCardTexts: Texts = {
  // Saved places
  my_save_location: ['My saved places', 'أماكني المحفوظة'],
  add_new_address: ['Add a place', 'إضافة مكان'],
  Are_You_Sure_To_Remove_The_Address: ['Remove this place?', 'هل تريد إزالة هذا المكان؟'],
  add_shortcut: ['Save a place', 'حفظ مكان'],
  Choose_Location: ['Search for a place', 'ابحث عن مكان'],
  Access_search: ['Search', 'بحث'],
  set_location_on_map: ['Set it on the map', 'تحديد المكان على الخريطة'],
  save_location: ['Name this place', 'اسم المكان'],
  address_first_for_gcc: ['Address', 'العنوان'],
  add_address: ['The place is saved', 'تم حفظ المكان'],

  // Cancelling a ride
  cancellation_reason: ['Why are you cancelling?', 'لماذا تريد الإلغاء؟'],
  keep_my_ride: ['Keep my ride', 'الاحتفاظ بالمشوار'],
  cancel_anyways: ['Cancel anyway', 'إلغاء على أي حال'],
  cancellation: ['Cancellation', 'الإلغاء'],
  book_again: ['Book again', 'احجز مجدداً'],
  trip_was_canceled: ['This ride was cancelled', 'أُلغي هذا المشوار'],

  // Rating and sharing it
  rate_your_ride: ['How was your ride?', 'كيف كان مشوارك؟'],
  rated_successfully: ['Thank you', 'شكراً لك'],
  feedback_submitted_successfully: [
    'Your rating helps drivers and riders.',
    'تقييمك يساعد السائقين والركاب.',
  ],
  feedback: ['Your rating', 'تقييمك'],
  share_tip_link: ['Share this trip', 'مشاركة الرحلة'],

  // Help
  forgot_something: ['I forgot something', 'نسيت شيئاً'],
  chat_with_customer_support: ['Chat with customer care', 'التحدث مع خدمة العملاء'],
  issue_with_car: ['Something about the car', 'مشكلة في السيارة'],
  customer_support: ['Customer care', 'خدمة العملاء'],
};
