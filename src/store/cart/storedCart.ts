import {cartProduct} from '@/records/cart';
import {shownText} from '@/records/common';
import {boolean, isRecord, list, number, orElse, record} from '@/records/shape';

import {type CartState, initialState} from './cartState';
import {restoreLine} from './lines';

type Stored = Record<string, unknown>;

export const CART_PERSIST_VERSION = 2;

const order = {items: orElse(list(cartProduct), []), cartComments: shownText};

const storedCart = record({
  ...order,
  takeaway_id: number,
  vehicleNumber: shownText,
  reorder_vendor_id: orElse(number, 0),
  ai_assistant_used: orElse(boolean, false),
  _ownCartBeforeProxy: record(order),
  _takeawayIdBeforeProxy: number,
  _takeawayProxyActive: boolean,
});

export const CART_PERSIST_WHITELIST = Object.keys(storedCart.fields) as (keyof CartState)[];

/** By the version that they make. */
export const cartMigrations = {
  2: ({ProductList}: Stored): Stored => ({
    items: (Array.isArray(ProductList) ? ProductList : [])
      .filter(isRecord)
      .map(({Quantity, ...line}) => ({...line, quantity: Quantity})),
  }),
};

/**
 * The partition from its stored record. If the app ended while it showed a basket, the copy is
 * dropped, for the basket has all its changes, and the customer's own lines come back.
 */
export function restoreCart(stored: Stored): CartState {
  const kept = storedCart.read(stored);
  if (!kept) {
    return initialState;
  }
  const {items, cartComments} = kept._ownCartBeforeProxy ?? kept;
  items.forEach(restoreLine);
  const takeaway_id = kept._takeawayProxyActive ? kept._takeawayIdBeforeProxy : kept.takeaway_id;
  return {
    ...initialState,
    items,
    cartComments,
    // Without lines there is no order that could be collected.
    takeaway_id: items.length > 0 ? (takeaway_id ?? null) : null,
    vehicleNumber: kept.vehicleNumber,
    reorder_vendor_id: kept.reorder_vendor_id,
    ai_assistant_used: kept.ai_assistant_used,
  };
}
