import type {Texts} from './textTable';

export const flightSearchTexts: Texts = {
  flights_navbar_search: ['Search flights', 'ابحث عن رحلات'],
  flights_generic_error: [
    'Something went wrong. Please try again.',
    'حدث خطأ ما. يرجى المحاولة مرة أخرى.',
  ],
  flights_return_to_search: ['Return to search', 'العودة إلى البحث'],

  flights_finding_flights: ['Finding your flight', 'نبحث عن رحلتك'],
  flights_searching_best_deals: ['Searching the best fares', 'نبحث عن أفضل الأسعار'],
  flights_loading_more_flights: ['Loading more flights…', 'جارٍ تحميل المزيد من الرحلات…'],
  flights_direct: ['Direct', 'مباشرة'],
  flights_stop: ['stop', 'توقف'],
  flights_stops: ['stops', 'توقفات'],
  flights_na: ['N/A', 'غير متاح'],

  flights_nothing_found: ['No flight fits', 'لا توجد رحلة مناسبة'],
  flights_no_results_message: [
    'Take away a filter, or try another search.',
    'أزل أحد عوامل التصفية أو جرّب بحثاً آخر.',
  ],
  flights_back_to_search: ['Back to search', 'العودة إلى البحث'],
  flights_still_searching: ['Still searching?', 'ما زلت تبحث؟'],
  flights_some_prices_may_no_longer_be_available: [
    'Some prices may no longer be available. Please refresh the search.',
    'قد لا تتوفر بعض الأسعار الآن. يرجى تحديث البحث.',
  ],
  flights_refresh: ['Refresh', 'تحديث'],
  flights_no_flight_found: ['No flight found', 'لم يُعثر على رحلات'],
  flights_try_different_city_airport_country: [
    'Try another city, airport or country.',
    'جرّب مدينة أو مطاراً أو بلداً آخر.',
  ],
  flights_go_to_search_page: ['Go to search', 'الذهاب إلى البحث'],

  flights_filter: ['Filter', 'تصفية'],
  flights_no_options_available: ['No options available', 'لا توجد خيارات'],
  flights_reset: ['Reset', 'إعادة ضبط'],
  flights_clear_all: ['Clear all', 'مسح الكل'],
  flights_apply: ['Apply', 'تطبيق'],
  flights_show_results: ['Show results', 'عرض النتائج'],

  flights_economy_class: ['Economy class', 'الدرجة السياحية'],
  flights_total_for_round_trip_taxes_and_fees_included: [
    'Total for the round trip, taxes and fees included',
    'الإجمالي للذهاب والعودة شاملاً الضرائب والرسوم',
  ],
  flights_select_this_fare: ['Select this fare', 'اختر هذا السعر'],
  flights_one_fare: ['One fare', 'سعر واحد'],
  flights_two_fares: ['Two fares', 'سعران'],
  flights_three_fares: ['Three fares', 'ثلاثة أسعار'],
  flights_fares: ['fares', 'أسعار'],
  flights_available: ['available', 'للاختيار'],
  flights_no_fares_available: ['No fares available', 'لا توجد أسعار متاحة'],

  flights_flight_details: ['Flight details', 'تفاصيل الرحلة'],
  flights_no_flight_segments_available: ['No flight details available', 'لا تتوفر تفاصيل للرحلة'],
  flights_departure_flight: ['Outbound flight', 'رحلة الذهاب'],
  flights_return_flight: ['Return flight', 'رحلة العودة'],
  flights_connection_time_in: ['Connection time in', 'مدة التوقف في'],
  flights_total_duration: ['Total duration', 'المدة الإجمالية'],
  flights_operated_by: ['Operated by', 'تشغّلها'],
};
