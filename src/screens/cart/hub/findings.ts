import {isRTL} from '@/device/direction';
import type {UnavailableItem} from '@/records/cart';
import type {OrderVerifyResponse} from '@/records/verify';
import type {UnifiedBasket} from '@/store/cart/unifiedCart';
import {setUnavailableItems, updateBasketValidation} from '@/store/multiCart/multiCartSlice';
import {mergeStarsVendors} from '@/store/orderPlacing/createVerifyPayload';
import {parseUnavailableFromVerifyResponse} from '@/store/orderPlacing/unavailableItems';
import type {AppDispatch, RootState} from '@/store/store';

const isTooSmall = ({reason}: UnavailableItem) => reason === 'minimum_not_met';

export const inOwnLanguage = (english?: string, arabic?: string) =>
  (isRTL() && arabic) || english || '';

/**
 * Gives the unavailable lines of a reply. Those of a basket below its vendor's minimum are not among
 * them: it keeps its card, where the customer can add more, and the card tells what is missing.
 */
export const takeFindings =
  (reply: OrderVerifyResponse, sent: readonly UnifiedBasket[]) => (dispatch: AppDispatch) => {
    const found = parseUnavailableFromVerifyResponse(reply, mergeStarsVendors(sent));
    for (const {basketId} of reply.orders?.length ? sent : []) {
      const own = found.filter(entry => entry.basket_id === basketId);
      const errors = own.filter(isTooSmall).slice(0, 1);
      dispatch(
        updateBasketValidation({
          basket_id: basketId,
          status: own.length > 0 ? 'invalid' : 'valid',
          errors: errors.map(({message, message_ar}) => inOwnLanguage(message, message_ar)),
        }),
      );
    }
    return found.filter(entry => !isTooSmall(entry));
  };

/** Keeps the entries found earlier: their lines were not sent this time. */
export const addUnavailable =
  (found: UnavailableItem[]) => (dispatch: AppDispatch, getState: () => RootState) => {
    const isNew = (held: UnavailableItem) =>
      found.some(one => one.basket_id === held.basket_id && one.product.id === held.product.id);
    const earlier = getState().multiCart.unavailable_items.filter(held => !isNew(held));
    dispatch(setUnavailableItems([...earlier, ...found]));
  };

/** What the last validation has said against the basket as a whole. */
export const selectBasketWarning = (state: RootState, basketId: string) =>
  state.multiCart.baskets[basketId]?.validation_errors.find(error => typeof error === 'string');
