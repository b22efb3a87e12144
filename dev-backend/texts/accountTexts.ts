import type {Texts} from './textTable';

/** Sign-in, profile, favourites and settings. */
export const accountTexts: Texts = {
  new_welcome_login: ['Login or join us', 'سجّل الدخول أو انضم إلينا'],
  login_description: [
    "To take full advantage of the app's features",
    'لتستفيد من كل مزايا التطبيق',
  ],
  login_note: ['By signing in you are agreeing our', 'بتسجيل الدخول فإنك توافق على'],
  you_were_invited_by: ['You were invited by {{code}}', 'تمت دعوتك من {{code}}'],
  Digit_Mobile_Number: ['Mobile number', 'رقم الهاتف المحمول'],
  invalid_phone_number: ['Please enter a valid phone number', 'يرجى إدخال رقم هاتف صحيح'],
  Search_mobile_country_code: ['Search', 'بحث'],
  help_title: ['Do you need any help?', 'هل تحتاج إلى مساعدة؟'],
  help_content: [
    'Our customer support team is happy to help and answer any questions you may have',
    'يسعد فريق خدمة العملاء بمساعدتك والإجابة عن أسئلتك',
  ],
  enter_verification_code: ['Enter the code', 'أدخل الرمز'],
  new_otp_sent: ['We have sent a code to', 'أرسلنا رمزاً إلى'],
  invalid_otp: ['Invalid OTP. Please try again.', 'الرمز غير صحيح. حاول مرة أخرى.'],
  resend_otp: ['Resend OTP', 'إعادة إرسال الرمز'],

  Optional_new: ['Optional', 'اختياري'],
  gender: ['Gender', 'الجنس'],
  Male: ['Male', 'ذكر'],
  Female: ['Female', 'أنثى'],
  country_country_code_list: ['Country List', 'قائمة البلدان'],
  fields_not_valid: ['Some fields are not valid.!', 'بعض الحقول غير صحيحة!'],
  email_is_invalid: ['Email is invalid !', 'البريد الإلكتروني غير صحيح!'],
  delete_account: ['Delete account', 'حذف الحساب'],
  delete_account_popup_header: ['Delete Account', 'حذف الحساب'],
  delete_account_popup_dscrptn: ['We’re sorry to see you go ☹️', 'يؤسفنا رحيلك ☹️'],
  keep_my_account_button_title: ['Nevermind, Keep my account', 'تراجعت، أبقِ حسابي'],
  delete_my_account_confirm: ['Delete my Account', 'احذف حسابي'],

  verify_email: ['Verify Email', 'تأكيد البريد الإلكتروني'],
  verify_email_question: ['Is this your correct email ?', 'هل هذا بريدك الإلكتروني الصحيح؟'],
  edit_email: ['Edit email', 'تعديل البريد الإلكتروني'],
  please_enter_otp: ['Plase enter 6 digits OTP', 'يرجى إدخال الرمز المكوّن من 6 أرقام'],
  you_email_is_verified_now: ['You email is verified now', 'تم تأكيد بريدك الإلكتروني'],
  email_sent: ['Email Sent!', 'تم إرسال البريد!'],
  email_sent_content: [
    'OTP sent to your email successfully',
    'تم إرسال الرمز إلى بريدك الإلكتروني بنجاح',
  ],

  Logout: ['Log out', 'تسجيل الخروج'],
  Are_you_sur_you_want_to_logout: [
    'Are you sure you want to log out?',
    'هل أنت متأكد من رغبتك في تسجيل الخروج؟',
  ],
  CANCEL_button_for_logout_alert: ['Stay', 'البقاء'],
  LOGOUT_button_for_logout_alert: ['Log out', 'تسجيل الخروج'],
  About_Us_for_navigation_header: ['About us', 'من نحن'],
  terms_and_conditions_in_settings: ['Terms and conditions', 'الشروط والأحكام'],

  Favourites_for_navigation_header: ['Favourites', 'المفضلة'],
  vendor_title_for_Favourites_list: ['Shops', 'المتاجر'],
  vendor_title_for_Products: ['Products', 'المنتجات'],
  busy_and_closed_alert_title: ['Just so you know', 'للعلم'],
  // These two follow the vendor's name directly.
  busy_alert_message: [
    ' is busy at the moment. Your order may take a little longer.',
    ' مشغول حالياً، وقد يتأخر طلبك قليلاً.',
  ],
  closed_alert_message: [
    ' is closed at the moment. You can still look around.',
    ' مغلق حالياً، لكن يمكنك تصفح ما لديه.',
  ],
  busy_and_closed_CONTINUE_alert_button_title: ['Continue', 'متابعة'],

  Notifications_for_menu: ['Notifications', 'الإشعارات'],
  notifications_save_failed: [
    "Couldn't save. Please try again",
    'تعذّر الحفظ. يرجى المحاولة مرة أخرى',
  ],
  open_settings: ['Open settings', 'فتح الإعدادات'],
  promotional_notifications_desc_off: [
    'Notices are off for this app.',
    'الإشعارات متوقفة لهذا التطبيق.',
  ],
  order_status_updates_off: [
    'You will not hear when your rider arrives.',
    'لن تصلك رسالة عند وصول السائق.',
  ],
  promotions: ['Promotions', 'العروض'],
  order: ['Order', 'الطلبات'],
};
