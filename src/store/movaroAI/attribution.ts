import type {Middleware, UnknownAction} from '@reduxjs/toolkit';

import {setCartAiAssistantUsed} from '@/store/cart/cartSlice';
import {selectCartBadge} from '@/store/cart/selectors';
import {causedBy} from '@/store/persistence';
import type {RootState} from '@/store/store';

import {lockAiCheckoutAttribution, unlockAiCheckoutAttribution} from './movaroAISlice';

/** Whether the assistant has helped with the purchase: it led here, or filled the cart. */
export const selectIsAiAssistantUsed = ({
  movaroAI: {lockedAttribution, isAiFlowActive},
  cart,
}: Pick<RootState, 'movaroAI' | 'cart'>): boolean =>
  lockedAttribution ?? (isAiFlowActive || cart.ai_assistant_used);

const SETTLED = /^orderPlacing\/PlaceOrderAction\/(fulfilled|rejected)$/;

/** Whatever was in the carts is bought or removed. At the start they are not read at the same time. */
const areCartsEmptied = (state: RootState) =>
  state.cart.ai_assistant_used &&
  state.multiCart._persist?.rehydrated === true &&
  selectCartBadge(state) === 0;

/**
 * An order under way keeps the answer that it began with, whatever the customer opens or empties. What
 * comes into empty carts is another purchase.
 */
export const aiAttributionMiddleware: Middleware<object, RootState> = store => next => action => {
  if (lockAiCheckoutAttribution.match(action)) {
    return next(lockAiCheckoutAttribution(selectIsAiAssistantUsed(store.getState())));
  }
  const result = next(action);
  if (SETTLED.test((action as UnknownAction).type)) {
    store.dispatch(unlockAiCheckoutAttribution());
  }
  if (areCartsEmptied(store.getState())) {
    store.dispatch(causedBy(action, setCartAiAssistantUsed(false)));
  }
  return result;
};
