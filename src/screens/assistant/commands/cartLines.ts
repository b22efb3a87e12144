import {sumOf} from '@/store/cart/lines';
import {changeLine, type PlacedLine, removeLine} from '@/store/cart/productLines';
import {selectOwnLines} from '@/store/cart/selectors';
import type {AppDispatch, RootState} from '@/store/store';

import {norm} from './looseProduct';

type Id = number | string | null | undefined;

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

/** The line that a command about this product changes. There is never more of a free drink than one. */
function lineMeant(state: RootState, productId: Id) {
  const lines = linesOf(state, productId);
  return lines.find(({line}) => !line.is_redeemed_by_stamps) ?? lines[0];
}

export const resolveLineMeta = (state: RootState, productId: Id) =>
  lineMeant(state, productId)?.line;

export const getMovaroAIProductQuantity = (state: RootState, productId: Id, vendorId: Id) =>
  sumOf(linesOf(state, productId, vendorId), ({line}) => line.quantity);

/** Sets one line of the product; 0 removes that line, though the product may stand in others. */
export const setMovaroAIProductQuantity =
  (productId: Id, quantity: number) => (dispatch: AppDispatch, getState: () => RootState) => {
    const meant = lineMeant(getState(), productId);
    // The legacy cart would take "make it one" of a single unit for its removal.
    if (meant && quantity !== meant.line.quantity) {
      dispatch(quantity > 0 ? changeLine(meant, quantity) : removeLine(meant));
    }
  };
