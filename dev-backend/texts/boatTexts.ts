import type {Texts} from './textTable';

export const boatTexts: Texts = {
  boat_booking_header: ['Boat booking', 'حجز القوارب'],
  boat_booking_description: [
    'Choose a boat, then a day and a package',
    'اختر قارباً، ثم يوماً وباقة',
  ],
  our_boats: ['Our boats', 'قواربنا'],
  my_bookings: ['My bookings', 'حجوزاتي'],
  upcoming_bookings: ['Upcoming trips', 'رحلات قادمة'],
  past_bookings: ['Past trips', 'رحلات سابقة'],
  no_upcoming_bookings: ['No trips ahead', 'لا رحلات قادمة'],
  view_past_bookings: ['See past trips', 'عرض الرحلات السابقة'],
  boat_booking: ['Boat trips', 'الرحلات البحرية'],
  booking_summary: ['Summary', 'الملخص'],
  cancel_booking: ['Cancel trip', 'إلغاء الرحلة'],
  Comments: ['Comments', 'ملاحظات'],
  Payment_in_track: ['Payment', 'الدفع'],
};
