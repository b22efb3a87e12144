import {ordersVerifyPayment} from '@/records/routes/placeOrder';
import {createRouteAction} from '@/store/createRequestAction';

/** Asks whether the chosen means goes with the order's code or treasure. */
export const VerifyPaymentAction = createRouteAction(
  'customer/orders/verify/payment',
  ordersVerifyPayment,
);
