import type {Texts} from './textTable';

/** A hotel's page, its rooms, the guests and the confirmation. */
export const hotelRoomTexts: Texts = {
  facilities: ['Highlights', 'أبرز ما فيه'],
  view_on_map: ['View on map', 'عرض على الخريطة'],
  description: ['Description', 'الوصف'],
  Show_All_in_platfrom: ['Read all', 'اقرأ الكل'],
  show_all: ['Show all', 'عرض الكل'],
  hide_all: ['Show fewer', 'عرض أقل'],
  choose_room: ['Choose room', 'اختر الغرفة'],
  room_options: ['room options', 'خيارات للغرف'],
  room_details: ['Room details', 'تفاصيل الغرفة'],
  room_details_desc: ["Review your room's details", 'راجع تفاصيل غرفتك'],
  scroll_down_to_book_now: ['Scroll down to book now', 'مرّر للأسفل للحجز'],
  Refundable: ['Refundable', 'قابل للاسترداد'],
  'Non Refundable': ['Non-refundable', 'غير قابل للاسترداد'],
  cancellation_on_or_after: ['Cancellation on or after', 'الإلغاء ابتداءً من'],
  cancellation_on_or_before: ['Cancellation on or before', 'الإلغاء حتى'],
  cancellation_charges: ['Cancellation charges', 'رسوم الإلغاء'],
  roomDisclaimer: [
    'The guest who checks in, as in the passport',
    'النزيل الذي سيسجل الوصول، كما في جواز السفر',
  ],
  name_english: ['Name in English', 'الاسم بالإنجليزية'],
  surname_english: ['Surname in English', 'اسم العائلة بالإنجليزية'],
  child: ['Child', 'طفل'],
  details_for: ['Details for', 'بيانات'],
  required: ['required', 'مطلوب'],
  please_fill_all_details: ['Please fill in all the details.', 'يرجى تعبئة جميع البيانات.'],
  hotel_price_change_title: ['Price changed', 'تغيّر السعر'],
  hotel_price_change_sub_title: [
    'The hotel has changed the price of your stay. It is now:',
    'غيّر الفندق سعر إقامتك. السعر الآن:',
  ],
  continue_to_checkout: ['Continue to checkout', 'المتابعة إلى الدفع'],
  Booking_confirmed: ['Booking confirmed', 'تم تأكيد الحجز'],
  Successfully_completed: ['Successfully completed', 'اكتمل الحجز بنجاح'],
  Successfully_completed_desc: [
    'We’ve sent a confirmation email with all your booking details',
    'أرسلنا إليك رسالة تأكيد بالبريد الإلكتروني فيها جميع تفاصيل حجزك',
  ],
  View_your_booking_details: ['View your booking details', 'عرض تفاصيل الحجز'],
};
