import type {Texts} from './textTable';

/** Start-up, navigation, and words that every screen uses. */
export const startTexts: Texts = {
  OK: ['OK', 'حسناً'],
  CANCEL: ['Cancel', 'إلغاء'],
  CLEAR: ['Clear', 'إفراغ'],
  SKIP: ['Skip', 'تخطي'],
  LOGIN: ['Sign in', 'تسجيل الدخول'],
  SEE_ALL: ['See All', 'عرض الكل'],
  back: ['Back', 'رجوع'],
  done: ['Done', 'تم'],
  help: ['Help', 'مساعدة'],
  error: ['Error!', 'حدث خطأ!'],
  Sorry: ['Sorry', 'عذراً'],
  ContinueButton: ['Continue', 'متابعة'],
  SaveButton: ['Save', 'حفظ'],
  search: ['Search', 'بحث'],
  ID: ['ID', 'رقم'],
  something_went_wrong: ['Something went wrong', 'حدث خطأ ما'],
  request_processing_message: [
    'Please wait while we are processing your request',
    'يرجى الانتظار بينما نعالج طلبك',
  ],

  title_for_200: ['Success', 'تم بنجاح'],
  title_for_302: ['One more thing', 'بقي أمر واحد'],
  title_for_400: ['Please check your order', 'يرجى مراجعة طلبك'],
  title_for_401: ['Please sign in again', 'يرجى تسجيل الدخول مجدداً'],
  OK_lable_for_301: ['OK', 'حسناً'],
  OK_lable_for_400: ['OK', 'حسناً'],
  OK_lable_for_401: ['Sign in', 'تسجيل الدخول'],

  onboarding_language_title: ['Which language do you prefer?', 'أي لغة تفضل؟'],
  onboarding_language_description: [
    'Tell us what you’re comfortable with — we’ll set the app up for you.',
    'أخبرنا باللغة التي ترتاح لها، وسنهيئ التطبيق لك.',
  ],
  onboarding_location_title: ['Let us know where you are', 'أخبرنا أين أنت'],
  onboarding_location_description: [
    'Turn on location or enter your address to see what’s nearby..',
    'فعّل خدمة الموقع أو أدخل عنوانك لترى ما هو قريب منك.',
  ],
  onboarding_share_location: ['Share Location', 'مشاركة الموقع'],
  onboarding_enter_address_manually: ['Enter Address Manually', 'إدخال العنوان يدوياً'],

  Home_for_menu: ['Home', 'الرئيسية'],
  food_for_menu: ['Food', 'طعام'],
  grocery_for_menu: ['Grocery', 'بقالة'],
  market_for_menu: ['Market', 'السوق'],
  my_orders_for_menu: ['Orders', 'طلباتي'],
  Basket_cart_title: ['Basket', 'السلة'],
  account_label_in_settings: ['Account', 'حسابي'],
  bottom_nav_more: ['More', 'المزيد'],
  Delivering_to: ['Delivering to', 'التوصيل إلى'],
  program_joined: ['Welcome! You have joined.', 'أهلاً بك! تم انضمامك.'],
  select_region: ['Select region', 'اختر المنطقة'],
  partner_with_us_H: ['Become a Partner', 'كن شريكاً لنا'],

  Contact_Us_for_menu: ['Contact us', 'تواصل معنا'],
  chat_with_cc: ['Chat With Customer Care', 'الدردشة مع خدمة العملاء'],
  call_to_cc: ['Call To Customer Care', 'الاتصال بخدمة العملاء'],
};
