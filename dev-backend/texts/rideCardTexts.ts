import type {Texts} from './textTable';

/** Saved places, the cards of a trip, its end and its rating. */
export const rideCardTexts: Texts = {
  // Saved places
  my_save_location: ['My saved places', 'أماكني المحفوظة'],
  add_new_address: ['Add a place', 'إضافة مكان'],
  Are_You_Sure_To_Remove_The_Address: ['Remove this place?', 'هل تريد إزالة هذا المكان؟'],
  add_shortcut: ['Save a place', 'حفظ مكان'],
  Choose_Location: ['Search for a place', 'ابحث عن مكان'],
  Access_search: ['Search', 'بحث'],
  set_location_on_map: ['Set it on the map', 'تحديد المكان على الخريطة'],
  save_location: ['Name this place', 'اسم المكان'],
  address_first_for_gcc: ['Address', 'العنوان'],
  add_address: ['The place is saved', 'تم حفظ المكان'],
};
