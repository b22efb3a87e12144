export const rideTrip = {
  trip_car: 'سيارتك',
  trip_cash_due: 'الدفع',
  trip_cash_note: 'يرجى الدفع نقداً والتأكد من أغراضك قبل المغادرة.',
  trip_cash_title: 'يرجى الدفع للسائق نقداً',
  trip_dropoff: 'الوصول',
  trip_no_driver_text: 'بحثنا طويلاً ولم نجد سائقاً في منطقتك. يرجى المحاولة لاحقاً.',
  trip_no_driver_title: 'عذراً، لم نجد سائقاً',
  trip_pickup: 'الانطلاق',
  trip_pickup_question: 'هل كان مكان الانطلاق مناسباً؟',
};
