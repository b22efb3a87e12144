import {
  errandCancel,
  errandDetailGet,
  errandTrackGet,
  parcelPlace,
  parcelQuote,
  parcelVerify,
  purchaseAsk,
  purchaseVerify,
} from '@/records/routes/errands';
import {createRouteAction, POLL, REPEATABLE} from '@/store/createRequestAction';

export const validateDistanceForPickAndDropAction = createRouteAction(
  'services/validate-distance',
  parcelQuote,
  REPEATABLE,
);
export const verifyPickAndDropAction = createRouteAction(
  'services/pick-and-drop',
  parcelVerify,
  REPEATABLE,
);
export const placeOderForPickAndDropAction = createRouteAction('services/place-order', parcelPlace);

export const placeOrderApi = createRouteAction('placeOrder', purchaseAsk, REPEATABLE);
export const getOrderDetails = createRouteAction('order_details', errandDetailGet, POLL);
/** The shops go on meanwhile: after a silence the customer can ask again. */
export const cancelOrderApi = createRouteAction('cancel_order', errandCancel, REPEATABLE);
export const trackServiceOrder = createRouteAction('get_quotation', errandTrackGet, POLL);
export const verifyOrderApi = createRouteAction('verify_order', purchaseVerify, REPEATABLE);
