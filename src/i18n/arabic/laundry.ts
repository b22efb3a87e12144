export const laundry = {
  laundry_title: 'الغسيل',
  laundry_booking: 'حجزك',
  laundry_closed: 'خدمة الغسيل متوقفة مؤقتاً',
  laundry_closed_text: 'يرجى العودة لاحقاً.',
};
