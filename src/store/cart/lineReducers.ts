import type {PayloadAction} from '@reduxjs/toolkit';

import type {AddToCartRequest} from '@/records/cart';
import type {PriceUpdate} from '@/records/verify';

import type {CartState} from './cartState';
import {makeLine, putLine, setLineQuantity, setListPrice} from './lines';

/** With `decrease` the line is the one at `RowIndex`, else the first with this `id`. */
export type QuantityStep = {
  id?: number;
  decrease?: boolean;
  RowIndex?: number;
  qty?: number | null;
};

export const findItemIndexById = (lines: readonly {id: number}[], id?: number) =>
  lines.findIndex(line => line.id === id);

export const positionOf = (lines: readonly {id: number}[], step: QuantityStep) =>
  step.decrease ? (step.RowIndex ?? -1) : findItemIndexById(lines, step.id);

/** A position is that of the last drawing: after a quick second tap another product stands there. */
function lineAt({items}: CartState, index: number, id?: number) {
  const line = items[index];
  return id === undefined || line?.id === id ? line : undefined;
}

function removeLine(state: CartState, index: number) {
  const isCollected = state.takeaway_id === state.items[0]?.vendor_id;
  state.items.splice(index, 1);
  if (isCollected && state.items[0]) {
    // Of the vendors who share the cart, the first one's id says so for all.
    state.takeaway_id = state.items[0].vendor_id;
  }
  if (state.items.length === 0) {
    state.cartComments = '';
    state.reorder_vendor_id = 0;
    state.ai_assistant_used = false;
  }
}

export const lineReducers = {
  takeListPrices(state: CartState, {payload}: PayloadAction<readonly PriceUpdate[]>) {
    for (const line of state.items) {
      const update = payload.find(({product_id}) => product_id === line.product_id);
      if (update) {
        setListPrice(line, update.new_price);
      }
    }
  },
  /** With `increase` it raises the line at `RowIndex`. New products come through `useAddToCart`. */
  addToCart(
    state: CartState,
    {payload}: PayloadAction<AddToCartRequest & {increase?: boolean; takeaway_id?: number | null}>,
  ) {
    const {item, quantity = 1, RowIndex = -1, takeaway_id} = payload;
    if (!(quantity > 0)) {
      return;
    }
    if (takeaway_id !== undefined) {
      state.takeaway_id = takeaway_id;
    }
    if (payload.increase) {
      const line = lineAt(state, RowIndex, item.id);
      if (line) {
        setLineQuantity(line, line.quantity + quantity);
      }
      return;
    }
    const {adonsList, removeList, optionList, is_redeemed_by_stamps = false} = payload;
    const choices = {adonsList, removeList, optionList};
    const line = makeLine({...item, ...choices, quantity, is_redeemed_by_stamps});
    if (line) {
      putLine(state.items, line, payload);
    }
  },

  decreaseQuantity(state: CartState, {payload}: PayloadAction<QuantityStep>) {
    const index = positionOf(state.items, payload);
    const line = lineAt(state, index, payload.id);
    if (!line) {
      return;
    }
    const quantity = line.quantity > 1 ? (payload.qty ?? line.quantity - 1) : 0;
    if (quantity > 0) {
      setLineQuantity(line, quantity);
      return;
    }
    removeLine(state, index);
    if (state.items.length === 0) {
      state.takeaway_id = null;
    }
  },

  removeFromCart(state: CartState, {payload}: PayloadAction<{index?: number | null; id?: number}>) {
    const index = payload.index ?? findItemIndexById(state.items, payload.id);
    if (lineAt(state, index, payload.id)) {
      removeLine(state, index);
    }
  },

  resetCartItems(state: CartState) {
    state.items = [];
    state.cartComments = '';
    state.productSuggestions = [];
    state.upSaleProducts = [];
    state.reorder_vendor_id = 0;
    state.takeaway_id = null;
    state.ai_assistant_used = false;
  },
};
