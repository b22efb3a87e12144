export const coffeeStamps = {
  stamps_order_now: 'اطلب الآن',
  stamps_remove_question: 'هل تريد إزالته من السلة؟',
  no_stamps_text: 'كل قهوة تقرّبك من قهوة مجانية.',
  no_stamps_action: 'ابحث عن مقهى',
  stamps_away: 'على بعد {time}',
  stamps_allow_location:
    'اسمح لهذا الموقع بمعرفة مكانك من إعدادات المتصفح، ثم افتح هذه الصفحة من جديد.',
};
