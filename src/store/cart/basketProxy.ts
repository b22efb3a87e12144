import {basketsShownWith, isRidir, joinLines, ownPosition} from '@/store/multiCart/baskets';
import {resolveBasketTakeaway} from '@/store/multiCart/cartModes';
import {clearBasket} from '@/store/multiCart/multiCartSlice';
import {text} from '@/store/splash/texts';
import type {AppDispatch, RootState} from '@/store/store';

import {populateFromMultiCart, resetCartItems} from './cartSlice';

/** The baskets that the legacy cart stands for now: none, one, or all Ridir baskets. */
function proxiedBaskets({cart, multiCart}: RootState) {
  const source = cart.multiCartProxySource;
  return source ? basketsShownWith(multiCart.baskets, source.basket_id) : [];
}

/**
 * Lets the legacy cart show a basket, or all Ridir baskets as one; false when there is none.
 * `cartMiddleware` keeps both equal until `clearMultiCartProxy`, so nobody writes the copy back.
 */
export const openBasket =
  (basketId: string) => (dispatch: AppDispatch, getState: () => RootState) => {
    const state = getState();
    const baskets = basketsShownWith(state.multiCart.baskets, basketId);
    const [first] = baskets;
    if (!first) {
      return false;
    }
    const isJoined = baskets.length > 1 && isRidir(first);
    dispatch(
      populateFromMultiCart({
        items: joinLines(baskets),
        vendorInfo: isJoined
          ? {...first.vendor_info, vendor_name: text('the_stars', 'The Ridir')}
          : first.vendor_info,
        comments: first.comments,
        takeaway: resolveBasketTakeaway(state, first),
      }),
    );
    return true;
  };

/** Empties what the cart screen shows: the cart's own lines, or the baskets that it stands for. */
export const clearShownCart = () => (dispatch: AppDispatch, getState: () => RootState) => {
  for (const {basket_id} of proxiedBaskets(getState())) {
    dispatch(clearBasket({basket_id}));
  }
  dispatch(resetCartItems());
};

/** The `RowIndex` with which to edit the cart's line at `index`. Ask while the cart still shows it. */
export const editPosition = ({cart}: RootState, index: number) =>
  cart.isMultiCartProxy ? ownPosition(cart.items, index) : index;
