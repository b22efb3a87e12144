import type {Texts} from './textTable';

/** Favourite hotels, and what has been booked. */
export const hotelBookingTexts: Texts = {
  navbar_hotel_fav: ['Favourites', 'المفضلة'],
  properties: ['properties', 'فنادق'],
  navbar_hotel_booking: ['Bookings', 'الحجوزات'],
  upcoming_trips: ['Upcoming trips', 'رحلات قادمة'],
  where_you_been: ["Where you've been", 'رحلاتك السابقة'],
  Booking: ['Booking', 'الحجز'],
  booking_details: ['Booking details', 'تفاصيل الحجز'],
  check_in: ['Check-in', 'تسجيل الوصول'],
  check_out: ['Check-out', 'تسجيل المغادرة'],
  booking_id: ['Booking ID', 'رقم الحجز'],
  dates: ['Dates', 'التواريخ'],
  board_basis: ['Board basis', 'الوجبات'],
  Refundability: ['Refundability', 'الاسترداد'],
  guests: ['Guests', 'النزلاء'],
  pricing_information: ['Pricing information', 'تفاصيل السعر'],
  base_rate: ['Base rate', 'السعر الأساسي'],
  total_rate: ['Total rate', 'السعر الإجمالي'],
  tax_and_fees: ['Taxes and fees', 'الضرائب والرسوم'],
  customer_details: ['Customer details', 'بيانات العميل'],
  Email_Optional: ['Email', 'البريد الإلكتروني'],
  phone: ['Phone', 'الهاتف'],
  policies: ['Policies', 'السياسات'],
  cancellation_policies: ['Cancellation policies', 'سياسات الإلغاء'],
};
