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
};
