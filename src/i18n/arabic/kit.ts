/** Texts of the app's kit, which any feature may use. */
export const kit = {
  retry: 'حاول مرة أخرى',
  loading: 'جارٍ التحميل',
  start_failed_title: 'تعذّر بدء التطبيق',
  start_failed_text: 'تحقق من اتصالك بالإنترنت ثم حاول مرة أخرى.',
  page_failed_text: 'حدث خطأ من جهتنا. يرجى المحاولة مرة أخرى.',
  app_failed_title: 'توقف التطبيق',
  page_failed_title: 'لم تُفتح هذه الصفحة',
  page_missing_title: 'هذه الصفحة غير متاحة بعد',
  page_missing_text: 'ما زلنا نعمل عليها. كل ما عداها جاهز لك.',
  go_back: 'رجوع',
  no_phone_calls_title: 'المكالمات غير متاحة',
  no_phone_calls: 'هذا الجهاز لا يدعم المكالمات الهاتفية.',
  care_number: 'يرجى التواصل مع خدمة العملاء على الرقم {{number}} للمساعدة.',
  close: 'إغلاق',
  clear: 'مسح',
  story_previous: 'القصة السابقة',
  story_next: 'القصة التالية',

  // Names of header buttons.
  information: 'معلومات',
  add: 'إضافة',
  edit: 'تعديل',
  cancel: 'إلغاء',
  menu: 'القائمة',
  favourites: 'المفضلة',
  shopping_list: 'قائمة التسوق',
};
