export const hotelBookings = {
  hotel_after: 'بعد',
  hotel_before: 'قبل',
  hotel_bed_KingBed: 'سرير كبير جداً',
  hotel_bed_QueenBed: 'سرير كبير',
  hotel_bed_DoubleBed: 'سرير مزدوج',
  hotel_bed_SingleBed: 'سرير مفرد',
  hotel_years: 'سنوات',
  hotel_two_properties: 'فندقان',
  hotel_no_booking: 'افتح الحجز من قائمة حجوزاتك.',
};
