/** The payment of a ride, and the tip after it. */
export const ridePayment = {
  ride_payment_title: 'ادفع لمشوارك',
  ride_payment_code_hint: 'لديك رمز؟ وفّر في هذا المشوار',
  ride_payment_see_rides: 'عرض مشاويري',
  ride_booked_meanwhile: 'تم حجز مشوارك',
  ride_booked_show: 'عرض',
  ride_discount: '🥳 رائع! توفّر حتى 10 QAR',
  tip_driver: 'إكرامية للسائق',
  tip_driver_about: 'تصل الإكرامية كاملةً إلى السائق',
  tip_your_driver: 'إكرامية لسائقك',
  tip_card_title: 'إكرامية لسائقك',
  tip_card_about: 'هل نسيت إكرامية السائق؟',
  tip_placeholder: 'أدخل مبلغ الإكرامية',
  tip_note: 'يرجى إدخال مبلغ بين 1 و 100',
  tip_paid: 'تم الدفع بنجاح',
  trip_completed: 'اكتمل المشوار',
  trip_arrived: 'لقد وصلت',
};
