import type {Texts} from './textTable';

/** The payment of a ride, and the tip after it. */
export const ridePaymentTexts: Texts = {
  CASH_ON_DELIVERY: ['Cash', 'نقداً'],
  add_tip: ['Add tip', 'أضف إكرامية'],
  custom: ['Custom', 'مبلغ آخر'],
  pay: ['Pay', 'ادفع'],
  select_tip_amount: ['Please select tip amount', 'يرجى اختيار المبلغ'],
};
