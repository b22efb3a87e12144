export const assistant = {
  movaroAI_connecting: 'جارٍ الاتصال. حاول مرة أخرى بعد لحظات.',
  movaroAI_copy: 'نسخ الإجابة',
  movaroAI_failed: 'عذراً، لم أتمكن من الإجابة.',
  movaroAI_to_end: 'إلى آخر رسالة',
};
