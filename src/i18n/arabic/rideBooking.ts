export const rideBooking = {
  ride_title: 'المشاوير',
  ride_see_prices: 'عرض الأسعار',
  ride_prices_failed: 'تعذّر تسعير هذا المشوار',
  ride_search_hint: 'اكتب اسم المكان',
  ride_nothing_found: 'لم نجد هذا المكان',
  ride_search_otherwise: 'جرّب اسماً آخر، أو حدد المكان على الخريطة.',
  ride_search_failed: 'تعذّر البحث',
  ride_search_again: 'تحقق من الاتصال، ثم اكتب من جديد.',
  ride_places_failed: 'تعذّر تحميل أماكنك المحفوظة',
  ride_offer: 'عرض',
  ride_save_shortcut: 'احفظه لتذهب إليه بلمسة واحدة',
  ride_other_places: 'أماكن أخرى',
};
