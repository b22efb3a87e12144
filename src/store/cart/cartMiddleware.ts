import {isAnyOf, type Middleware, type UnknownAction} from '@reduxjs/toolkit';

import type {CartProduct} from '@/records/cart';
import AnalyticService from '@/services/analytics/AnalyticService';
import {signedOut} from '@/store/auth/signedOut';
import {basketIdOf, basketsShownWith, isRidir, joinLines} from '@/store/multiCart/baskets';
import {getPlatformCartMode} from '@/store/multiCart/cartModes';
import {
  addToBasket,
  clearAllBaskets,
  clearBasket,
  removeSuccessfulBaskets,
  setBasketTakeaway,
  syncFromProxy,
} from '@/store/multiCart/multiCartSlice';
import {causedBy} from '@/store/persistence';
import type {RootState} from '@/store/store';

import {
  addToCart,
  decreaseQuantity,
  setCartLines,
  removeFromCart,
  resetCartItems,
  setCartComments,
  setCartToTakeAway,
  takeListPrices,
} from './cartSlice';
import {totalOf} from './lines';

const editsCart = isAnyOf(
  addToCart,
  decreaseQuantity,
  removeFromCart,
  takeListPrices,
  setCartComments,
);
/** Not every change of the lines: the end of a basket's copy empties them, while the basket stays. */
const changesOrder = isAnyOf(
  addToCart,
  decreaseQuantity,
  removeFromCart,
  resetCartItems,
  signedOut,
);
const addsLines = isAnyOf(addToCart, addToBasket);
const endsBaskets = isAnyOf(clearAllBaskets, clearBasket, removeSuccessfulBaskets);

/** What keeps the legacy cart's copy and the baskets behind it equal, whichever side has changed. */
function stepsToMatch(action: unknown, before: RootState, state: RootState): UnknownAction[] {
  const {items, cartComments: comments, multiCartProxySource: source, takeaway_id} = state.cart;
  if (!source) {
    return [];
  }
  if (editsCart(action)) {
    const homeOf = (line: CartProduct) => (isRidir(source) ? basketIdOf(line) : source.basket_id);
    return [...new Set([...before.cart.items, ...items].map(homeOf))].map(basket_id =>
      syncFromProxy({basket_id, items: items.filter(line => homeOf(line) === basket_id), comments}),
    );
  }
  if (setCartToTakeAway.match(action)) {
    const {basket_id, vendor_id, platform_id} = source;
    return getPlatformCartMode(state, platform_id) === 'multiPlatform'
      ? [setBasketTakeaway({basket_id, is_takeaway: takeaway_id === vendor_id})]
      : [];
  }
  const linesIn = ({multiCart}: RootState) =>
    joinLines(basketsShownWith(multiCart.baskets, source.basket_id));
  if (syncFromProxy.match(action) || before.multiCart.baskets === state.multiCart.baskets) {
    return [];
  }
  const [old, lines] = [linesIn(before), linesIn(state)];
  const isSame = old.length === lines.length && old.every((line, index) => line === lines[index]);
  return isSame ? [] : [setCartLines(lines)];
}

function tellCartAttributes(lines: CartProduct[]) {
  AnalyticService.cartSet({
    'Total cart items': lines.length,
    'Order/Cart Value': totalOf(lines),
    'Cart Vendor Name': lines[0]?.vendor_name ?? '',
    'Cart Vendor ID': lines[0]?.vendor_id ?? '',
  });
}

/**
 * A change of the copy reaches its basket at once, not when the cart screen closes: the app may be
 * ended at any moment, and only the baskets are restored.
 */
export const cartMiddleware: Middleware<object, RootState> = store => next => action => {
  const before = store.getState();
  const wasEmpty = before.cart.items.length === 0 && before.multiCart.total_basket_count === 0;
  if (before.cart.cartComments && wasEmpty && addsLines(action)) {
    // Written at the joint checkout, for an order that was given up.
    store.dispatch(setCartComments(''));
  }
  const result = next(action);
  stepsToMatch(action, before, store.getState()).forEach(step =>
    store.dispatch(causedBy(action, step)),
  );
  const {cart, multiCart} = store.getState();
  if (changesOrder(action) || (endsBaskets(action) && multiCart.total_basket_count === 0)) {
    tellCartAttributes(cart.items);
  }
  return result;
};
