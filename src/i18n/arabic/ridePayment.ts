/** The payment of a ride, and the tip after it. */
export const ridePayment = {
  ride_payment_title: 'ادفع لمشوارك',
  ride_payment_code_hint: 'لديك رمز؟ وفّر في هذا المشوار',
  ride_payment_see_rides: 'عرض مشاويري',
};
