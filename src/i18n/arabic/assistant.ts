export const assistant = {
  movaroAI_placeholder: 'اطلب أي شيء',
  movaroAI_send: 'إرسال',
  movaroAI_stop: 'إيقاف الإجابة',
  movaroAI_connecting: 'جارٍ الاتصال. أعد الإرسال بعد لحظات.',
};
