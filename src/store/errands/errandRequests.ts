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

/** Whoever has waited so long for a price had better ask again. */
const PRICE = {timeout: 30_000};

export const validateDistanceForPickAndDropAction = createRouteAction(
  'services/validate-distance',
  parcelQuote,
  PRICE,
);
export const verifyPickAndDropAction = createRouteAction(
  'services/pick-and-drop',
  parcelVerify,
  PRICE,
);
export const placeOderForPickAndDropAction = createRouteAction('services/place-order', parcelPlace);

export const placeOrderApi = createRouteAction('placeOrder', purchaseAsk, PRICE);
export const getOrderDetails = createRouteAction('order_details', errandDetailGet, POLL);
/** The shops go on meanwhile: after a silence the customer can ask again. */
export const cancelOrderApi = createRouteAction('cancel_order', errandCancel, {timeout: 30_000});
export const trackServiceOrder = createRouteAction('get_quotation', errandTrackGet, POLL);
export const verifyOrderApi = createRouteAction('verify_order', purchaseVerify, PRICE);
