import {isRTL} from '@/device/direction';
import type {UnavailableItem} from '@/records/cart';
import type {OrderVerifyResponse} from '@/records/verify';
import {defaultErrorText} from '@/services/api/errors';
import type {UnifiedBasket} from '@/store/cart/unifiedCart';
import {setUnavailableItems, updateBasketValidation} from '@/store/multiCart/multiCartSlice';
import type {AppDispatch, RootState} from '@/store/store';

import {mergeStarsVendors} from './createVerifyPayload';
import {parseUnavailableFromVerifyResponse} from './unavailableItems';

/** "vendor_closed" is also the code of every refusal whose words the reader does not know. */
const isMendable = ({reason, message}: UnavailableItem) =>
  reason === 'vendor_closed' && Boolean(message) && !/closed|busy/i.test(message ?? '');

const inOwnLanguage = (english?: string, arabic?: string) => (isRTL() && arabic) || english || '';

/** Why the first order that has failed cannot go on; nothing when all can. */
export function failureOf({orders = []}: OrderVerifyResponse) {
  const failed = orders.find(result => result.success === false);
  const {message_en, message_ar} = failed?.error ?? {};
  return failed && (inOwnLanguage(message_en, message_ar) || defaultErrorText());
}

/**
 * Gives the unavailable lines of a reply. A basket that the customer can mend (below the minimum, over
 * an offer's limit, with a choice missing) has none: it keeps its card, which shows the back end's words.
 */
export const takeFindings =
  (reply: OrderVerifyResponse, sent: readonly UnifiedBasket[]) => (dispatch: AppDispatch) => {
    const found = parseUnavailableFromVerifyResponse(reply, mergeStarsVendors(sent));
    for (const {basketId} of reply.orders?.length ? sent : []) {
      const own = found.filter(entry => entry.basket_id === basketId);
      const errors = own.filter(isMendable).slice(0, 1);
      dispatch(
        updateBasketValidation({
          basket_id: basketId,
          status: own.length > 0 ? 'invalid' : 'valid',
          errors: errors.map(({message, message_ar}) => inOwnLanguage(message, message_ar)),
        }),
      );
    }
    return found.filter(entry => !isMendable(entry));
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
