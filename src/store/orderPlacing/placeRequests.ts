import {ordersAdd, ordersVerifyPayment, type PlaceReply} from '@/records/routes/placeOrder';
import {ask} from '@/services/api/ask';
import {createRequestAction, createRouteAction, VERIFY_LIMIT} from '@/store/createRequestAction';
import {selectIsAiAssistantUsed} from '@/store/movaroAI/attribution';
import {lockAiCheckoutAttribution} from '@/store/movaroAI/movaroAISlice';
import {cardHeader} from '@/store/tamween/cardToken';

import type {PlaceOrderRequest} from './placeOrderRequest';

/** Asks whether the chosen means goes with the order's code or treasure. Pay is busy meanwhile. */
export const VerifyPaymentAction = createRouteAction(
  'customer/orders/verify/payment',
  ordersVerifyPayment,
  VERIFY_LIMIT,
);

export const PlaceOrderAction = createRequestAction(
  'orderPlacing/PlaceOrderAction',
  (body: PlaceOrderRequest, {dispatch, getState}): Promise<PlaceReply> => {
    dispatch(lockAiCheckoutAttribution());
    const ai_assistant_used = selectIsAiAssistantUsed(getState());
    const headers = body.from === 'tamween' ? cardHeader(getState()) : undefined;
    const order = {...body, from: undefined, ai_assistant_used};
    return ask(ordersAdd, order, {headers});
  },
);
