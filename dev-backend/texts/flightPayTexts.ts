import type {Texts} from './textTable';

export const flightPayTexts: Texts = {
  flights_checked_bag: ['Checked bag', 'حقيبة مسجّلة'],
  quantity: ['Quantity', 'الكمية'],
  flights_baggage_added: ['Baggage added', 'أُضيفت الأمتعة'],
  flights_extra_meal_added: ['Meal added', 'أُضيفت الوجبة'],
  flights_add_extra_baggage_question: [
    'Would you like to add\nextra baggage?',
    'هل تود إضافة\nأمتعة إضافية؟',
  ],
  flights_edit_extra_baggage_question: [
    'Would you like to edit\nextra baggage?',
    'هل تود تعديل\nالأمتعة الإضافية؟',
  ],
  flights_add_meal_question: ['Would you like to add a meal?', 'هل تود إضافة وجبة؟'],
  flights_edit_meal_question: ['Would you like to edit your meal?', 'هل تود تعديل وجبتك؟'],
  flights_baggage_start_from: ['Baggage from', 'الأمتعة ابتداءً من'],
  flights_meal_start_from: ['Meals from', 'الوجبات ابتداءً من'],
  flights_yes_add_baggage: ['Yes, add baggage', 'نعم، أضف أمتعة'],
  flights_yes_edit_baggage: ['Yes, edit baggage', 'نعم، عدّل الأمتعة'],
  flights_yes_select_meal: ['Yes, choose a meal', 'نعم، اختر وجبة'],
  flights_yes_edit_meal: ['Yes, edit my meal', 'نعم، عدّل وجبتي'],
  flights_no_continue_to_payment: ['No, continue to payment', 'لا، تابع إلى الدفع'],

  flights_departure: ['Departure', 'الذهاب'],
  flights_departure_date: ['Departure', 'الذهاب'],
  flights_return_date: ['Return', 'العودة'],
  flights_booking_reference: ['Booking ref', 'رقم الحجز'],
  flights_penalty_type: ['Penalty', 'الغرامة'],
  flights_time_before_departure: ['Before departure', 'قبل الإقلاع'],
  flights_charges: ['Charges', 'الرسوم'],
  flights_penalty_overview: ['Overview', 'نظرة عامة'],
  flights_full_fare_rules_detail: ['All rules of this fare', 'جميع شروط هذا السعر'],
  flights_click_on_the_link: ['Rules on the web', 'الشروط على الويب'],

  flights_select_baggage: ['Select baggage', 'اختر الأمتعة'],
  flights_select_meal: ['Select meal', 'اختر الوجبة'],
  flights_none: ['None', 'بدون'],
  flights_no_extras_selected: ['No extras selected', 'لم تُختر أي إضافات'],
  flights_update_successfully: ['Your extras are updated', 'تم تحديث إضافاتك'],

  confirmed: ['Confirmed', 'مؤكد'],
  flights_support: ['Support', 'المساعدة'],
  flights_download_eticket: ['Download the e-ticket', 'تحميل التذكرة الإلكترونية'],
  flights_view_booking_summary: ['View booking summary', 'عرض ملخص الحجز'],
  flights_unable_to_download_ticket: [
    'The ticket could not be downloaded. Please try again.',
    'تعذّر تحميل التذكرة. يرجى المحاولة مرة أخرى.',
  ],
};
