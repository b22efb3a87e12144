export const assistantTravel = {
  hotel_id_missing: 'رقم الفندق مفقود',
  assistant_hotels: 'الفنادق',
  assistant_scroll_hotels: 'مرّر جانبياً لرؤية المزيد من الفنادق',
  assistant_flights: 'الرحلات الجوية',
  assistant_scroll_flights: 'مرّر جانبياً لرؤية المزيد من الرحلات',
  assistant_flight: 'رحلة [AIRLINE] من [FROM] إلى [TO]',
  assistant_round_trip: 'ذهاب وعودة',
  assistant_total: '/ الإجمالي',

  assistant_page: 'صفحة من المساعد',
  assistant_web_page: 'صفحة ويب',
  assistant_answer: 'إجابة',
};
