export const assistantVoice = {
  assistant_no_dictation_title: 'الإملاء غير متاح',
  assistant_no_dictation: 'اضغط مطولاً على الميكروفون لتسجيل رسالة صوتية بدلاً من ذلك.',
  assistant_waits_for_name: 'قل "{{name}}" لتتحدث',
  assistant_stop_waiting: 'إيقاف الميكروفون',
  assistant_looking_for: 'أبحث عن: [WORDS]',
};
