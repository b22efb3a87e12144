/** Saved places of rides, and the cards of a trip. */
export const rideCards = {
  no_saved_places: 'لا توجد أماكن محفوظة بعد',
  no_saved_places_hint: 'احفظ الأماكن التي تقصدها كثيراً.',
  place_home: 'المنزل',
  place_work: 'العمل',
};
