import type {Texts} from './textTable';

export const tamweenTexts: Texts = {
  tamween: ['Tamween', 'تموين'],
  login_with_card_num: ['Login With Card Number', 'الدخول برقم البطاقة'],
  enter_card_num_pin: ['Enter Card Number & PIN', 'أدخل رقم البطاقة والرقم السري'],
  enter_tamween_card: ['Enter your Tamween (Card Number).', 'أدخل رقم بطاقة التموين.'],
  remember_me: ['Save my login details for future use.', 'احفظ بيانات الدخول للمرة القادمة.'],
  otp_sent_successfully: ['OTP sent successfully', 'تم إرسال الرمز'],
  request_otp_again: ['Request OTP Again', 'اطلب الرمز مجدداً بعد'],
  OTP_not_received: ['Did not receive OTP', 'لم يصلني الرمز'],
  request_for_otp: ['Request for OTP', 'اطلب رمزاً'],
  submit: ['Submit', 'إرسال'],
  continue: ['Continue', 'متابعة'],
  logout: ['Logout', 'تسجيل الخروج'],
  confirm_logout: ['Are you sure you want to logout ?', 'هل تريد تسجيل خروج البطاقة؟'],
  monthly_quota_items: ['Monthly Quota items', 'حصة هذا الشهر'],
  add_more: ['Add more', 'أضف المزيد'],
  confirm_clear_tamween_cart: [
    'Are you sure you want to clear Tamween cart?',
    'هل تريد إفراغ سلة التموين؟',
  ],
  confirm_leave_tamween: ['Are you sure you want to leave Tamween?', 'هل تريد مغادرة التموين؟'],
};
