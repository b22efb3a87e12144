import type {Texts} from './textTable';

/** Choosing tickets, paying for them, and having them. */
export const eventOrderTexts: Texts = {
  maximum_limit_reached: [
    'No more of these can be bought at once',
    'لا يمكن شراء المزيد منها دفعة واحدة',
  ],
  sales_closed_for_today: ['🕝 Sales closed for today', '🕝 انتهى البيع لهذا اليوم'],
  total_for_tickets: ['Total for', 'المجموع لـ'],
  ticket: ['ticket', 'تذكرة'],
  tickets: ['tickets', 'تذاكر'],
  details_of_persons: ['Who is coming', 'من سيحضر'],
  please_add_all_persons: ['Please name everybody who comes', 'يرجى تسمية جميع الحضور'],
  please_fill_all_details_correctly: [
    'Please fill in all details correctly',
    'يرجى تعبئة جميع البيانات بشكل صحيح',
  ],
  please_select_your_age: ['Please enter the age', 'يرجى إدخال العمر'],
  please_enter_valid_phone: ['Please enter a valid phone number', 'يرجى إدخال رقم هاتف صحيح'],
  please_enter_valid_email: ['Please enter a valid email', 'يرجى إدخال بريد إلكتروني صحيح'],
  invite_friends_title: ['Invite {count} friends for free', 'ادعُ {count} من أصدقائك مجاناً'],
  invite_friend_label: ['Friend {n}', 'الصديق {n}'],
  invite_friends_description: [
    'Optional: they get the tickets too.',
    'اختياري: ستصلهم التذاكر أيضاً.',
  ],
  payment_successfull: ['Payment successful', 'تم الدفع بنجاح'],
  event_delivery_information: ['Delivery', 'التوصيل'],
  event_delivery_type: ['How', 'الطريقة'],
  event_physical_delivery: ['Printed tickets, by courier', 'تذاكر مطبوعة مع مندوب'],
  event_delivery_time: ['When', 'الموعد'],
  event_delivery_time_value: ['Within 24 hours or scheduled', 'خلال 24 ساعة أو في موعد محدد'],
  event_delivery_fee: ['Delivery fee', 'رسوم التوصيل'],
  event_order_processing: [
    'Your tickets are being prepared for the courier.',
    'يجري تجهيز تذاكرك للمندوب.',
  ],
  Deliver_Now_schedule: ['As soon as possible', 'في أقرب وقت'],
  Show_details: ['Show details', 'عرض التفاصيل'],
  Hide_Details: ['Hide details', 'إخفاء التفاصيل'],
  back_to_explore: ['Explore events', 'استكشف الفعاليات'],
  empty_booking_list_description: [
    'Your tickets will be here once you have bought some.',
    'ستظهر تذاكرك هنا بعد شرائها.',
  ],
  empty_favourite_list_description: [
    'Mark events with the heart to find them here.',
    'ضع علامة القلب على الفعاليات لتجدها هنا.',
  ],
  ticket_status: ['Ticket status', 'حالة التذكرة'],
  booking_reference: ['Booking reference', 'رقم الحجز'],
  match_name: ['Match', 'المباراة'],
  event_slot_name: ['Event', 'الفعالية'],
  attendee_name: ['Name', 'الاسم'],
  title_price_qtn: ['Price', 'السعر'],
  category: ['Category', 'الفئة'],
  view_ticket: ['View ticket', 'عرض التذكرة'],
};
