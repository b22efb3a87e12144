export const tamween = {
  tamween_pin: 'الرقم السري للتموين',
  tamween_card_missing: 'رقم البطاقة مطلوب.',
  tamween_pin_missing: 'الرقم السري مطلوب.',
  tamween_card_not_number: 'يجب أن يتكون رقم البطاقة من أرقام.',
  tamween_pin_not_number: 'يجب أن يتكون الرقم السري من أرقام.',
  tamween_example: 'مثال: #',
  tamween_enter_code: 'أدخل رمز التحقق',
  tamween_code_sent: 'أرسلنا الرمز إلى',
  tamween_confirm_card: 'تأكيد رقم البطاقة',
  tamween_time_left: 'الوقت المتبقي',
  tamween_time_over: 'انتهى وقتك',
  tamween_sign_in_again: 'هل تريد تسجيل الدخول مجدداً؟',
};
