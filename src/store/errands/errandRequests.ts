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
import {createRouteAction, POLL} from '@/store/createRequestAction';

export const validateDistanceForPickAndDropAction = createRouteAction(
  'services/validate-distance',
  parcelQuote,
);
export const verifyPickAndDropAction = createRouteAction('services/pick-and-drop', parcelVerify);
export const placeOderForPickAndDropAction = createRouteAction('services/place-order', parcelPlace);

export const placeOrderApi = createRouteAction('placeOrder', purchaseAsk);
export const getOrderDetails = createRouteAction('order_details', errandDetailGet, POLL);
export const cancelOrderApi = createRouteAction('cancel_order', errandCancel);
export const trackServiceOrder = createRouteAction('get_quotation', errandTrackGet, POLL);
export const verifyOrderApi = createRouteAction('verify_order', purchaseVerify);
