import type {Texts} from './textTable';

/** The payment of a ride, and the tip after it. */
export const ridePaymentTexts: Texts = {
  CASH_ON_DELIVERY: ['Cash', 'نقداً'],
};
