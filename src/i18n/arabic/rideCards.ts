/** Saved places of rides, and the cards of a trip. */
export const rideCards = {
  no_saved_places: 'لا توجد أماكن محفوظة بعد',
  no_saved_places_hint: 'احفظ الأماكن التي تقصدها كثيراً.',
  place_home: 'المنزل',
  place_work: 'العمل',

  // Where the back end says nothing
  ride_driver: 'بيانات السائق',
  call_driver: 'الاتصال بالسائق',
  pickup_notes: 'ملاحظات للسائق؟',
  payment_summary: 'ملخص الدفع',
  trip_details: 'تفاصيل الرحلة',
  cancel_ride: 'إلغاء المشوار',
  ride_details: 'تفاصيل المشوار',
  pickup_location: 'مكان الانطلاق',
  dropoff_location: 'مكان الوصول',

  good_spot: 'مكان مناسب',
  bad_spot: 'مكان غير مناسب',
  ride_safety: 'طلب المساعدة',
  recenter_map: 'العودة إلى السيارة',
  your_rating: 'تقييمك',
  what_did_you_like: 'رائع! ما أكثر ما أعجبك؟',

  confirm_cancellation: 'تأكيد الإلغاء',
  cancellation_fees_apply: 'تُطبّق رسوم الإلغاء',
  cancellation_fees_why:
    'إذا ألغيت الآن فستُحتسب رسوم إلغاء لأن السائق في طريقه إليك. هل تريد الإلغاء؟',
  ride_is_cancelled: 'تم إلغاء مشوارك',
  cancel_check_failed: 'تعذّر التحقق من الإلغاء',
  cancel_failed: 'تعذّر إلغاء المشوار',
  selected_reason: 'السبب',

  driver_out_of_reach: 'لا يمكنك مراسلة هذا السائق',
  driver_through_care: 'تنقل خدمة العملاء ملاحظتك إليه.',
  chat_with_us: 'تحدث معنا',
  note_main_entrance: 'أنا عند المدخل الرئيسي',
  note_across_street: 'أنا في الجهة المقابلة من الشارع',
  note_luggage: 'معي أمتعة',
  note_two_minutes: 'أحتاج دقيقتين إضافيتين',
  send: 'إرسال',
  send_as_message: 'إرسال رسالة نصية',
  pickup_note_hint: 'أين تقف، أو كيف يجدك السائق',
  ride_chat_demo: 'هذا عرض تجريبي: لا يقرأ أحد ما تكتبه هنا.',
  ride_chat_welcome: 'مرحباً بك في دعم موفارو!',
  type_something: 'اكتب رسالة',
};
