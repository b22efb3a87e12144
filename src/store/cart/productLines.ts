import type {CartProduct} from '@/records/cart';
import {createBasketId} from '@/store/multiCart/baskets';
import {updateQuantity} from '@/store/multiCart/multiCartSlice';
import type {AppDispatch, RootState} from '@/store/store';

import {goesToBasket} from './adding';
import {addToCart, decreaseQuantity, removeFromCart} from './cartSlice';
import {sumOf} from './lines';

export type ProductKey = {productId: number; vendorId: number; platformId: number};

/** A line and where it stands; without `basket_id` that is the legacy cart. */
export type PlacedLine = {line: CartProduct; index: number; basket_id?: string};

function placedIn(lines: CartProduct[], {productId, vendorId}: ProductKey, basket_id?: string) {
  return lines.flatMap((line, index): PlacedLine[] =>
    line.product_id === productId && line.vendor_id === vendorId ? [{line, index, basket_id}] : [],
  );
}

function inBasket({multiCart}: RootState, key: ProductKey) {
  const basket_id = createBasketId(key.vendorId, key.platformId);
  return placedIn(multiCart.baskets[basket_id]?.items ?? [], key, basket_id);
}

/** The product's lines in both carts, the basket's first. */
export const linesAnywhere = (state: RootState, key: ProductKey) => [
  ...inBasket(state, key),
  ...placedIn(state.cart.items, key),
];

/** The lines that the product's counter shows and changes: no free drink is among them. */
export function countedLines(state: RootState, key: ProductKey): PlacedLine[] {
  const lines = goesToBasket(state, {vendor_id: key.vendorId, platform_id: key.platformId})
    ? inBasket(state, key)
    : placedIn(state.cart.items, key);
  return lines.filter(({line}) => !line.is_redeemed_by_stamps);
}

export const selectProductQuantity = (state: RootState, key: ProductKey) =>
  sumOf(countedLines(state, key), ({line}) => line.quantity);

/** 0 removes the line. */
export function changeLine({line, index, basket_id}: PlacedLine, quantity: number) {
  if (basket_id) {
    return updateQuantity({basket_id, product_id: line.product_id, quantity, item_index: index});
  }
  return quantity > line.quantity
    ? addToCart({item: line, increase: true, RowIndex: index, quantity: quantity - line.quantity})
    : decreaseQuantity({id: line.id, decrease: true, RowIndex: index, qty: quantity});
}

export const removeLine = (placed: PlacedLine) =>
  placed.basket_id
    ? changeLine(placed, 0)
    : removeFromCart({id: placed.line.id, index: placed.index});

/** A basket gives up the line that was added last, the legacy cart the first. */
export const lineToLower = (lines: PlacedLine[]) => (lines[0]?.basket_id ? lines.at(-1) : lines[0]);

/** In a basket this sets the product's first line; in the legacy cart the sum of its lines. */
export const setProductQuantity =
  (key: ProductKey, quantity: number) => (dispatch: AppDispatch, getState: () => RootState) => {
    const [first] = countedLines(getState(), key);
    const difference = quantity - selectProductQuantity(getState(), key);
    if (first?.basket_id) {
      dispatch(changeLine(first, quantity));
    } else if (first && difference !== 0) {
      const wanted = first.line.quantity + difference;
      dispatch(changeLine(first, Math.max(0, wanted)));
      if (wanted < 0) {
        dispatch(setProductQuantity(key, quantity));
      }
    }
  };
