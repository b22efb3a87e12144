import type {Texts} from './textTable';

/** From the rides' first page to the chosen vehicle. */
export const rideBookingTexts: Texts = {
  Mins: ['min', 'دقيقة'],
  choose: ['Choose', 'اختر'],
  confirm_pickup: ['Confirm the pick-up spot', 'أكّد مكان الركوب'],
  default_current_location: ['Current location', 'موقعك الحالي'],
  default_drop_location: ['Where to?', 'إلى أين؟'],
  my_current_location: ['My location', 'موقعي الحالي'],
  my_saved_address: ['My saved places', 'أماكني المحفوظة'],
  no_driver_description: [
    'All drivers are busy at the moment. Please try again in a few minutes.',
    'كل السائقين مشغولون الآن. يرجى المحاولة بعد دقائق.',
  ],
  no_driver_title: ['No driver found', 'لا يوجد سائق متاح'],
  no_vehicle_selected: ['No vehicle selected', 'لم تختر سيارة'],
  not_available: ['Not available', 'غير متاحة'],
  search_results: ['Search results', 'نتائج البحث'],
  select_dropoff: ['Set the drop-off', 'حدد مكان الوصول'],
  select_pickup: ['Set the pick-up', 'حدد مكان الركوب'],
  select_ride: ['Choose a ride', 'اختر سيارتك'],
};
