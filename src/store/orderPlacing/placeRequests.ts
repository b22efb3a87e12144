import {ordersAdd, ordersVerifyPayment, type PlaceReply} from '@/records/routes/placeOrder';
import {ask} from '@/services/api/ask';
import {createRequestAction, createRouteAction} from '@/store/createRequestAction';
import {cardHeader} from '@/store/tamween/cardToken';

import type {PlaceOrderRequest} from './placeOrderRequest';

/** Asks whether the chosen means goes with the order's code or treasure. */
export const VerifyPaymentAction = createRouteAction(
  'customer/orders/verify/payment',
  ordersVerifyPayment,
);

export const PlaceOrderAction = createRequestAction(
  'orderPlacing/PlaceOrderAction',
  (body: PlaceOrderRequest, {getState}): Promise<PlaceReply> => {
    // TODO(assistant): dispatch `lockAiCheckoutAttribution`, then read `selectIsAiAssistantUsed`.
    const {ai_assistant_used} = getState().cart;
    const headers = body.from === 'tamween' ? cardHeader(getState()) : undefined;
    return ask(ordersAdd, {...body, from: undefined, ai_assistant_used}, {headers});
  },
);
