import type {CartProduct} from '@/records/cart';
import {basketIdOf, isRidir} from '@/store/multiCart/baskets';
import type {RootState} from '@/store/store';

import {countOf, sumOf, totalOf} from './lines';

const NO_LINES: CartProduct[] = [];

/** No screen uses it. */
export const getCartItems = (state: RootState) => state.cart.items;

/** Of the lines, before delivery. */
export const selectCartTotal = (state: RootState) => totalOf(state.cart.items);

/** No screen uses it. */
export const selectUpSaleProducts = (state: RootState) => state.cart.upSaleProducts;

/** The legacy cart's lines, unless they only show or repeat a basket. */
export function selectOwnLines({cart, multiCart}: RootState): CartProduct[] {
  const [first] = cart.items;
  const isOwn = first && !cart.isMultiCartProxy && !multiCart.baskets[basketIdOf(first)];
  return isOwn ? cart.items : NO_LINES;
}

/** The legacy cart is a copy of this vendor's basket, alone or joined with others. */
export function isShownByProxy({cart}: RootState, of: {vendor_id: number; platform_id: number}) {
  const source = cart.multiCartProxySource;
  return (
    source !== null && (source.basket_id === basketIdOf(of) || (isRidir(source) && isRidir(of)))
  );
}

/** Units in both carts; a basket that the legacy cart shows counts once. */
export function selectCartBadge(state: RootState): number {
  const others = Object.values(state.multiCart.baskets).filter(
    basket => !isShownByProxy(state, basket),
  );
  return countOf(state.cart.items) + sumOf(others, ({item_count}) => item_count);
}
