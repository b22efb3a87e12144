import type {CartProduct} from '@/records/cart';
import {clearMultiCartProxy, removeFromCart} from '@/store/cart/cartSlice';
import {removeFromBasket} from '@/store/multiCart/multiCartSlice';
import type {AppThunk} from '@/store/store';

/** A line as the subject of a payment. In a basket, a product that is added anew is another subject. */
export const subjectOf = ({product_id, added_at = 0}: CartProduct) =>
  `line ${product_id}, added ${added_at}`;

/** Takes the lines of an earlier order out of the carts, and leaves what has joined them since. */
export const removePaidLines =
  (subjects: string[]): AppThunk =>
  (dispatch, getState) => {
    // From the last, so that the positions of the others hold.
    const paidIn = (lines: CartProduct[]) =>
      [...lines.entries()].filter(([, line]) => subjects.includes(subjectOf(line))).reverse();
    dispatch(clearMultiCartProxy());
    const {cart, multiCart} = getState();
    for (const [index] of paidIn(cart.items)) {
      dispatch(removeFromCart({index}));
    }
    for (const {basket_id, items} of Object.values(multiCart.baskets)) {
      for (const [item_index, {product_id}] of paidIn(items)) {
        dispatch(removeFromBasket({basket_id, product_id, item_index}));
      }
    }
  };
