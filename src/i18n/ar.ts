import type {en} from './en';

export const ar: Record<keyof typeof en, string> & Record<string, string> = {
  retry: 'حاول مرة أخرى',
  loading: 'جارٍ التحميل',
  start_failed_title: 'تعذّر بدء التطبيق',
  start_failed_text: 'تحقق من اتصالك بالإنترنت ثم حاول مرة أخرى.',
  page_missing_title: 'هذه الصفحة غير متاحة بعد',
  page_missing_text: 'ما زلنا نعمل عليها. كل ما عداها جاهز لك.',
  go_back: 'رجوع',
  no_phone_calls: 'هذا الجهاز لا يدعم المكالمات الهاتفية.',
  care_number: 'يرجى التواصل مع خدمة العملاء على الرقم {{number}} للمساعدة.',
  close: 'إغلاق',

  // Names of header buttons.
  information: 'معلومات',
  add: 'إضافة',
  edit: 'تعديل',
  cancel: 'إلغاء',
  menu: 'القائمة',
  favourites: 'المفضلة',
  shopping_list: 'قائمة التسوق',

  // Asked before the server's texts have come.
  onboarding_language_title: 'ما اللغة التي تفضلها؟',
  onboarding_language_description: 'أخبرنا بما يناسبك وسنعدّ التطبيق لك.',
  onboarding_location_title: 'أخبرنا أين أنت',
  onboarding_location_description: 'فعّل الموقع أو أدخل عنوانك لترى ما يوجد بالقرب منك.',
  onboarding_share_location: 'مشاركة الموقع',
  onboarding_enter_address_manually: 'إدخال العنوان يدويًا',

  // The map on which a first delivery place is chosen.
  out_dlvr_ttle: 'خارج منطقة التوصيل',
  out_dlvr_dscrptn: 'نعتذر عن الإزعاج. الموقع الذي اخترته خارج نطاق التوصيل في هذا البلد حالياً.',
  something_went_wrong: 'حدث خطأ ما',
  search_place: 'ابحث عن شارع أو مكان',
  search_place_hint: 'شارع أو معلم أو حيّ',
  no_place_found: 'لم نجد مكاناً باسم',
  search_failed: 'تعذر البحث. تحقق من الاتصال واكتب من جديد.',
  pinned_place: 'مكان على الخريطة',
  move_pin_back: 'حرّك الدبوس إلى مكان داخل البلد.',
  deliver_here: 'التوصيل إلى هنا',
  add_address_details: 'إضافة تفاصيل العنوان',
  location_is_off: 'الموقع مغلق. شغّله لنجد مكانك أسرع.',
  turn_on: 'تشغيل',
  my_location: 'موقعي',
  satellite_map: 'صورة من الأعلى',
};
