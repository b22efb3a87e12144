import {createAction} from '@reduxjs/toolkit';

import type {CartProduct} from '@/records/cart';
import {needed, number, type Read, record, text} from '@/records/shape';
import {syncFromProxy} from '@/store/multiCart/multiCartSlice';
import type {AppThunk} from '@/store/store';

import {clearMultiCartProxy, resetCartItems, setCartLines} from './cartSlice';
import {setLineQuantity} from './lines';

/** What is remembered of a line that a payment was for. */
export const paidLine = record({subject: needed(text), quantity: needed(number)});
type PaidLine = Read<typeof paidLine>;

/** A line as the subject of a payment. A product that is put into a cart anew is another subject. */
export const subjectOf = ({product_id, added_at = 0}: CartProduct) =>
  `line ${product_id}, added ${added_at}`;

export const paidLinesOf = (lines: CartProduct[]): PaidLine[] =>
  lines.map(line => ({subject: subjectOf(line), quantity: line.quantity}));

/** What is left of these lines; themselves if none was paid for. */
function unpaidOf(lines: CartProduct[], paid: PaidLine[]) {
  // The lines of a reorder join at one moment, so two of one product may share their subject.
  const open = [...paid];
  const left = lines.flatMap(line => {
    const place = open.findIndex(({subject}) => subject === subjectOf(line));
    const [taken] = place < 0 ? [] : open.splice(place, 1);
    const rest = line.quantity - (taken?.quantity ?? 0);
    if (!taken || rest <= 0) {
      return taken ? [] : line;
    }
    // What has joined since is another subject: a tab that hears of the payment later must not take it.
    const joined = {...line, added_at: Date.now()};
    setLineQuantity(joined, rest);
    return joined;
  });
  return open.length < paid.length ? left : lines;
}

/** What is left of the ration card's cart, whose partition joins the store with its pages. */
export const keepUnpaidRations = createAction<CartProduct[]>('tamween/keepUnpaidRations');

const rationsIn = (state: object) => (state as {tamween?: {cart: CartProduct[]}}).tamween?.cart;

/** Takes the paid units out of the carts, and leaves what has joined them since. True if there were any. */
export const removePaidLines =
  (paid: PaidLine[]): AppThunk<boolean> =>
  (dispatch, getState) => {
    const isPaid = (line: CartProduct) => paid.some(({subject}) => subject === subjectOf(line));
    const {items, _ownCartBeforeProxy: hidden} = getState().cart;
    // The customer may be looking at another basket, which then stays on the screen.
    if (items.some(isPaid) || hidden?.items.some(isPaid)) {
      dispatch(clearMultiCartProxy());
    }
    const {cart, multiCart} = getState();
    const own = unpaidOf(cart.items, paid);
    const baskets = Object.values(multiCart.baskets).filter(basket => basket.items.some(isPaid));
    if (own !== cart.items) {
      dispatch(own.length > 0 ? setCartLines(own) : resetCartItems());
    }
    baskets.forEach(({basket_id, items: lines}) =>
      dispatch(syncFromProxy({basket_id, items: unpaidOf(lines, paid)})),
    );
    const rations = rationsIn(getState()) ?? [];
    const unpaidRations = unpaidOf(rations, paid);
    if (unpaidRations !== rations) {
      dispatch(keepUnpaidRations(unpaidRations));
    }
    return own !== cart.items || baskets.length > 0 || unpaidRations !== rations;
  };
