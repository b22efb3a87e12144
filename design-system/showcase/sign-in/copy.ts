/**
 * Holds the sign-in texts in English and Arabic, grouped by screen, and hands out one language's
 * set. A screen passes its group and a locale to resolveCopy and reads the texts by key.
 */
type Locale = 'en' | 'ar';

/**
 * Both locales of a group carry the same keys, so a text added to one belongs in the other too.
 * The legal prefix ends in a space because the link follows it directly.
 */
export const copy = {
  authPhone: {
    en: {
      title: 'What is your phone number?',
      titleWhatsApp: 'What is your WhatsApp number?',
      subtitle: 'We will send you a code to make sure it is yours.',
      later: 'Later',
      errorEmpty: 'Enter your phone number',
      errorInvalid: 'This number is too short',
      legalPrefix: 'By going on you accept our ',
      legalLink: 'terms of use',
      getCode: 'Get code',
      submitFailed: 'The code could not be sent',
      codeSent: 'Your code is on its way',
    },
    ar: {
      title: 'ما رقم هاتفك؟',
      titleWhatsApp: 'ما رقم واتساب الخاص بك؟',
      subtitle: 'سنرسل إليك رمزاً للتأكد من أن الرقم لك.',
      later: 'لاحقاً',
      errorEmpty: 'أدخل رقم هاتفك',
      errorInvalid: 'هذا الرقم قصير جداً',
      legalPrefix: 'بالمتابعة أنت توافق على ',
      legalLink: 'شروط الاستخدام',
      getCode: 'أرسل الرمز',
      submitFailed: 'تعذّر إرسال الرمز',
      codeSent: 'الرمز في طريقه إليك',
    },
  },
  countryPicker: {
    en: {close: 'Close', searchPlaceholder: 'Country or code', noResults: 'No country found'},
    ar: {close: 'إغلاق', searchPlaceholder: 'الدولة أو الرمز', noResults: 'لم نجد أي دولة'},
  },
};

export function resolveCopy<Texts>(entry: Record<Locale, Texts>, locale: Locale): Texts {
  return entry[locale];
}
