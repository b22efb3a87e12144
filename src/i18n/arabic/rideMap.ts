/** The map of a ride, and who rides. */
export const rideMap = {
  ride_session_over: 'انتهت مهلة الحجز. اختر سيارتك من جديد.',
  ride_no_position: 'تعذّر تحديد موقعك.',
  rider_info: 'كيف يعمل ذلك',
  rider_from_contacts: 'اختيار من جهات الاتصال',
  rider_contacts: 'جهات الاتصال',
  rider_contacts_refused: 'لا يمكن الوصول إلى جهات اتصالك',
  rider_contacts_why: 'اسمح بالوصول إليها، أو أدخل الرقم بنفسك.',
  rider_no_contact: 'لا توجد جهة اتصال بهذا الاسم',
};
