import type {CartProduct} from '@/records/cart';
import {needed, number, type Read, record, text} from '@/records/shape';
import type {AppThunk} from '@/store/store';

import {clearMultiCartProxy} from './cartSlice';
import {changeLine} from './productLines';

/** What is remembered of a line that a payment was for. */
export const paidLine = record({subject: needed(text), quantity: needed(number)});
type PaidLine = Read<typeof paidLine>;

/** A line as the subject of a payment. A product that is put into a cart anew is another subject. */
export const subjectOf = ({product_id, added_at = 0}: CartProduct) =>
  `line ${product_id}, added ${added_at}`;

export const paidLinesOf = (lines: CartProduct[]): PaidLine[] =>
  lines.map(line => ({subject: subjectOf(line), quantity: line.quantity}));

/** Takes the paid units out of the carts, and leaves what has joined them since. */
export const removePaidLines =
  (paid: PaidLine[]): AppThunk =>
  (dispatch, getState) => {
    const isPaid = (line: CartProduct) => paid.some(({subject}) => subject === subjectOf(line));
    const {items, _ownCartBeforeProxy: hidden} = getState().cart;
    // The customer may be looking at another basket, which then stays on the screen.
    if (items.some(isPaid) || hidden?.items.some(isPaid)) {
      dispatch(clearMultiCartProxy());
    }

    function takeFrom(lines: CartProduct[], basket_id?: string) {
      // The lines of a reorder join at one moment, so two of one product may share their subject.
      const open = [...paid];
      const changes = lines.flatMap((line, index) => {
        const place = open.findIndex(({subject}) => subject === subjectOf(line));
        const [taken] = place < 0 ? [] : open.splice(place, 1);
        const left = taken && Math.max(0, line.quantity - taken.quantity);
        return left === undefined ? [] : changeLine({line, index, basket_id}, left);
      });
      // From the last, so that the positions of the others hold.
      changes.reverse().forEach(change => dispatch(change));
    }
    const {cart, multiCart} = getState();
    takeFrom(cart.items);
    Object.values(multiCart.baskets).forEach(basket => takeFrom(basket.items, basket.basket_id));
  };
