import type {Middleware, UnknownAction} from '@reduxjs/toolkit';

import type {RootState} from '@/store/store';

import {lockAiCheckoutAttribution, unlockAiCheckoutAttribution} from './movaroAISlice';

/** Whether the assistant has helped with the purchase: it led here, or filled the cart. */
export const selectIsAiAssistantUsed = ({
  movaroAI: {lockedAttribution, isAiFlowActive},
  cart,
}: Pick<RootState, 'movaroAI' | 'cart'>): boolean =>
  lockedAttribution ?? (isAiFlowActive || cart.ai_assistant_used);

const SETTLED = /^orderPlacing\/PlaceOrderAction\/(fulfilled|rejected)$/;

/** An order under way keeps the answer that it began with, whatever the customer opens or empties. */
export const aiAttributionMiddleware: Middleware<object, RootState> = store => next => action => {
  if (lockAiCheckoutAttribution.match(action)) {
    return next(lockAiCheckoutAttribution(selectIsAiAssistantUsed(store.getState())));
  }
  const result = next(action);
  if (SETTLED.test((action as UnknownAction).type)) {
    store.dispatch(unlockAiCheckoutAttribution());
  }
  return result;
};
