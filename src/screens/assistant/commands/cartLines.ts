import {sumOf} from '@/store/cart/lines';
import {changeLine, lineToLower, type PlacedLine, removeLine} from '@/store/cart/productLines';
import {selectOwnLines} from '@/store/cart/selectors';
import type {AppDispatch, RootState} from '@/store/store';

import {norm} from './looseProduct';

type Id = number | string | null | undefined;
type Change = (dispatch: AppDispatch, getState: () => RootState) => boolean;

/** The product's lines, those in baskets first. The assistant often names no vendor: then any one's. */
function linesOf(state: RootState, productId: Id, vendorId?: Id): PlacedLine[] {
  const isMeant = ({line}: PlacedLine) =>
    norm(line.product_id) === norm(productId) &&
    (vendorId === undefined || norm(line.vendor_id) === norm(vendorId));
  return [
    ...Object.values(state.multiCart.baskets).flatMap(({basket_id, items}) =>
      items.map((line, index) => ({line, index, basket_id})),
    ),
    ...selectOwnLines(state).map((line, index) => ({line, index})),
  ].filter(isMeant);
}

/** The line that a command about this product changes. */
export const resolveLineMeta = (state: RootState, productId: Id) =>
  linesOf(state, productId)[0]?.line;

export const getMovaroAIProductQuantity = (state: RootState, productId: Id, vendorId: Id) =>
  sumOf(linesOf(state, productId, vendorId), ({line}) => line.quantity);

/** One unit less; false when the carts hold none. */
export const adjustMovaroAIProductQuantityDown =
  (productId: Id, vendorId: Id): Change =>
  (dispatch, getState) => {
    const placed = lineToLower(linesOf(getState(), productId, vendorId));
    if (placed) {
      dispatch(changeLine(placed, placed.line.quantity - 1));
    }
    return placed !== undefined;
  };

/** Sets the product's first line; 0 removes it. False for a quantity that is none, or no line. */
export const setMovaroAIProductQuantity =
  (productId: Id, wanted: Id): Change =>
  (dispatch, getState) => {
    const quantity = Number.parseInt(norm(wanted), 10);
    const [first] = quantity >= 0 ? linesOf(getState(), productId) : [];
    if (first) {
      dispatch(quantity > 0 ? changeLine(first, quantity) : removeLine(first));
    }
    return first !== undefined;
  };

/** Only one line goes, also when the product stands in several. */
export const removeMovaroAIProductById = (productId: Id) =>
  setMovaroAIProductQuantity(productId, 0);
